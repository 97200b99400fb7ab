namespace Playhouse.Shell;

/// <summary>The place of a <see cref="CarsMBTGame"/>.</summary>
public sealed class CarsMBTItem : BaseMbtItemContainer;
