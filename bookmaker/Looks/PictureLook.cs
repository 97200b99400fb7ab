namespace Bookmaker;

/// <summary>One picture.</summary>
/// <param name="IsWhole">Fills its frame to the corners, as backdrops do.</param>
internal sealed record PictureLook(InEachLanguage<Shape> Shape, bool IsWhole = false) : Look;
