namespace Bookmaker;

/// <summary>How a shape lies on the page.</summary>
/// <param name="Right">What its own way to the right has become.</param>
/// <param name="Up">What its own way up has become.</param>
internal readonly record struct Placement(Vector2 Right, Vector2 Up, Vector2 At)
{
    public static Placement Of(float degrees, Vector2 size, Vector2 at)
    {
        var (sin, cos) = MathF.SinCos(degrees * MathF.PI / 180);
        return new(new Vector2(cos, sin) * size.X, new Vector2(-sin, cos) * size.Y, at);
    }

    public Vector2 Turned(Vector2 way) => Right * way.X + Up * way.Y;
}
