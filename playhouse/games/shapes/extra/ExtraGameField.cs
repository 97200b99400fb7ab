namespace Playhouse.Games.Shapes;

/// <summary>Seam. The field of the endless game.</summary>
public sealed class ExtraGameField : CascadingComponent;
