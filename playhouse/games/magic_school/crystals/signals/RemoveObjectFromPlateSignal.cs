namespace Playhouse.Games.MagicSchool;

/// <summary>A crystal has left the plate for the chest.</summary>
public sealed class RemoveObjectFromPlateSignal : ASignal<DragObject>;
