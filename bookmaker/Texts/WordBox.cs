namespace Bookmaker;

/// <summary>From the upper left corner of the picture.</summary>
internal readonly record struct WordBox(float Left, float Top, float Right, float Bottom);
