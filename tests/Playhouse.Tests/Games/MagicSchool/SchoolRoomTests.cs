using Director;
using Playhouse.Games.MagicSchool;
using Playhouse.Shell;
using LoadingScreen = Playhouse.Games.MagicSchool.LoadingScreen;

namespace Playhouse.Tests.Games.MagicSchool;

public sealed class SchoolRoomTests : GameTests
{
    private readonly List<string> _news = [];

    public SchoolRoomTests() => Running.Games = GamesWithSchool();

    private static MSScenesManager Manager => MSScenesManager.instance!;

    private static (SceneName Before, SceneName Now) Rooms => (Manager.PreviousSceneName, Manager.CurrentSceneName);

    private static bool IsCurtainSeen => LoadingScreen.instance!._content.Active;

    private float Mask => LoadingScreen.instance!._transitionImage.Material!.GetNumber("_MaskValue");

    [Fact]
    public void The_first_hall_waits_behind_the_loading_screen_and_a_room_behind_the_curtain()
    {
        Running.Start("School").Play(0.9f);
        Assert.True(Running.IsCovered);
        PlayUntil(() => !Running.IsCovered, seconds: 1);
        Assert.Equal((SceneName.Splash, SceneName.Menu), Rooms);
        Assert.False(IsCurtainSeen);
        var hall = Scenes.Find("Hall(copy)");

        float? maskAtStart = null;
        Manager.LoadSceneStarted.Add(() => maskAtStart = Mask);
        Manager.LoadScene(SceneName.Potions);
        Running.Play(0.1f);
        Assert.Null(Scenes.Find("Potions(copy)"));
        PlayUntil(() => !Manager.IsLoading, seconds: 1.2f);
        Assert.Equal((SceneName.Menu, SceneName.Potions, 1), (Rooms.Before, Rooms.Now, maskAtStart));
        Assert.Null(hall.Alive());
        Assert.Equal(["Potions knows Potions as it starts", "Potions hears that it has come"], _news);
        PlayUntil(() => !IsCurtainSeen, seconds: 1.2f);
        AssertNothingFailed();
    }

    [Fact]
    public void While_the_curtain_closes_it_takes_all_touches_and_the_back_key_and_no_other_room_is_begun()
    {
        Open("School");
        Manager.LoadScene(SceneName.Potions);
        Running.Play(0.05f);

        var hits = new List<PointerHit>();
        Pointers.FindAll((960, 300), hits);
        Assert.Equal("Content", hits[0].Object.Name);
        Running.Back();
        Manager.LoadScene(SceneName.Menu);

        Running.Play(2.5f);
        Assert.Equal(SceneName.Potions, Manager.CurrentSceneName);
        var warning = Assert.Single(Running.Host.Entries, entry => entry.Level == LogLevel.Warning);
        Assert.Equal("Scene load is already in progress!", warning.Text);
    }

    [Fact]
    public void A_room_whose_drawings_take_longer_than_a_frame_is_the_present_one_as_it_starts()
    {
        using var host = new TestHost(new HostOptions { WaitForContent = false });
        App.Begin(EntryPoints.Find("School", Running.Games), Running.Games);
        while (MSScenesManager.instance is not { CurrentSceneName: SceneName.Menu, IsLoading: false })
            host.Frame();
        Manager.LoadScene(SceneName.Potions);
        while (Manager.IsLoading)
            host.Frame();
        Assert.Equal("Potions knows Potions as it starts", _news[0]);
    }

    [Theory]
    [InlineData(SceneName.Crystals, SceneName.Menu)]
    [InlineData(SceneName.MagicWands, SceneName.Potions)]
    public void A_room_that_fails_leads_to_the_hall_and_a_missing_one_nowhere(SceneName asked, SceneName reached)
    {
        Open("School");
        GoTo(SceneName.Potions);
        GoTo(asked);

        Assert.Equal((reached, false), (Manager.CurrentSceneName, IsCurtainSeen));
        Assert.Equal(1, SoundSet.Find("Hero")!.Volume);
        Assert.Contains(Running.Host.Entries, entry => entry.Level == LogLevel.Error && entry.Text.Contains($"{asked}"));
        GoTo(SceneName.Menu);
        Assert.Equal(SceneName.Menu, Manager.CurrentSceneName);
    }

    [Fact]
    public void A_hall_that_fails_leads_to_the_menu()
    {
        Running.Games = GamesWithSchool(hall: Fail);
        Running.Start("School");

        PlayUntil(() => Scenes.Active.Name == GlobalSceneManager.Menu && !Running.IsCovered);
    }

    [Fact]
    public void Back_closes_a_screen_then_leads_to_the_hall_and_then_home_by_key_and_by_corner()
    {
        Open("School");
        Assert.False(Touches.MultiTouch);
        foreach (var press in (Action[])[Running.Back, () => Running.Tap(Corner.Button)])
        {
            GoTo(SceneName.Potions);
            press();
            // Behind the curtain the hall stands already.
            Running.Play(1.2f);
            Running.Back();
            Running.Play(1.3f);
            Assert.Equal(("School", SceneName.Menu), (Scenes.Active.Name, Manager.CurrentSceneName));
        }
        ScreenIds.ConnectionAlert.Show();
        Running.Play(0.5f);
        Running.Back();
        Running.Play(0.5f);
        Running.Back();
        Running.Play(1);
        Assert.Equal("School", Scenes.Active.Name);

        Running.Back();
        PlayUntil(() => Scenes.Active.Name == GlobalSceneManager.Menu);
        Running.Play(0.2f);
        Assert.True(Running.IsCovered);
        PlayUntil(() => !Running.IsCovered, seconds: 1);
        Assert.True(Touches.MultiTouch);
        AssertNothingFailed();
    }

    private static SceneObject Fail() => throw new InvalidOperationException("no room");

    private GameModule[] GamesWithSchool(Func<SceneObject>? hall = null) =>
    [
        .. App.Games,
        new GameModule
        {
            Islands = [],
            Packs = [MagicSchoolGame.Pack],
            Scenes = [new("School", () => new School(_news, hall))],
            LeavesPersistentObjects = true,
        },
    ];

    private void GoTo(SceneName room)
    {
        Manager.LoadScene(room);
        Running.Play(2.5f);
    }

    private sealed class School(List<string> news, Func<SceneObject>? hall) : SchoolScene
    {
        protected override string Pack => MagicSchoolGame.Pack;

        protected override SceneReference[] Rooms =>
        [
            hall == null
                ? new(SceneName.Menu, new Template("Hall", HallTemplate.Make) { ArtFolders = SchoolRoom.All[0].AsTemplate.ArtFolders })
                : Room(SceneName.Menu, hall),
            Room(SceneName.Potions, () => new SceneObject("Potions", new Newcomer { _news = news }), "cars"),
            Room(SceneName.Crystals, Fail),
        ];

        private static SceneReference Room(SceneName name, Func<SceneObject> make, params string[] art) =>
            new(name, new Template($"{name}", make) { ArtFolders = art });
    }

    private sealed class Newcomer : Component
    {
        internal List<string> _news = null!;

        protected override void OnStart()
        {
            _news.Add($"{SceneObject.Name[..7]} knows {Manager.CurrentSceneName} as it starts");
            Manager.LoadSceneCompleted.Add(Hear);
        }

        protected override void OnDestroy() => Manager.LoadSceneCompleted.Remove(Hear);

        private void Hear() => _news.Add($"{SceneObject.Name[..7]} hears that it has come");
    }
}
