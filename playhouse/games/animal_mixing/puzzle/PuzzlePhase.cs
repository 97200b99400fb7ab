namespace Playhouse.Games.AnimalMixing;

/// <summary>How far a round has come.</summary>
internal enum PuzzlePhase { Puzzle, Dressing, Show, Over }
