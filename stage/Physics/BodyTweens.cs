namespace Stage;

public static class BodyTweens
{
    /// <summary>Turns a body the shorter way to an angle.</summary>
    public static Tween TurnTo(this Body body, float angle, float seconds) =>
        new ValueTween<Body, float, AngleInterpolator>(body, static b => b.Angle, static (b, v) => b.Angle = v, angle, seconds);
}
