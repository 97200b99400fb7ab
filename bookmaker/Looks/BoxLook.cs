namespace Bookmaker;

/// <summary>A box of one color, its sides in units of 100 pixels.</summary>
internal sealed record BoxLook(float Width, float Height) : Look;
