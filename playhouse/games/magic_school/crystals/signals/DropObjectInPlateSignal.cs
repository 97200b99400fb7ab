namespace Playhouse.Games.MagicSchool;

/// <summary>A crystal has left the chest for the plate.</summary>
public sealed class DropObjectInPlateSignal : ASignal<DragObject>;
