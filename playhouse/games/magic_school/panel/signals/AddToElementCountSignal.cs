namespace Playhouse.Games.MagicSchool;

/// <summary>Adds to how many of an element the panel shows; true lets it sparkle as new.</summary>
public sealed class AddToElementCountSignal : ASignal<string, int, bool>;
