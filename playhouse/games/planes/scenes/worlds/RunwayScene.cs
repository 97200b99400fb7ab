namespace Playhouse.Games.Planes;

/// <summary>The road below the plane.</summary>
internal static class RunwayScene
{
    /// <summary>From the wheels' line down to the middle of the drawing.</summary>
    private const float Sunk = 0.25f;

    /// <summary>Above the road in which a plane that is let go lands.</summary>
    private const float LandingHeight = 1.6f;

    public static void Add(SceneObject root, PlaneWorld world) =>
        root.Add("Runway", new RunwayManager { _runwayTemplate = new("Road", () => Make(world)) });

    private static SceneObject Make(PlaneWorld world)
    {
        var sprite = Content.Art($"planes/{world.Name}-road");
        var road = new SceneObject("Road", new Runway(),
            new BoxCollider { Size = (sprite.Shape.Width, LandingHeight), Offset = (0, LandingHeight / 2), IsTrigger = true })
        {
            Tag = ConstantsPlanes.roadTag,
            Layer = Layers.Runway,
        };
        road.Transform.LocalPosition = (0, PlaneAssembly.Road);
        road.Add("Surface", at: (-sprite.Shape.Center.X, -Sunk - sprite.Shape.Center.Y), new SpriteRenderer { Sprite = sprite });
        return road;
    }
}
