namespace Playhouse.Games.MagicSchool;

/// <summary>Whether fruits can be taken from the table.</summary>
public sealed class DragEnabledSignal : ASignal<bool>;
