namespace Bookmaker;

/// <summary>A box of one colour, its sides in units of 100 pixels.</summary>
internal sealed record BoxLook(float Width, float Height) : Look;
