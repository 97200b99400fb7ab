using Playhouse.Games.Cars;

namespace Playhouse.Tests.Games.Cars;

/// <summary>Bubble gum on the road, and the car that drives into it.</summary>
public sealed class GooTests : CarsGameTests
{
    private const float Place = 60;

    private static IEnumerable<GooStickTrigger> OnCar =>
        CarWheel.instance!.SceneObject.GetAllBelow<GooStickTrigger>(Search.All);

    [Theory]
    [InlineData(0.5f, 1, false)]
    [InlineData(1, 1, false)]
    [InlineData(4, 0.325f, false)]
    [InlineData(5, 0.28f, false)]
    [InlineData(5.01f, 0.28f, true)]
    public void The_longer_a_strand_the_thinner_until_it_lets_go(float length, float width, bool letsGo)
    {
        using var host = new TestHost();
        var (start, end) = (MakeEnd(isActive: false), MakeEnd(isActive: true));
        var strand = new GooSegment { _startStickTrigger = start, _endStickTrigger = end, _width = 1 };
        var line = host.Root.Add("Strand", start.SceneObject, end.SceneObject, new LineRenderer(), strand).Get<LineRenderer>()!;

        end.Transform.LocalPosition = (length, 0);
        host.Frame();

        Assert.Equal(width, line.Width, 0.005f);
        Assert.Equal(letsGo, !strand.isUnstickComplete);
    }

    [Theory]
    [InlineData(StickToObjects.FrontWheel)]
    [InlineData(StickToObjects.RearWheel)]
    public void A_strand_catches_its_wheel_slows_the_car_once_and_snaps_back(StickToObjects wheel)
    {
        using var rig = new RoadRig(pieces: 2);
        AddGoo(rig, GooStrand.Free(RoadStyle.Day, wheel, tip: (1.2f, 1.1f)));
        var strand = Scenes.Find<GooSegment>()!;
        var end = strand._endStickTrigger;
        var (home, rest) = (end.SceneObject.Parent, end.Transform.LocalPosition);
        var speeds = new List<float>();
        rig.HoldRight();
        rig.Watch(4, () =>
        {
            speeds.Add(rig.Body.Velocity.X);
            Assert.All(OnCar, stuck => Assert.Equal(wheel.ToString(), stuck.SceneObject.Parent!.Name));
        });

        Assert.Single(speeds.Zip(speeds.Skip(1)), static pair => pair.Second < pair.First * 0.8f);
        Assert.Equal((home, rest, true, 1), (end.SceneObject.Parent, end.Transform.LocalPosition, end.IsActive, strand.unsticksCounter));
    }

    [Fact]
    public void A_band_tears_and_its_half_on_the_wheel_clings_to_the_road_until_all_is_as_at_first()
    {
        using var rig = new RoadRig(pieces: 3);
        AddGoo(rig, GooStrand.Band(RoadStyle.Day, tip: (3.5f, 0.4f)));
        var band = Scenes.Find<GooConnector>()!;
        var (left, taken) = (band._SegmentA, band._SegmentB);
        rig.HoldRight();

        rig.PlayUntil(() => band.isBreaked);
        Assert.Equal(band._breakDistance, band.distance, 1f);
        rig.Play(0.15f);
        Assert.Equal(StickToObjects.RearWheel, left.stickTrigger!.targetStickObject);
        rig.PlayUntil(() => taken._endStickTrigger.SceneObject.Parent!.Name == ConstantsCars.Road);

        rig.PlayUntil(() => !band.isBreaked);
        Assert.Empty(OnCar);
        Assert.Equal((true, true, StickToObjects.FrontWheel),
            (left.IsConnected, taken.EndStickTriggerActive, taken.stickTrigger!.targetStickObject));
    }

    [Theory]
    [InlineData("a loop")]
    [InlineData("a piece that is switched off")]
    public void It_leaves_the_car_once_at(string end)
    {
        using var rig = new RoadRig(pieces: 2);
        var piece = AddGoo(rig, GooStrand.Free(RoadStyle.Day, StickToObjects.FrontWheel, tip: (1.2f, 1.1f)));
        rig.HoldRight();
        rig.PlayUntil(() => OnCar.Any());

        for (var time = 0; time < 2; time++)
        {
            if (end == "a loop")
                rig.Car.onCarInLoop.Raise();
            else
                piece.CallOnDisabledScene();
            Assert.Empty(OnCar);
            Assert.Single(Scenes.Active.Root.Transform.Children, static thing => thing.SceneObject.Name.StartsWith("Goo splash"));
        }
    }

    [Fact]
    public void Skis_never_stick()
    {
        using var rig = new RoadRig(pieces: 2);
        AddGoo(rig, GooStrand.Free(RoadStyle.Day, StickToObjects.FrontWheel, tip: (1.2f, 1.1f)));
        CarView.instance!.isSkiingCar = true;
        rig.HoldRight();
        rig.Watch(3, () => Assert.Empty(OnCar));
    }

    [Theory]
    [InlineData("the corner button")]
    [InlineData("the finish")]
    [InlineData("no button at all")]
    public void No_gum_comes_along_into_the_garage_by(string way)
    {
        Open(_race);
        PlayUntil(() => TracksGenerator.instance is { IsReady: true });
        var car = CarWheel.instance!;
        if (way == "the finish")
        {
            car.Transform.Position = (8 * RoadPiece.Length - 20, 7);
            Running.Play(0.5f);
        }
        Scenes.Active.Root.Add(Goo.Make(RoadStyle.Day), at: car.Transform.Position with { Y = 0 } + new Vector3(15, 0));
        Running.Press((1900, 200));
        PlayUntil(() => OnCar.Any());

        if (way == "the finish")
            PlayUntil(() => EndOfRace.instance is { isFinished: true });
        Running.Release();
        if (way == "the corner button")
            Running.Tap(Director.Corner.Button);
        else if (way == "no button at all")
            Running.JumpTo(_garage);
        PlayUntil(() => Running.IsIn(_garage), seconds: 30);

        Assert.Empty(OnCar);
        AssertNothingFailed();
    }

    private static GooStickTrigger MakeEnd(bool isActive)
    {
        var area = new CircleCollider { IsTrigger = true };
        var end = new GooStickTrigger { _collider = area, _isActive = isActive };
        _ = new SceneObject("End", area, end);
        return end;
    }

    private static TrackPiece AddGoo(RoadRig rig, SceneObject goo)
    {
        rig.LoadArt("cars/road", "cars/toys");
        var piece = new TrackPiece();
        Scenes.Active.Root.Add("Piece", at: (Place, 0), piece).Add(goo);
        return piece;
    }
}
