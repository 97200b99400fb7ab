using Playhouse.Shell;

namespace Playhouse.Games.Cars;

/// <summary>The last piece of the road. It is composed for the photo, when the camera is close: the car, and the driver beside it.</summary>
internal static class RaceFinish
{
    private const float Length = 150;
    private const float Line = 30;
    private const float EndPoint = Line + 11;

    /// <summary>Where the car's rear stands in the end.</summary>
    private const float Parking = EndPoint - 2.5f;

    /// <summary>Higher than any car can be lifted.</summary>
    private const float Height = 80;

    /// <summary>The middle of the photo, which is 18.7 units wide.</summary>
    private const float Middle = Parking + 9;

    /// <summary>Of the way: there is a wall.</summary>
    private const float End = Middle + 13;

    // The driver poses beside his car, and nearer to the camera than the road, so that he is large.
    private const float BesideMiddle = 1.45f;
    private static readonly Vector3 _driver = (Middle + BesideMiddle, 2.4f, -8);

    // 77 pixels of these drawings are a unit of the road.
    private const float Scale = 1.3f;

    private static readonly Curve _level = new((0, 0), (Length, 0));

    // Nobody hops at the same time as his neighbour.
    private static readonly Clip _cheer = new("cheer", 1.5f,
        Clip.Lift("fan-1", (0, 0), (0.2f, 0.45f), (0.4f, 0), (0.6f, 0.3f), (0.8f, 0)),
        Clip.Lift("fan-2", (0.5f, 0), (0.7f, 0.4f), (0.9f, 0), (1.1f, 0.45f), (1.3f, 0)),
        Clip.Lift("fan-3", (0.2f, 0), (0.4f, 0.35f), (0.6f, 0), (0.9f, 0.5f), (1.15f, 0)),
        Clip.Turn("arm-*-left", (0, -8), (0.35f, 10), (0.75f, -8), (1.1f, 10), (1.5f, -8)),
        Clip.Turn("arm-*-right", (0, 8), (0.35f, -10), (0.75f, 8), (1.1f, -10), (1.5f, 8)))
    {
        Loops = true,
    };

    public static SceneObject Make(string place)
    {
        var finish = new SceneObject("Finish");
        finish.Add(Picture($"finish-place-{place}", (Middle, RoadGround.Verge - 0.5f), RoadOrders.Scenery + 1));
        finish.Add(RoadScenery.Row(_level, Length, "tree-round", "tree-tall", "", "", "tree-blossom", "tree-round", "tree-tall", "tree-round"));
        finish.Add(RoadGround.Make(_level, Length, grass: new Curve((0, 3.3f), (Line, 10))));
        finish.Add(Flowers());
        finish.Add(Figure("crowd-a", (Middle + 8.5f, 1.2f), RoadOrders.OnRoad)).Add(Cheer());
        finish.Add(Figure("crowd-b", (Middle + 20.5f, 1.2f), RoadOrders.OnRoad)).Add(Cheer());

        finish.Add(Picture("finish-line", (Line, -0.2f), RoadOrders.OnRoad)).Transform.Scale = new Vector3(3, 3, 1);
        finish.Add(Figure($"finish-arch-{place}-back", (Line, 1), RoadOrders.OnRoad + 1));
        finish.Add(Picture($"finish-arch-{place}-front", (Line, -1), RoadOrders.BeforeCar));
        finish.Add("Wall", at: (End + 1, Height / 2), new BoxCollider { Size = (2, Height) });

        finish.Add(RaceFireworks.OfArch(before: 25), at: (Line, 0));
        finish.Add(RaceFireworks.OfPose(), at: (Middle, 0));
        AddEnd(finish);
        return finish;
    }

    /// <summary>In the grass before the lane, of which the photo shows much.</summary>
    private static SceneObject Flowers()
    {
        const float begin = 20;
        var flowers = Picture("finish-flowers", ((begin + Length) / 2, RoadGround.LaneBottom - 0.3f), RoadOrders.InEarth);
        var picture = flowers.Get<SpriteRenderer>()!;
        picture.Mode = SpriteMode.Tiled;
        picture.Size = ((Length - begin) / Scale, picture.Sprite!.Shape.Height);
        return flowers;
    }

    private static void AddEnd(SceneObject finish)
    {
        var stand = finish.Add("Stand", at: _driver - (0, 1.09f));
        stand.Add(new SpriteRenderer { Sprite = Content.Art("cars/winners-stand"), Order = RoadOrders.BeforeCar + 1 });
        stand.Transform.Scale = new Vector3(0.6f, 0.6f, 1);

        var parking = finish.Add("Parking", at: (Parking, 0));
        var pose = finish.Add("Driver's place", at: _driver);
        var pilot = new AutoPilot { parkingPlace = parking.Transform };
        var photo = RacePhoto.Make();
        var end = new EndOfRace
        {
            finalMusic = Content.Sound("cars/cars-finish"),
            childrenScream = Content.Sound("cars/children-cheer"),
            heroPosition = pose.Transform,
            cameraShift = BesideMiddle,
            autoPilot = pilot,
            _cameraAnimator = photo.Get<Animator>()!,
            _cameraCanvas = photo.Get<Canvas>()!,
            _screenShotImage = photo.GetBelow<RawImage>(Search.All)!,
        };
        finish.Add(photo);
        finish.Add("Line", at: ((Line + End) / 2, Height / 2),
            new BoxCollider { Size = (End - Line, Height), IsTrigger = true }, pilot, end, Welcome());

        // A car that flew over the line comes down in it.
        var arrival = new TriggerEventController { targetObject = ConstantsCars.FrontWheelName, typeCheck = TypeCheck.Name };
        arrival.colliderEnter.Add(end.EndPointReached);
        finish.Add("End point", at: ((EndPoint + End) / 2, 1), new BoxCollider { Size = (End - EndPoint, 6), IsTrigger = true }, arrival);
    }

    private static TriggerEventController Welcome()
    {
        var welcome = new TriggerEventController { targetObject = ConstantsCars.FrontWheelName, typeCheck = TypeCheck.Name };
        welcome.colliderEnter.Add(static () =>
        {
            Scenes.Find<Narrator>()?.Say(Content.Sound("cars/say-finish"));
            // Fireworks want a deeper sky.
            Scenes.Find<SkyView>()?.ColorTo(toTopColor: Color.Parse("#5f8fdc"), toBottomColor: Color.Parse("#ffd9b8"), time: 1.5f);
        });
        return welcome;
    }

    private static ClipPlayer Cheer() => new() { Clips = [_cheer], First = _cheer.Name };

    private static SceneObject Figure(string drawing, Vector3 at, int order)
    {
        var figure = Content.Figure($"cars/{drawing}", Scale);
        figure.Transform.LocalPosition = at;
        figure.Add(new SortingGroup { Order = order });
        return figure;
    }

    private static SceneObject Picture(string drawing, Vector3 at, int order)
    {
        var picture = new SceneObject(drawing, new SpriteRenderer { Sprite = Content.Art($"cars/{drawing}"), Order = order });
        picture.Transform.LocalPosition = at;
        picture.Transform.Scale = new Vector3(Scale, Scale, 1);
        return picture;
    }
}
