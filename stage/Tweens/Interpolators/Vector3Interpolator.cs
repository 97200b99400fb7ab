/*
 * Moves three axes by one share, along a straight line even beyond the end.
 */
namespace Stage;

internal readonly struct Vector3Interpolator : IInterpolator<Vector3>
{
    public static Vector3 Way(Vector3 start, Vector3 end) => end - start;

    public static Vector3 At(Vector3 start, Vector3 way, float share) => start + way * share;
}
