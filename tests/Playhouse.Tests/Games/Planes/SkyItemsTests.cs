using Playhouse.Games.Planes;
using Playhouse.Games.Vehicles;

namespace Playhouse.Tests.Games.Planes;

/// <summary>What comes before the plane on a real flight.</summary>
public sealed class SkyItemsTests : GameTests
{
    /// <summary>Seconds until the plane waits for a tap.</summary>
    private const float RollOut = 4;

    /// <summary>Of a finger that waits for what comes, in pixels.</summary>
    private static readonly Rect _reach = new(1300, 360, 500, 540);

    private static string Flight => ConstantsPlanes.KeyOf(ConstantsPlanes.planesScene);

    private static PlaneBehaviour Plane => PlaneData.instance!.currentPlaneBehaviour!;

    private static IReadOnlyList<SpawnedObjectBase> InTheSky => Spawner._spawnedObjects;

    [Theory]
    [InlineData(2, 540)]
    [InlineData(45, 540)]
    [InlineData(85, 540)]
    [InlineData(0, 1000)]
    [InlineData(90, 60)]
    public void A_held_finger_hits_something_new_every_few_seconds_at_any_height(float height, int finger)
    {
        const float Cruising = 11;
        const float Space = 62;
        TakeOff();
        Plane.Transform.Position = Plane.Transform.Position with { Y = height };
        Running.Press((1700, finger));
        PlayUntil(() => InTheSky.Any(IsNear));

        var (last, near) = (Clock.Time, new HashSet<SpawnedObjectBase>());
        Watch(20, () =>
        {
            near.RemoveWhere(static thing => !IsNear(thing));
            foreach (var thing in InTheSky.Where(IsNear))
                if (near.Add(thing))
                    last = Clock.Time;
            // Nothing hides a building site, and no friend takes the plane on the way to it.
            foreach (var site in Scenes.FindAll<RecurringPlace>())
            {
                last = site.WayFrom(Plane.Transform.Position.X) < 12 ? Clock.Time : last;
                Assert.DoesNotContain(InTheSky, thing => thing is { SpawnItem.isEncounter: true, Transform.Position: { Y: < 33 } place }
                    && site.WayFrom(place.X) < 25);
            }
            // A friend plays with the plane, or has just let it go: from there the way to the next thing is longer.
            if (!Plane.IsFree || Plane.Velocity < Cruising)
                last = Clock.Time + 1;
            // Up there moon, planets and pictures of stars are seen too.
            var longest = Plane.Transform.Position.Y < Space ? 3 : 4;
            Assert.True(Clock.Time - last <= longest, $"Nothing new for {longest} s at {Plane.Transform.Position}");
            Assert.All(InTheSky, static thing =>
                Assert.True(thing.Transform.Position.Y > PlaneBuilder.Road, $"{thing} is under the ground"));
        });
        AssertNothingFailed();
        // Things that meet one another say so.
        Assert.DoesNotContain(Running.Host.Entries, static entry => entry.Text.Contains("not a player"));
    }

    [Fact]
    public void The_pilot_eats_fruit_up_and_licks_his_mouth()
    {
        TakeOff();
        Plane.Transform.Position = Plane.Transform.Position with { Y = 12 };
        Fruit.Apple.item.Make(at: Plane.Transform.Position + (4, 0, 0), parent: Scenes.Find("Sky things")!);

        var pilot = HeroPlanes.instance!.heroAnimator;
        PlayUntil(() => pilot.IsIn("Eat"));
        Running.Play(1);
        Assert.True(pilot.IsIn("Eat"));
        PlayUntil(() => pilot.IsIn("Lick"), seconds: 3);
    }

    [Fact]
    public void The_last_star_of_a_row_and_whoever_flies_by_make_the_pilot_glad()
    {
        TakeOff();
        var moods = new List<HeroAnimationType>();
        Signals.Get<HeroAnimationSignal>().AddListener(moods.Add);
        (SceneObject, int)[] met = [(RoadStar.Make(3), 0), (RoadStar.Make(4), 1), (Flyers.All.First(), 2)];
        foreach (var (thing, count) in met)
        {
            Scenes.Active.Root.Add(thing, at: Plane.Transform.Position);
            Running.Play(0.2f);
            Assert.Equal(Enumerable.Repeat(HeroAnimationType.Happy, count), moods);
        }
    }

