namespace Playhouse.Games.Cars;

/// <summary>Builds what lies loose on the road, and is knocked about.</summary>
internal static class LooseThing
{
    // As a car's.
    private const float GravityFactor = 2;

    /// <summary>Its foot is its origin, if it is drawn so.</summary>
    /// <param name="mass">A car weighs 24 with its wheels.</param>
    public static SceneObject Make(string drawing, Collider shape, float mass, params ReadOnlySpan<SceneItem> parts)
    {
        var thing = RoadScenery.Picture($"cars/{drawing}", default, RoadOrders.OnRoad);
        thing.Add(shape);
        thing.Add(new Body { Mass = mass, GravityFactor = GravityFactor, AngularDrag = 0.5f });
        foreach (var part in parts)
            thing.Add(part);
        return thing;
    }
}
