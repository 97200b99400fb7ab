namespace Bookmaker;

/// <summary>A picture of some words, and where each of them stands on it, in the picture's pixels.</summary>
internal sealed record SetText(Shape Shape, IReadOnlyList<WordBox> Words);
