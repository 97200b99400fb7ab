namespace Playhouse.Shell;

/// <summary>The place of a <see cref="FermMBTGame"/>.</summary>
public sealed class FarmMBTItem : BaseMbtItemContainer;
