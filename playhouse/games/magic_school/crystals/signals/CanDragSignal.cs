namespace Playhouse.Games.MagicSchool;

/// <summary>Crystals can be moved, and the ready button pressed, from true to false.</summary>
public sealed class CanDragSignal : ASignal<bool>;
