/*
 * Lets planes meet friends on real flights and checks that nobody keeps a plane too long, changes
 * it for good or leaves anything behind. Bring puts a friend in the way, and Obeys tells whether
 * the child has the plane, which the checks and helpers here go by. The random flights play frame
 * by frame and set right whatever would end them early, while other tests break off in the middle
 * of a meeting through Meet and then compare the plane by the text from Look.
 */
using Playhouse.Games.Planes;
using Playhouse.Shell;

namespace Playhouse.Tests.Games.Planes;

/// <summary>Whomever a plane meets on a real flight, the child has it back soon, and whole.</summary>
public sealed class MeetingTests : EncounterTests
{
    /// <summary>Seconds for which anybody may keep the plane.</summary>
    private const float Longest = 7;

    private const float FlightSeconds = 35;

    /// <summary>
    /// Each plane is flown twice, with seeds 1 and 2.
    /// </summary>
    public static TheoryData<string, int> Flights => new(
        from plane in PlaneTemplates.All
        from seed in Enumerable.Range(1, 2)
        select (plane.Name, seed));

    [Theory]
    [MemberData(nameof(Flights))]
    public void Flown_at_random_the_plane_always_obeys_again_and_can_land(string plane, int seed)
    {
        TakeOff(plane, seed);
        // The order of friends, the pauses and the fingers all come from this one seed, so a
        // failed flight can be tried again with the same choices.
        var chance = new Random(seed);
        var friends = Friends();
        chance.Shuffle(friends);
        var (end, next, obeyed) = (Clock.Time + FlightSeconds, 0f, Clock.Time);
        for (var i = 0; Clock.Time < end;)
        {
            if (Clock.Time >= next)
            {
                // Goes through the shuffled friends in turn and starts over after the last, so
                // none comes twice before the others had their turn.
                Bring(friends[i++ % friends.Length]);
                // Whole seconds from 1 to 5, as the upper bound is left out. The next friend may
                // therefore come while the last one still has the plane.
                next = Clock.Time + chance.Next(1, 6);
            }
            MoveFingers(chance);
            Running.Frame();
            // These two come before the checks, so that neither a building site nor a landing is
            // taken for a friend who keeps the plane.
            LeaveGames();
            StayInTheSky();
            // Holds the last time at which the plane obeyed. If that was at 12 s and it is still
            // held just after 19 s, the check below fails.
            obeyed = Obeys ? Clock.Time : obeyed;
            Assert.True(Clock.Time - obeyed <= Longest, $"Somebody keeps the plane: {string.Join(", ", friends.Where(IsNear))}");
            AssertWhole(friends);
        }
        // Land steers with one finger, and another left on the screen from the random part could
        // disturb it.
        Running.ReleaseAll();
        Land();
        AssertNothingFailed();
    }

    [Theory]
    [InlineData("Propeller", 2)]
    [InlineData("Helicopter", 8)]
    [InlineData("Jet", 14)]
    [InlineData("Hero", 20)]
    [InlineData("Banana", 28)]
    public void A_held_finger_meets_somebody_every_eight_seconds(string plane, float height)
    {
        const float Rarest = 8;
        TakeOff(plane, seed: 1);
        Running.Press((1700, 540));
        var met = Clock.Time;
        // Friends make way for the building sites, which are somebody to meet as well.
        var sites = Scenes.FindAll<RecurringPlace>(Search.All);
        Watch(50, () =>
        {
            // Being held, coming near a building site and touching a friend each start the eight
            // seconds anew. Otherwise the plane is put back to its height, since the test is about
            // meeting somebody just there.
            if (!Plane.IsFree || sites.Any(static site => site.WayFrom(Plane.Transform.Position.X) < 10)
                || Spawner._spawnedObjects.Any(static thing => thing.SpawnItem.isEncounter && IsTouched(thing)))
                met = Clock.Time;
            else
                Plane.Transform.SetPositionY(height);
            Assert.True(Clock.Time - met <= Rarest, $"Nobody for {Rarest} s at {Plane.Transform.Position}");
        });
    }

