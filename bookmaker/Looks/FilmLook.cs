namespace Bookmaker;

/// <summary>A picture in the place of a film.</summary>
internal sealed record FilmLook(Shape Shape) : Look;
