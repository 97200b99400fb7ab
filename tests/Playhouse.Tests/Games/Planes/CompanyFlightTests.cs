/*
 * Flies through the real planes scene and makes all listed friends of the plane's world at once,
 * in a row before the plane. MeetAll takes off and places them, and Fly adds some seconds of play
 * after that. The tests then look at passengers, following bot, tune and scale to see that the
 * plane gets rid of its company, by time or by landing, and that nothing is left over. A scene
 * must be open before MeetAll is called.
 */
using Playhouse.Games.Planes;
using Playhouse.Games.Vehicles;
using Playhouse.Shell;

namespace Playhouse.Tests.Games.Planes;

/// <summary>Those who come along on a real flight, all at once.</summary>
public sealed class CompanyFlightTests : GameTests
{
    /// <summary>
    /// Names from several worlds stand here together; MeetAll picks those that belong to the world
    /// of the chosen plane.
    /// </summary>
    private static readonly string[] _company =
    [
        "meet-fox", "meet-cat", "meet-crab", "meet-drone", "meet-skater", "meet-phoenix", "meet-carpet",
        "meet-dancer", "meet-cotton", "meet-grin",
    ];

    private static string Flight => ConstantsPlanes.KeyOf(ConstantsPlanes.planesScene);

    private static string Tune => MusicPlayer.Instance.Get<SoundSource>()!.Clip!.Name;

    private static PlaneBehaviour Plane => PlaneData.instance!.currentPlaneBehaviour!;

    [Theory]
    [InlineData("Helicopter", "sky-ice")]
    [InlineData("Jet", "sky-city")]
    [InlineData("Hero", "sky-desert", "carpet-tune")]
    [InlineData("Banana", "sky-candy", "moon-cat-tune")]
    public void All_of_a_world_leave_plane_and_music_as_they_were(string plane, string worldsTune, string? friendsTune = null)
    {
        Open(GlobalSceneManager.Menu);
        DefaultPlane.Choose(plane);
        GlobalSceneManager.Instance.LoadSceneWithSceneTransition(Flight);
        PlayUntil(() => PlaneGarageController.instance != null);
        MeetAll();
        Running.Play(4);
        Assert.True(Plane.IsFree);
        // Either kind of company will do, a bot or a passenger. The cast to object lets ?? join
        // the two unrelated types.
        Assert.NotNull((object?)PlaneData.instance!.currentPlaneController!.currentFollowingBot ?? Plane.SceneObject.GetBelow<Passenger>());
        // Without a friend's tune the world's own must go on playing. The Hero hears carpet-tune
        // after 4 seconds and sky-desert again 20 seconds later.
        Assert.Equal(friendsTune ?? worldsTune, Tune);
        Running.Play(20);
        Assert.Equal(worldsTune, Tune);
        Assert.Empty(Plane.SceneObject.GetAllBelow<Passenger>(Search.All));
        Assert.Null(PlaneData.instance!.currentPlaneController!.currentFollowingBot);
        Assert.Equal(Vector3.One, Plane.Transform.Scale);
        AssertNothingFailed();
    }

    [Fact]
    public void A_landing_sends_all_of_them_off()
    {
        Open(Flight);
        Fly(3);
        Assert.NotNull(Plane.SceneObject.GetBelow<Passenger>());
        // One unit above the lowest height, so the plane soon touches down instead of flying on
        // with its company.
        Plane.Transform.Position = Plane.Transform.Position with { Y = Plane.MinY + 1 };
        PlayUntil(() => !Plane.FlightStatus);
        Running.Play(3);
        // Search.All also finds passengers that are merely switched off, so hiding them would not
        // be enough.
        Assert.Null(Plane.SceneObject.GetBelow<Passenger>(Search.All));
        Assert.Empty(Scenes.FindAll<FollowingBot>());
        AssertNothingFailed();
    }

    [Fact]
    public void Left_with_company_aboard_nothing_stays() =>
        AssertLeavesNothing(Flight, () => Fly(0.3f), () => Fly(1.5f), () => Fly(8), () => Fly(3));

    [Fact]
    public void Company_makes_no_steady_garbage()
    {
        Open(Flight);
        Fly(3);
        AssertNoSteadyGarbage(120);
    }

    /// <summary>
    /// The seconds count from the moment the friends are made; MeetAll has played at least 4.5
    /// seconds before that.
    /// </summary>
    private void Fly(float seconds)
    {
        MeetAll();
        Running.Play(seconds);
    }

    /// <summary>In the air, one behind the other.</summary>
    private void MeetAll()
    {
        Running.Play(4);
        Running.Tap((1000, 700));
        PlayUntil(() => Plane.Mode == PlaneMode.Autopilot);
        Plane.Transform.Position = Plane.Transform.Position with { Y = 12 };
        Running.Play(0.5f);
        var place = Plane.Transform.Position;
        // The += moves the place on before it is used, so the first friend is 2 units before the
        // plane, the second 4 and the third 6.
        foreach (var friend in Encounters.In(DefaultPlane.World).Where(static friend => _company.Contains(friend.Name)))
            friend.Item.item.Make(at: place += (2, 0, 0), parent: Scenes.Find("Sky things")!);
    }
}