    [Theory]
    [InlineData("Propeller")]
    [InlineData("Helicopter")]
    [InlineData("Jet")]
    [InlineData("Hero")]
    [InlineData("Banana")]
    public void Taken_out_of_the_middle_of_it_the_plane_comes_to_its_garage_as_ever(string plane)
    {
        TakeOff(plane, seed: 1);
        GoTo(ConstantsPlanes.garageScene);
        // The look after an undisturbed flight is the measure for all the meetings that follow.
        var first = Look();
        foreach (var name in FriendsToMeetWith(plane))
        {
            GoTo(ConstantsPlanes.planesScene);
            TakeOff();
            Meet(name);
            GoTo(ConstantsPlanes.garageScene);
            // The name stands on both sides only so that a failure tells which friend it was.
            Assert.Equal((name, first), (name, Look()));
        }
        AssertNothingFailed();
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void The_pilot_gets_ketchup_on_his_cap_for_a_moment(bool isSteered)
    {
        TakeOff("Hero", seed: 1);
        if (isSteered)
            Running.Press((1700, 600));
        Bring("meet-ketchup");
        // The blot must come within 6 s and be gone again within 2.2 s of being seen.
        PlayUntil(static () => HeroPlanes.instance!.SceneObject.GetBelow<KetchupBlot>() != null, seconds: 6);
        PlayUntil(static () => HeroPlanes.instance!.SceneObject.GetBelow<KetchupBlot>(Search.All) == null, seconds: 2.2f);
        AssertNothingFailed();
    }

    [Fact]
    public void Left_for_the_menu_in_the_middle_of_it_nothing_stays() => AssertLeavesNothing(
        ConstantsPlanes.KeyOf(ConstantsPlanes.planesScene),
        [.. FriendsToMeetWith("Propeller").Select<string, Action>(name => () =>
        {
            TakeOff();
            Meet(name);
        })]);

    /// <summary>Each friend is met in one of its worlds.</summary>
    private static IEnumerable<string> FriendsToMeetWith(string plane)
    {
        // Collects the friends from the worlds of the planes listed before this one, to leave them
        // out. If an earlier world has A and B and this one B and C, only C is met here, which
        // spares meeting B again.
        var met = PlaneTemplates.All.TakeWhile(model => model.Name != plane).SelectMany(model => Encounters.In(model.World));
        return Encounters.In(PlaneTemplates.All.Single(model => model.Name == plane).World).Select(static friend => friend.Name)
            .Except(met.Select(static friend => friend.Name));
    }

    /// <summary>The plane with all that is on it, and the music.</summary>
    private static string Look()
    {
        // Names are sorted, so parts in another order are no difference, but one that is missing,
        // added or doubled is. Only looping clips count as music, as a short sound may happen to
        // be playing.
        var plane = PlaneData.instance!.planeInMemory!;
        var parts = plane.GetAllBelow<Transform>(Search.All).Select(static part => part.SceneObject.Name).Order();
        var music = Scenes.FindAll<SoundSource>().Where(static source => source is { IsPlayingClip: true, Loops: true })
            .Select(static source => source.Clip!.Name).Order();
        return $"{plane.ActiveInTree} {plane.Transform.Scale} {plane.Transform.Angle} {string.Join(' ', music)} {string.Join(' ', parts)}";
    }

    private static void AssertWhole(SpawnedObjectBase[] friends)
    {
        // Whoever holds the plane may change its size; it has to be whole only once it obeys
        // again.
        if (Obeys && Plane.Transform.Scale != Vector3.One)
            Assert.Fail($"A free plane has a scale of {Plane.Transform.Scale}: {string.Join(", ", friends.Where(IsNear))}");
    }

    /// <summary>
    /// Depth is left out here, unlike in IsNear, which serves only to name suspects in a failure.
    /// </summary>
    private static bool IsTouched(SpawnedObjectBase friend) =>
        friend.SceneObject.Active && ((Vector2)(friend.Transform.Position - Plane.Transform.Position)).Length < 4;

    private static bool IsNear(SpawnedObjectBase friend) =>
        friend.SceneObject.Active && (friend.Transform.Position - Plane.Transform.Position).Length < 40;

    /// <summary>Up to the middle of whatever it does.</summary>
    private void Meet(string name)
    {
        Bring(name);
        // A friend need not take the plane at all, so this waits up to 4 s and goes on either way.
        // The random time after it breaks off the meeting at a different point.
        Running.TryPlayUntil(static () => !Obeys, seconds: 4);
        Running.Play(Chance.Range(0.1f, 2));
    }

    /// <summary>It would land in the middle of the test.</summary>
    private static void StayInTheSky()
    {
        // Only a plane that obeys is lifted; moving one that is held would disturb the meeting
        // under test.
        if (Obeys && Plane.Transform.Position.Y < 2)
            Plane.Transform.Position = Plane.Transform.Position with { Y = 12 };
    }

    /// <summary>Any finger may have led to a building site.</summary>
    private static void LeaveGames()
    {
        foreach (var zone in Scenes.FindAll<MiniGameController>())
            zone.Exit();
    }

    private void MoveFingers(Random chance)
    {
        // In eleven of twelve frames the fingers stay as they are, so a press lasts long enough to
        // steer.
        if (chance.Next(12) > 0)
            return;
        var finger = chance.Next(2);
        Vector2 place = (chance.Next(300, 1900), chance.Next(20, 1060));
        // 3 and 4 both end in a press, which makes holding a finger down twice as likely as each
        // of the others.
        switch (chance.Next(5))
        {
            case 0:
                Running.Release(finger);
                break;
            case 1:
                Running.Tap(place, finger);
                break;
            case 2:
                Running.Tap(Camera.Main!.ToScreen(Plane.Transform.Position), finger);
                break;
            default:
                Running.Press(place, finger);
                break;
        }
    }

    private void Land()
    {
        // Takes away the friends that could catch the plane on its way down. Those with PauseAway
        // stay active.
        foreach (var friend in Friends().Where(static friend => !friend.PauseAway))
            friend.SceneObject.Active = false;
        LeaveGames();
        // Somebody may still have the plane from the flight before; a finger steers it down only
        // once it obeys.
        PlayUntil(() => Obeys);
        Running.Press((1300, 60));
        PlayUntil(() => Plane.ChassisState && Plane.Transform.Position.Y < Plane.MinY + 1, seconds: 40);
        Running.Release();
        PlayUntil(() => !Plane.Enabled, seconds: 20);
    }
}
