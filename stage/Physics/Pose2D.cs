namespace Stage;

/// <summary>A position and an angle in 2D, as the physics solver counts them: in radians, which go on beyond a full turn.</summary>
internal readonly record struct Pose2D(Vector2 Position, float Angle)
{
    /// <summary>A mirrored object, turned over about its upright, stands as upright as before.</summary>
    public static Pose2D Of(Transform transform)
    {
        var up = transform.Up;
        return new Pose2D(transform.PositionAtRest, MathF.Atan2(-up.X, up.Y));
    }

    public bool IsNear(in Pose2D other, float tolerance) =>
        MathF.Abs(Position.X - other.Position.X) < tolerance && MathF.Abs(Position.Y - other.Position.Y) < tolerance
        && MathF.Abs(Angle - other.Angle) < tolerance;

    public static Pose2D Blend(in Pose2D from, in Pose2D to, float share) =>
        new(Calc.LerpUnclamped(from.Position, to.Position, share), Calc.LerpUnclamped(from.Angle, to.Angle, share));

    /// <summary>Where this lies when all around moves as from one pose to another.</summary>
    public Pose2D CarriedBy(in Pose2D from, in Pose2D to)
    {
        var turn = Way(from.Angle, to.Angle);
        return new Pose2D(to.Position + Turn(Position - from.Position, turn), Angle + turn);
    }

    public Vector2 ToLocal(Vector2 point) => Turn(point - Position, -Angle);

    public Vector2 ToWorld(Vector2 point) => Position + Turn(point, Angle);

    /// <summary>The shorter way from one angle to another.</summary>
    public static float Way(float from, float to) => MathF.IEEERemainder(to - from, MathF.Tau);

    private static Vector2 Turn(Vector2 v, float angle)
    {
        var (sin, cos) = MathF.SinCos(angle);
        return new Vector2(v.X * cos - v.Y * sin, v.X * sin + v.Y * cos);
    }
}
