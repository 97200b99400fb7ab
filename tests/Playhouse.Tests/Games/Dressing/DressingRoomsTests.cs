/*
 * Checks how the studio of the base class changes rooms, keeps the camera's view, goes back and
 * plays music. EnterGame starts or reloads the studio, GoTo changes the room and waits until it is
 * uncovered, and the tests then compare recorded events or the state of the scene. Most calls go
 * straight to the managers, while the back button and key are pressed as a player would.
 */
using Director;
using Playhouse.Games.Dressing;
using Playhouse.Games.MagicSchool;
using Playhouse.Shell;
using SceneName = Playhouse.Games.Dressing.SceneName;

namespace Playhouse.Tests.Games.Dressing;

public sealed class DressingRoomsTests : DressingStudioTests
{
    private static float CameraX
    {
        get => Camera.Main!.Transform.Position.X;
        set => Camera.Main!.Transform.Position = (value, 0, -10);
    }

    [Fact]
    public void Rooms_change_behind_the_loading_screen_which_rests_a_moment()
    {
        EnterGame();
        // Kept from before the change, so that the second listener can tell whether the old room
        // is already destroyed when the new one stands.
        var stage = Scenes.Find("Menu room(copy)")!;
        var news = new List<string>();
        Rooms.LoadSceneStart.Add(() => news.Add($"leaves {Rooms.CurrentSceneName}, covered: {Running.IsCovered}"));
        Rooms.LoadSceneComplete.Add(() => news.Add($"stands in {Rooms.CurrentSceneName}, stage: {stage.Alive()?.Name ?? "gone"}"));

        Rooms.LoadScene(SceneName.Dressing);
        // Asked for while the first change is under way, this must have no effect: the news below
        // holds one departure and one arrival.
        Rooms.LoadScene(SceneName.Menu);
        PlayUntil(() => !Rooms.IsLoading);
        // The screen stays for a moment after loading has ended: still there after 0.2 seconds,
        // gone after 0.3.
        Running.Play(0.2f);
        Assert.True(Running.IsCovered);
        Running.Play(0.1f);
        Assert.False(Running.IsCovered);

        Assert.Equal(["leaves Menu, covered: True", "stands in Dressing, stage: gone"], news);
    }

    [Fact]
    public void A_room_that_is_asked_for_on_the_way_home_does_not_lift_the_loading_screen()
    {
        EnterGame();
        GlobalSceneManager.Instance.LoadScene(GlobalSceneManager.Menu);
        // Holding the menu back keeps the app on its way home for the whole second that is played.
        Scenes.Load(GlobalSceneManager.Menu).MayActivate = false;
        Rooms.LoadScene(SceneName.Dressing);
        Running.Play(1);
        Assert.True(Running.IsCovered);
    }

    [Fact]
    public void Only_the_stage_keeps_its_view()
    {
        EnterGame();
        CameraX = 12;
        GoTo(SceneName.Dressing);
        Assert.Equal(0, CameraX);
        // The stage was left at 12 and must return to it, not to 0 or to the 3 set here.
        CameraX = 3;
        GoTo(SceneName.Menu);
        Assert.Equal(12, CameraX);
    }

    [Fact]
    public void Back_puts_the_photo_away_then_leads_to_the_stage_and_then_home_by_key_and_by_corner()
    {
        EnterGame();
        foreach (var press in (Action[])[Running.Back, () => Running.Tap(Corner.Button)])
        {
            GoTo(SceneName.Dressing);
            Running.Frame();
            Photos.Take();
            PlayUntil(() => Photos.IsShown);
            press();
            Running.Play(0.5f);
            // The photo is already leaving at this second press, which must not count as a step
            // out of the room. The third press is the one that leads to the stage.
            press();
            Running.Play(1);
            Assert.Equal((SceneName.Dressing, false), (Rooms.CurrentSceneName, Photos.IsShown));
            press();
            PlayUntil(() => Rooms is { CurrentSceneName: SceneName.Menu, IsLoading: false } && !Running.IsCovered);
            Running.Frame();
        }
        Running.Play(0.8f);
        Running.Tap(Corner.Button);
        PlayUntil(() => Scenes.Active.Name == GlobalSceneManager.Menu);
        AssertNothingFailed();
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void School_and_dressing_game_play_their_own_tunes_in_either_order_of_visits(bool isSchoolFirst)
    {
        // With true the school comes before the game, with false the game comes first. Later
        // rounds alternate in both cases.
        if (isSchoolFirst)
            EnterSchool();
        foreach (var room in (SceneName[])[SceneName.Menu, SceneName.Dressing])
        {
            EnterGame();
            GoTo(room);
            Assert.Equal([$"{room}"], TunesBelow(Scenes.Find<DressingSceneMusicPlayer>()!.SceneObject));
            Assert.Empty(SchoolTunes());
            EnterSchool();
            Assert.Equal(["Menu"], SchoolTunes());
        }
    }

    [Fact]
    public void Leaving_on_the_way_to_a_room_or_in_the_middle_of_a_photo_leaves_nothing() => AssertLeavesNothing(Game,
        () => Rooms.LoadScene(SceneName.Dressing),
        () =>
        {
            Photos.Take();
            Running.Play(0.2f);
        },
        () =>
        {
            Photos.Take();
            PlayUntil(() => Photos.IsShown);
        });

    private void EnterSchool()
    {
        // The first visit of a test has to start the app, later ones jump within the running one.
        if (Running.IsStarted)
            Running.JumpTo("MagicSchool");
        else
            Open("MagicSchool");
        PlayUntil(() => MSScenesManager.instance is { CurrentSceneName: Playhouse.Games.MagicSchool.SceneName.Menu, IsLoading: false });
    }

    private static string[] SchoolTunes() => ManagersController.instance is { } school ? TunesBelow(school.SceneObject) : [];

    /// <summary>
    /// Gives the names of the objects whose playlists are playing, so a silent list does not appear
    /// and two at once would show.
    /// </summary>
    private static string[] TunesBelow(SceneObject owner) =>
        [.. owner.GetAllBelow<Playlist>().Where(list => list.IsPlaying).Select(list => list.SceneObject.Name)];
}
