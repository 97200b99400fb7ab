namespace Stage;

/// <summary>Moves, scales and turns objects over time.</summary>
public static class TransformTweens
{
    public static Tween MoveTo(this Transform transform, Vector3 end, float seconds) =>
        Tweens.To(transform, static t => t.Position, static (t, v) => t.Position = v, end, seconds);

    public static Tween MoveXTo(this Transform transform, float end, float seconds) =>
        Tweens.To(transform, static t => t.Position.X, static (t, v) => t.Position = t.Position.WithX(v), end, seconds);

    public static Tween MoveYTo(this Transform transform, float end, float seconds) =>
        Tweens.To(transform, static t => t.Position.Y, static (t, v) => t.Position = t.Position.WithY(v), end, seconds);

    public static Tween MoveLocalTo(this Transform transform, Vector3 end, float seconds) =>
        Tweens.To(transform, static t => t.LocalPosition, static (t, v) => t.LocalPosition = v, end, seconds);

    public static Tween MoveLocalXTo(this Transform transform, float end, float seconds) =>
        Tweens.To(transform, static t => t.LocalPosition.X, static (t, v) => t.LocalPosition = t.LocalPosition.WithX(v), end, seconds);

    public static Tween MoveLocalYTo(this Transform transform, float end, float seconds) =>
        Tweens.To(transform, static t => t.LocalPosition.Y, static (t, v) => t.LocalPosition = t.LocalPosition.WithY(v), end, seconds);

    /// <summary>Hops to a place.</summary>
    /// <param name="height">Of each hop, above the straight way.</param>
    /// <param name="count">Of hops.</param>
    public static Tween JumpTo(this Transform transform, Vector3 end, float height, int count, float seconds) =>
        new JumpTween<Transform>(transform, static t => t.Position, static (t, v) => t.Position = v, end, height, count, seconds);

    /// <inheritdoc cref="JumpTo"/>
    public static Tween JumpLocalTo(this Transform transform, Vector3 end, float height, int count, float seconds) =>
        new JumpTween<Transform>(transform, static t => t.LocalPosition, static (t, v) => t.LocalPosition = v, end, height, count, seconds);

    public static Tween ScaleTo(this Transform transform, Vector3 end, float seconds) =>
        Tweens.To(transform, static t => t.Scale, static (t, v) => t.Scale = v, end, seconds);

    /// <summary>Scales it alike in all directions.</summary>
    public static Tween ScaleTo(this Transform transform, float end, float seconds) =>
        transform.ScaleTo(new Vector3(end, end, end), seconds);

    public static Tween ScaleXTo(this Transform transform, float end, float seconds) =>
        Tweens.To(transform, static t => t.Scale.X, static (t, v) => t.Scale = t.Scale.WithX(v), end, seconds);

    public static Tween ScaleYTo(this Transform transform, float end, float seconds) =>
        Tweens.To(transform, static t => t.Scale.Y, static (t, v) => t.Scale = t.Scale.WithY(v), end, seconds);

    /// <summary>Turns the shorter way to angles in the world.</summary>
    public static Tween TurnTo(this Transform transform, Vector3 end, float seconds) =>
        new ValueTween<Transform, Vector3, AngleInterpolator>(transform, static t => t.Angles, static (t, v) => t.Angles = v, end, seconds);

    /// <summary>Turns the shorter way to an angle on the flat, in the world.</summary>
    public static Tween TurnTo(this Transform transform, float end, float seconds) =>
        new ValueTween<Transform, float, AngleInterpolator>(
            transform, static t => t.Angles.Z, static (t, v) => t.Angles = t.Angles.WithZ(v), end, seconds);

    /// <summary>Turns the shorter way to angles relative to the parent.</summary>
    public static Tween TurnLocalTo(this Transform transform, Vector3 end, float seconds) =>
        new ValueTween<Transform, Vector3, AngleInterpolator>(
            transform, static t => t.LocalAngles, static (t, v) => t.LocalAngles = v, end, seconds);

    /// <summary>Turns the shorter way to an angle on the flat, relative to the parent.</summary>
    public static Tween TurnLocalTo(this Transform transform, float end, float seconds) =>
        new ValueTween<Transform, float, AngleInterpolator>(
            transform, static t => t.LocalAngles.Z, static (t, v) => t.LocalAngles = t.LocalAngles.WithZ(v), end, seconds);

    /// <summary>Turns about its own axes by this much, full turns included.</summary>
    public static Tween TurnBy(this Transform transform, Vector3 angles, float seconds) => new TurnTween(transform, angles, seconds);

    /// <summary>Turns on the flat by this much, full turns included; positive to the left.</summary>
    public static Tween TurnBy(this Transform transform, float degrees, float seconds) =>
        transform.TurnBy(new Vector3(0, 0, degrees), seconds);
}
