namespace Bookmaker;

/// <summary>Where a word stands on its picture, in pixels from the upper left corner.</summary>
internal readonly record struct WordBox(float Left, float Top, float Right, float Bottom);
