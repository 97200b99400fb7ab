/*
 * Moves a number linearly; a share of 1.1 overshoots the end.
 */
namespace Stage;

internal readonly struct FloatInterpolator : IInterpolator<float>
{
    public static float Way(float start, float end) => end - start;

    public static float At(float start, float way, float share) => start + way * share;
}
