/*
 * Moves both axes by the same share, so the path is straight.
 */
namespace Stage;

internal readonly struct Vector2Interpolator : IInterpolator<Vector2>
{
    public static Vector2 Way(Vector2 start, Vector2 end) => end - start;

    public static Vector2 At(Vector2 start, Vector2 way, float share) => start + way * share;
}
