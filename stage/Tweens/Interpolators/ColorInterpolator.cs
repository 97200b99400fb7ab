/*
 * Moves all of a color by a share of its difference, unclamped.
 */
namespace Stage;

internal readonly struct ColorInterpolator : IInterpolator<Color>
{
    public static Color Way(Color start, Color end) => end - start;

    public static Color At(Color start, Color way, float share) => start + way * share;
}
