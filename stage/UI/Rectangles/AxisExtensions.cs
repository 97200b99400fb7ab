namespace Stage;

public static class AxisExtensions
{
    public static float On(this Vector2 vector, Axis axis) => axis == Axis.X ? vector.X : vector.Y;

    /// <summary>The same vector with another value on one axis.</summary>
    public static Vector2 With(this Vector2 vector, Axis axis, float value) =>
        axis == Axis.X ? new Vector2(value, vector.Y) : new Vector2(vector.X, value);
}
