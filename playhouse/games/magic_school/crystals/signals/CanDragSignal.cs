namespace Playhouse.Games.MagicSchool;

/// <summary>Whether crystals can be moved, and the ready button pressed.</summary>
public sealed class CanDragSignal : ASignal<bool>;
