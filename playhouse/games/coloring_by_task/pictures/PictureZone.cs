namespace Playhouse.Games.ColoringByTask;

/// <summary>A part of a picture that takes one color, and the ellipse in which its value is written.</summary>
/// <param name="Color">The color, as in "#8fd3f4". Zones of one color belong to one paint.</param>
/// <param name="LabelX">The middle of the ellipse, in pixels to the right of the picture's middle.</param>
/// <param name="LabelY">The middle of the ellipse, in pixels above the picture's middle.</param>
/// <param name="Width">Width of the ellipse in pixels.</param>
/// <param name="Height">Height of the ellipse in pixels.</param>
internal readonly record struct PictureZone(string Color, float LabelX, float LabelY, float Width, float Height)
{
    /// <summary>Width of the widest value, "10−4", when its digits are 1 high.</summary>
    private const float WidestValue = 3.23f;

    /// <summary>How high the digits of the widest value can be.</summary>
    public float DigitHeight => 1 / MathF.Sqrt(WidestValue / Width * (WidestValue / Width) + 1 / (Height * Height));
}
