namespace Bookmaker;

/// <summary>A picture that is higher than the window in which it shows.</summary>
/// <param name="Width">Of the window, in units of 100 pixels.</param>
internal sealed record ScrollLook(InEachLanguage<Shape> Picture, float Width, float Height) : Look;
