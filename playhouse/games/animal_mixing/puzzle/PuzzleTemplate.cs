namespace Playhouse.Games.AnimalMixing;

/// <summary>Marks the root of a puzzle's template.</summary>
internal sealed class PuzzleTemplate : Component;
