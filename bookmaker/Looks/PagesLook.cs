namespace Bookmaker;

/// <summary>A strip of small pictures of all pages.</summary>
/// <param name="Frame">Lies on each of them.</param>
/// <param name="Size">Of a picture, in units of 100 pixels.</param>
/// <param name="Gap">Before each.</param>
internal sealed record PagesLook(Shape Frame, Vector2 Size, float Gap) : Look;
