namespace Bookmaker;

/// <summary>A picture of which only the glow shows.</summary>
internal sealed record GlowLook(Shape Shape) : Look;
