namespace Playhouse.Games.MagicSchool;

/// <summary>Adds to how many of an element, known by its unique name, are stored.</summary>
public sealed class AddElementCountDataSignal : ASignal<string, int>;
