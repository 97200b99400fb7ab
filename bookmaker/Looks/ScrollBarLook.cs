namespace Bookmaker;

/// <summary>The bar beside what scrolls, or the thumb on it.</summary>
/// <param name="Way">Of the thumb, in units of 100 pixels.</param>
/// <param name="Length">Its middle is stretched to that, in units of 100 pixels; 0 leaves it as it is drawn.</param>
internal sealed record ScrollBarLook(Shape Shape, bool IsThumb, float Way, float Length) : Look;
