using Director;
using Playhouse.Games.Cars;
using Playhouse.Shell;

namespace Playhouse.Tests.Games.Cars;

/// <summary>What hangs and flies above the road of a real race, as its camera shows it.</summary>
public sealed class RaceSkyTests : CarsGameTests
{
    // Each has something in the air.
    private static readonly string[] _pieces = ["Hills", "Airship's plain", "Snowy hills"];

    [Theory]
    [InlineData("Town", "Snail", "airship cloud-a cloud-b cloud-c kite")]
    [InlineData("Town", "TigerTruck", "airship cloud-a cloud-b cloud-c kite")]
    [InlineData("Winter", "Snail", "cloud-a cloud-b cloud-c santa")]
    [InlineData("Winter", "TigerTruck", "cloud-a cloud-b cloud-c santa")]
    [InlineData("Night", "Mixer", "airship cloud-a cloud-b cloud-c kite shooting-star")]
    public void Whatever_flies_by_is_seen_whole_from_a_slow_car_and_a_fast_one(string place, string car, string flying)
    {
        var race = RacePlaces.All.Single(known => known.Name == place).Race;
        race = race with { Pieces = [.. race.Pieces.Where(static piece => _pieces.Contains(piece.Name))] };
        Running.Games = [LongRoad.GameWith(race)];
        Open(GlobalSceneManager.Menu);
        DefaultCar.Choose(car, place);
        GlobalSceneManager.Instance.LoadSceneWithSceneTransition(ConstantsCars.GetScenePathByName(race.Scene));
        PlayUntil(() => TracksGenerator.instance is { IsReady: true });
        Running.Play(5);
        Running.Press((1900, 200));

        var names = flying.Split(' ');
        var seenWhole = new SortedSet<string>();
        while (CarWheel.instance!.rb2d.Position.X < LongRoad.PiecesOf(race) * RoadPiece.Length)
        {
            Running.Play(0.1f);
            foreach (var thing in Scenes.Active.Root.GetAllBelow<Transform>().Select(static at => at.SceneObject))
                if (names.Contains(thing.Name) && !IsLeaving(thing))
                    Look(thing, seenWhole);
        }
        Assert.Equal(names, seenWhole);
    }

    [Fact]
    public void Santa_stays_in_the_picture_beside_a_car_that_a_finger_carries_at_its_right_edge()
    {
        Open(ConstantsCars.GetScenePathByName(ConstantsCars.XmasScene));
        PlayUntil(() => TracksGenerator.instance is { IsReady: true });
        Running.Play(5);
        Running.Press(Camera.Main!.ToScreen(CarWheel.instance!.Transform.Position));
        Running.Move((1750, 680), seconds: 0.5f);
        PlayUntil(static () => FollowPoint.instance is { isTaken: true }, seconds: 60);
        var santa = Scenes.FindAll<SantaController>().Single(static santa => santa.SceneObject.Parent == Scenes.Active.Root);
        Running.Play(2);
        Assert.True(FollowPoint.instance!.isTaken);
        Assert.InRange(Camera.Main.ToViewport(santa.SceneObject.PictureBounds().Max).X, 0.5f, 1);
    }

    private static bool IsLeaving(SceneObject thing) => thing.GetAbove<CameraHeightFollower>() is { Enabled: false };

    private static void Look(SceneObject thing, SortedSet<string> seenWhole)
    {
        var box = thing.PictureBounds();
        var (low, high) = (Camera.Main!.ToViewport(box.Min), Camera.Main.ToViewport(box.Max));
        if (high.X < 0 || low.X > 1 || box.Size == Vector3.Zero)
            return;
        Assert.True(high.Y <= 1, $"{thing.Path} is cut off at {high.Y:0.00}, with the car at {CarWheel.instance!.rb2d.Position}");
        if (low.X >= 0 && high.X <= 1)
            seenWhole.Add(thing.Name);
    }
}
