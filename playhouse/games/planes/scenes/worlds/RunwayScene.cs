namespace Playhouse.Games.Planes;

/// <summary>The road below the plane.</summary>
internal static class RunwayScene
{
    /// <summary>From the wheels' line down to the middle of the drawing.</summary>
    private const float Sunk = 0.25f;

    /// <summary>A depth at which the road hides it.</summary>
    private const float BehindRoad = 0.01f;

    /// <summary>The height above the road up to which a plane that is let go lands, in units.</summary>
    private const float LandingHeight = 1.6f;

    /// <summary>The places of small things before the road, from its middle line.</summary>
    private static readonly (float Depth, float Height, float Size)[] _verge =
        [(-0.3f, -1.35f, 0.36f), (-1, -1.75f, 0.5f), (-1.8f, -2.1f, 0.68f)];

    public static void AddTo(SceneObject root, Transform camera, PlaneWorld world)
    {
        var runway = root.Add("Runway", new RunwayManager { _runwayTemplate = new("Road", () => Make(world)) });
        // Hides the near ends of the paths that come from behind the road.
        runway.Add("Roadside", at: (0, PlaneBuilder.Road - Sunk, BehindRoad),
            Strips.Through((0, 0, world.NearGround), (FarLand.Below, 0, world.NearGround)), new FollowCamera { CameraTransform = camera });
    }

    private static SceneObject Make(PlaneWorld world)
    {
        var sprite = Content.Art($"planes/{world.Name}-road");
        var road = new SceneObject("Road", new Runway(),
            new BoxCollider { Size = (sprite.Shape.Width, LandingHeight), Offset = (0, LandingHeight / 2), IsTrigger = true })
        {
            Tag = ConstantsPlanes.roadTag,
            Layer = Layers.Runway,
        };
        road.Transform.LocalPosition = (0, PlaneBuilder.Road);
        road.Add("Surface", at: (-sprite.Shape.Center.X, -Sunk - sprite.Shape.Center.Y), new SpriteRenderer { Sprite = sprite });
        AddVerge(road, world, sprite.Shape.Width);
        return road;
    }

    /// <summary>Adds small things in other places for each piece, so that no two are alike.</summary>
    private static void AddVerge(SceneObject road, PlaneWorld world, float length)
    {
        var share = Chance.Share();
        foreach (var (depth, height, size) in _verge)
        {
            share += 0.618f;
            var thing = Content.Figure($"planes/{world.Name}-{Chance.Pick(world.Verge)}", size);
            road.Add(thing, at: ((share % 1 - 0.5f) * length, height, depth));
        }
    }
}
