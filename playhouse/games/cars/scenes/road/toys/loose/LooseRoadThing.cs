namespace Playhouse.Games.Cars;

/// <summary>Builds what lies loose on the road and is knocked about. Its origin is its middle, by which a finger holds it.</summary>
internal static class LooseRoadThing
{
    // As a car's.
    private const float GravityFactor = 2;

    private const float UnitsPerPixel = RoadScenery.Scale / Screen.PixelsPerUnit;

    /// <param name="pixels">The size of its solid part in the drawing, from its foot up.</param>
    /// <param name="foot">Where it stands, in units.</param>
    /// <param name="mass">A car weighs 24 with its wheels.</param>
    public static SceneObject Box(string drawing, Vector2 pixels, Vector2 foot, float mass, params ReadOnlySpan<SceneItem> parts)
    {
        var size = pixels * UnitsPerPixel;
        var half = new Vector2(0, size.Y / 2);
        return Make(drawing, new BoxCollider { Size = size }, foot + half, -half, mass, parts);
    }

    /// <inheritdoc cref="Box"/>
    public static SceneObject Ball(string drawing, float pixels, Vector2 foot, float mass, params ReadOnlySpan<SceneItem> parts)
    {
        var radius = pixels / 2 * UnitsPerPixel;
        return Make(drawing, new CircleCollider { Radius = radius, Bounciness = 0.6f }, foot + (0, radius), default, mass, parts);
    }

    private static SceneObject Make(string drawing, Collider shape, Vector2 at, Vector2 picture, float mass, ReadOnlySpan<SceneItem> parts)
    {
        var thing = new SceneObject(drawing, RoadScenery.Picture($"cars/{drawing}", picture, RoadSortingOrders.OnRoad),
            shape, new Body { Mass = mass, GravityFactor = GravityFactor, AngularDrag = 0.5f });
        foreach (var part in parts)
            thing.Add(part);
        thing.Transform.LocalPosition = at;
        return thing;
    }
}
