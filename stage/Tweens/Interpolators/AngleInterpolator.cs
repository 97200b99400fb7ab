/*
 * Turns angles the shorter way, a vector axis by axis. The result isn't wrapped: start 350 and way
 * 20 end at 370.
 */
namespace Stage;

/// <summary>Turns the shorter way.</summary>
internal readonly struct AngleInterpolator : IInterpolator<float>, IInterpolator<Vector3>
{
    public static float Way(float start, float end) => Calc.AngleBetween(start, end);

    public static float At(float start, float way, float share) => start + way * share;

    public static Vector3 Way(Vector3 start, Vector3 end) =>
        new(Way(start.X, end.X), Way(start.Y, end.Y), Way(start.Z, end.Z));

    public static Vector3 At(Vector3 start, Vector3 way, float share) => start + way * share;
}