    [Fact]
    public void Without_a_finger_nothing_more_comes()
    {
        TakeOff();
        Running.Press((1700, 700));
        PlayUntil(() => InTheSky.Count > 0);
        Running.Release();
        Running.Play(0.2f);
        var before = InTheSky.ToArray();
        Watch(8, () => Assert.Empty(InTheSky.Except(before)));
    }

    [Fact]
    public void A_finger_on_a_thing_tickles_it_and_steers_to_it()
    {
        TakeOff();
        Running.Press((1700, 540));
        SkyToy? toy = null;
        PlayUntil(() => (toy = Scenes.FindAll<SkyToy>().FirstOrDefault(IsInReach)) != null, seconds: 40);
        Running.Release();
        Running.Play(0.1f);
        var hits = 0;
        toy!._onHit.Add(() => hits++);
        Running.Press(At(toy.Transform.Position));
        Running.Play(0.05f);
        Assert.Equal((1, PlaneMode.Manual), (hits, Plane.Mode));
    }

    /// <summary>So that the parts of a thing that was pushed, eaten or popped are where they belong when it comes again.</summary>
    [Fact]
    public void All_things_come_back_as_they_were()
    {
        TakeOff();
        var places = new Dictionary<SpawnedObjectBase, Vector3[]>();
        foreach (var thing in Scenes.FindAll<SpawnedObjectBase>(Search.All)
            .Where(static thing => thing.Get<HoopPair>() == null && thing.Get<AsteroidSpawner>() == null))
            places[thing] = PlacesIn(thing);
        Running.Press((1700, 640));
        Running.Play(40);
        Running.Release();
        PlayUntil(() => InTheSky.Count == 0, seconds: 60);
        Assert.All(places, entry => Assert.Equal(entry.Value, PlacesIn(entry.Key)));
    }

    [Fact]
    public void No_heap_falls_apart_before_the_plane_comes()
    {
        Open(Flight);
        Running.Play(0.5f);
        var pieces = Scenes.FindAll<SpawnedChildsCollisionBridge>(Search.All);
        foreach (var (i, heap) in pieces.Select(static piece => piece.SceneObject.GetAbove<SpawnedObjectBase>()!).Distinct().Index())
            heap.Spawn(Plane.Transform.Position + (-20 + 10 * i, 15), Quaternion.Identity, Vector2.Right);
        Watch(1, () => Assert.DoesNotContain(pieces, static piece => piece.isCollided));
    }

    [Fact]
    public void A_flight_past_all_of_them_makes_no_steady_garbage()
    {
        TakeOff();
        // Level: a friend may lift it, and up among the stars it would push stones about, which makes some.
        Running.Press((1700, 540));
        Running.Play(5);
        AssertNoSteadyGarbage(30);
    }

    [Fact]
    public void Leaving_a_full_sky_leaves_nothing() => AssertLeavesNothing(Flight, () => Fly(12), () => Fly(25.5f), () => Fly(19));

    private static Vector3[] PlacesIn(SpawnedObjectBase thing) =>
    [
        .. from part in thing.SceneObject.GetAllBelow<Collider>(Search.All)
           where part.SceneObject != thing.SceneObject
           select Rounded(part.Transform.LocalPosition),
    ];

    private static bool IsInReach(SkyToy toy) => _reach.Contains(Camera.Main!.ToScreen(toy.Transform.Position));

    private static Vector3 Rounded(Vector3 place) => (MathF.Round(place.X, 2), MathF.Round(place.Y, 2), 0);

    /// <summary>The plane touches it, or has set it in motion.</summary>
    private static bool IsNear(SpawnedObjectBase thing) =>
        thing.SceneObject.Active && ((Vector2)(thing.Transform.Position - Plane.Transform.Position)).Length < 4;

    private void TakeOff()
    {
        Open(Flight);
        LiftOff();
    }

    private void Fly(float seconds)
    {
        LiftOff();
        Running.Press((1700, 640));
        Running.Play(seconds);
    }

    private void LiftOff()
    {
        Running.Play(RollOut);
        Running.Tap((1000, 700));
        PlayUntil(() => Plane.Mode == PlaneMode.Autopilot);
    }
}
