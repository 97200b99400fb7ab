using Playhouse.Games.Vehicles;
using Playhouse.Shell;

namespace Playhouse.Games.Cars;

/// <summary>The last piece of the road. It is composed for the photo, where the camera is close to the car and its driver.</summary>
internal static class RaceFinish
{
    private const float Length = 150;
    private const float Line = 30;
    private const float EndPoint = Line + 11;

    /// <summary>Where the car's front stands in the end, however long the car is.</summary>
    private const float Bumper = Line + 19.5f;

    /// <summary>Higher than any car can be lifted.</summary>
    private const float Height = 80;

    /// <summary>The middle of the photo, which is 18.7 units wide. To its left, the longest car has room.</summary>
    private const float Middle = Bumper - 2;

    /// <summary>Where a wall ends the road.</summary>
    private const float End = Middle + 13;

    // The driver poses before his car's front, and nearer to the camera than the road, so that he is large.
    private const float BesideMiddle = 2;
    private static readonly Vector3 _driver = (Middle + BesideMiddle, 2.4f, -7);

    // 77 pixels of these drawings are a unit of the road.
    private const float Scale = 1.3f;

    private static readonly Curve _level = new((0, 0), (Length, 0));

    /// <summary>How deep the snow is: the road has been swept from the line on.</summary>
    private static readonly Curve _snow = Curve.Line((Line - 4.5f, 1), (Line - 3, 0));

    public static SceneObject Make(string place, RoadStyle style)
    {
        var finish = new SceneObject("Finish");
        finish.Add(Picture($"finish-place-{place}", (Middle, RoadGround.Verge - 0.5f), RoadSortingOrders.Scenery + 1));
        finish.Add(RoadScenery.Row(_level, Length, "tree-round", "", "", "", "tree-blossom", "tree-round", "tree-tall", "tree-round"));
        finish.Add(RoadGround.Make(style, _level, Length, grass: new Curve((0, 3.3f), (Line, 10)), _snow));
        finish.Add(Flowers());
        finish.Add(RaceCrowd.Make(Figure("cars/crowd-a", (Middle + 11.5f, 1.2f), RoadSortingOrders.OnRoad)));
        finish.Add(RaceCrowd.Make(Figure("cars/crowd-b", (Middle + 23.5f, 1.2f), RoadSortingOrders.OnRoad)));

        finish.Add(RoadScenery.Picture("cars/finish-line", (Line, -0.2f), RoadSortingOrders.OnRoad));
        finish.Add(Figure($"finish-arch-{place}-back", (Line, 1), RoadSortingOrders.OnRoad + 1));
        finish.Add(Picture($"finish-arch-{place}-front", (Line, -1), RoadSortingOrders.BeforeCar));
        finish.Add("Wall", at: (End + 1, Height / 2), new BoxCollider { Size = (2, Height) });

        finish.Add(RaceFireworks.OfArch(before: 25), at: (Line, 0));
        finish.Add(RaceFireworks.OfPose(), at: (Middle, 0));
        AddEnd(finish, style);
        return finish;
    }

    /// <summary>Flowers in the grass before the lane, of which the photo shows much.</summary>
    private static SceneObject Flowers()
    {
        const float begin = 20;
        return Picture("finish-flowers", ((begin + Length) / 2, RoadGround.LaneBottom - 0.3f), RoadSortingOrders.InEarth)
            .Repeated(Length - begin);
    }

    private static void AddEnd(SceneObject finish, RoadStyle style)
    {
        var stand = finish.Add("Stand", at: _driver - (0, 1.09f));
        stand.Add(new SpriteRenderer { Sprite = Content.Art("cars/winners-stand"), Order = RoadSortingOrders.BeforeCar + 1 });
        stand.Transform.Scale = new Vector3(0.6f, 0.6f, 1);

        var parking = finish.Add("Parking", at: (Bumper, 0));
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
            new BoxCollider { Size = (End - Line, Height), IsTrigger = true }, pilot, end, new FinishGreeting(), Welcome(style));

        // A car that flew over the line comes down in it.
        finish.Add("End point", at: ((EndPoint + End) / 2, 1),
            new BoxCollider { Size = (End - EndPoint, 6), IsTrigger = true }, TriggerEventController.OfFrontWheel(end.EndPointReached));
    }

    private static TriggerEventController Welcome(RoadStyle style) => TriggerEventController.OfFrontWheel(() =>
    {
        Scenes.Find<Narrator>()?.Say(Content.Sound("cars/say-finish"));
        Scenes.Find<SkyView>()?.ColorTo(style.FinishSky.Top, style.FinishSky.Bottom, time: 1.5f);
    });

    private static SceneObject Figure(string drawing, Vector3 at, int order)
    {
        var figure = Content.Figure(drawing, Scale);
        figure.Transform.LocalPosition = at;
        figure.Add(new SortingGroup { Order = order });
        return figure;
    }

    private static SceneObject Picture(string drawing, Vector3 at, int order) => RoadScenery.Picture(drawing, at, order, Scale);
}
