using Playhouse.Games.Cars;
using Playhouse.Games.Vehicles;
using Stage;

namespace Director.Trials;

/// <summary>
/// A cub on a sled: a finger on the half of the picture ahead of it speeds it up, one on the other half brakes it until it turns
/// round, and one on the sled carries it over the hills.
/// </summary>
internal sealed class SleighTrial : Trial
{
    private const float Length = 220;
    private const float Start = 65;

    // As much as the picture shows beyond the sled.
    private const float Margin = 45;

    private static readonly Curve _hills =
        new((0, 14), (Margin, 6), (57, 2), (83, 0), (101, 3), (119, 0.5f), (141, 5), (163, 2), (Length - Margin, 6), (Length, 14));

    protected internal override string Pack => "cars_winter";

    protected internal override void Build(SceneObject root)
    {
        var place = RacePlaces.All.Single(static place => place.Name == "Winter");
        var camera = root.Add("Camera", at: (Start, 8, -30), new Camera { IsPerspective = true });
        var sky = new SpriteRenderer { Sprite = Art("sky"), Order = RoadSortingOrders.Sky, Material = new Material(Shaders.Gradient) };
        camera.Add("Sky", at: (0, 0, 200), sky).Transform.Scale = new Vector3(2600, 1400, 1);
        SkyView.SetColors(sky.Material, Color.Parse(place.Sky.Top), Color.Parse(place.Sky.Bottom));
        root.Add(RaceBackground.Make(place.Drawings, place.Sky, place.Ground), at: (-60, 0));
        root.Add(RoadScenery.Row(_hills, Length,
            "tree-tall", "tree-round", "tree-tall", "", "igloo", "tree-round", "house-bakery", "", "tree-blossom", "tree-tall",
            "tree-round"));
        root.Add(RoadGround.Make(place.Race.Dress, _hills, Length));
        foreach (var x in (float[])[Margin, Length - Margin])
            root.Add("Wall", at: (x, 40), new BoxCollider { Size = (2, 80) });
        // The camera goes along: a sled that a finger carries would rise for ever.
        root.Add("Ceiling", at: (Length / 2, 26), new BoxCollider { Size = (Length, 2) });
        root.Add(MakeSledge(), at: (Start, _hills.At(Start) + 2));
    }

    private static SceneObject MakeSledge()
    {
        var sledge = new SceneObject("Sledge",
            new SortingGroup(),
            new PolygonCollider { Paths = [[(-1.9f, 0), (1.7f, 0), (2.1f, 0.6f), (1.8f, 3.8f), (-1.8f, 3.8f)]], Friction = 0.02f },
            new Body { Mass = 2, GravityFactor = 2, CenterOfMass = (0, 0.3f) },
            new ConstantForce(),
            new SleighOnGround(),
            new SleighDirection(),
            new SleighMovement { _maxForce = 40, _maxSpeed = 20 },
            new SleighDrag(),
            new SleighCamera { _cameraOffset = (4, 4, -30) });
        sledge.Add(RoadScenery.Picture("sledge", default, order: 1));
        var cub = sledge.Add(Figure("snow-child-a", scale: RoadScenery.Scale), at: (0, 1));
        cub.Add(new SortingGroup());

        sledge.Add(new SleighTrack
        {
            TrailMaterial = SnowMask.MakeMaterial(SnowMask.Before),
            ForwardFrontPoint = Point(1.2f, 0.9f),
            ForwardBackPoint = Point(1.2f, -0.5f),
            BackwardFrontPoint = Point(-1.2f, 0.9f),
            BackwardBackPoint = Point(-1.2f, -0.5f),
            BackgroundTrailColor = Color.Parse("#a9c2f1"),
            BackgroundSortingOrder = -1,
            ForegroundSortingOrder = 6,
        });
        return sledge;

        Transform Point(float x, float y) => sledge.Add("Point", at: (x, y)).Transform;
    }
}
