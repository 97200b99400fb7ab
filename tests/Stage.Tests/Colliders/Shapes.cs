/*
 * Makes a new collider on each call, so tests can change one freely; their expected numbers rest
 * on these sizes.
 */
namespace Stage.Tests;

/// <summary>Shapes around the origin that tests call by name.</summary>
internal static class Shapes
{
    /// <summary>
    /// The ring's second path cuts a hole out of the first, and the ground is a line without area.
    /// </summary>
    public static Collider Make(string name) => name switch
    {
        "box" => new BoxCollider { Size = (2, 1) },
        "dot" => new CircleCollider { Radius = 0.1f },
        "circle" => new CircleCollider { Radius = 1 },
        "ring" => new PolygonCollider { Paths = [Square(2), Square(1)] },
        "ground" => new EdgeCollider { Points = [(-10, 0), (0, 0), (10, 0)] },
        _ => throw new ArgumentException(name),
    };

    private static Vector2[] Square(float half) => [(-half, -half), (half, -half), (half, half), (-half, half)];
}
