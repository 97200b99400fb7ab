using System.Collections.Concurrent;
using Director;
using Playhouse.Games.Shapes;
using Playhouse.Services;
using Playhouse.Shell;
using SceneLoader = Playhouse.Games.Shapes.SceneLoader;

namespace Playhouse.Tests.Games.Shapes;

/// <summary>The ways into the game, through its scenes, and out of it.</summary>
public sealed class FlowTests : GameTests
{
    [Fact]
    public void The_loading_screen_stays_until_the_games_menu_is_there()
    {
        Running.Start();
        Running.TurnWheelTo(GamesType.ShapeGame);
        Running.Tap($"{GamesType.ShapeGame}");
        PlayUntil(() => Running.IsCovered);

        PlayUntil(() => !Running.IsCovered);

        Assert.Equal(ShapesScenes.MainMenu, Scenes.Active.Entry.Key);
        Assert.Equal(MainMenuForm.TypeName, Forms.TopFormObject!.Name);
    }

    [Theory]
    [InlineData(ShapesScenes.MainMenu, MainMenuForm.TypeName)]
    [InlineData(ShapesScenes.MainGame, MainGameForm.TypeName)]
    [InlineData(ShapesScenes.ExtraGame, ExtraGameForm.TypeName)]
    public void A_scene_that_is_opened_alone_has_its_form_and_stays(string scene, string form)
    {
        Open(scene);
        Running.Play(2);
        Assert.Equal((scene, form), (Scenes.Active.Entry.Key, Forms.TopFormObject!.Name));

        Running.JumpTo(scene);
        Assert.Equal(form, Forms.TopFormObject!.Name);
        AssertNothingFailed();
    }

    [Theory]
    [InlineData("home")]
    [InlineData("a jump")]
    [InlineData("a failed load")]
    public void Whatever_way_leads_out_the_next_visit_begins_anew(string way)
    {
        Enter(GamesType.ShapeGame);
        var kernel = Kernel.Singleton!;

        if (way == "home")
            GoHome();
        else if (way == "a jump")
            Running.JumpTo("Room A");
        else
            IoC.Resolve<SceneLoader>()!.SwitchToScene("No such scene", "");
        PlayUntil(() => kernel.IsGone);
        PlayUntil(() => !Running.IsCovered);
        Assert.Empty(IoC.Singleton.GetAllItem());

        Running.JumpTo(GlobalSceneManager.Menu);
        Running.Play(1);
        Running.Enter(GamesType.ShapeGame);
        Assert.Equal(ShapesScenes.MainMenu, Scenes.Active.Entry.Key);
    }

    [Theory]
    [InlineData("Colors", ShapesScenes.MainGame, MainGameMenuPopup.TypeName)]
    [InlineData("Extra", ShapesScenes.ExtraGame, ExtraGameMenuPopup.TypeName)]
    public void The_way_leads_from_the_wheel_into_a_game_and_back(string game, string scene, string panel)
    {
        Enter(GamesType.ShapeGame);
        Running.Play(1);
        Running.Tap(game);
        PlayUntil(() => Running.IsIn(scene));
        Running.Play(1);

        Running.Tap(Corner.Button);
        PlayUntil(() => Pointers.Enabled);
        Assert.Equal(panel, Forms.TopFormObject!.Name);
        Running.Tap("Home");
        PlayUntil(() => Running.IsIn(ShapesScenes.MainMenu));

        GoHome();
        Assert.Equal(1, RatePrefs.GameEnterCount);
        AssertNothingFailed();
    }

    [Fact]
    public void Through_slides_and_scene_changes_the_back_key_may_be_hammered()
    {
        Enter(GamesType.ShapeGame);
        Running.Play(1);
        Running.Tap("Colors");
        for (var press = 0; press < 200; press++)
            Running.Back();
        Running.Play(1);

        Assert.Equal(ShapesScenes.MainGame, Scenes.Active.Entry.Key);
        Assert.True(Pointers.Enabled);
        GoHome();
        AssertNothingFailed();
    }

    [Theory]
    [InlineData(true, 204, true)]
    [InlineData(true, 200, false)]
    [InlineData(false, 204, false)]
    public void Levels_are_asked_for_once_a_parent_has_accepted_and_the_internet_is_there(bool isAccepted, int status, bool isAsked)
    {
        var asked = new ConcurrentQueue<string>();
        using var server = new SmallServer(context =>
        {
            asked.Enqueue(context.Request.Url!.AbsolutePath);
            context.Response.StatusCode = asked.Last() == "/generate_204" ? status : 404;
        });
        Running.Start("Room A", isAccepted: isAccepted);
        AppSettings.Set("connectivity-check", server.Address);
        AppSettings.Set("level-server", server.Address);
        Running.JumpTo(ShapesScenes.Entry);
        SmallServer.PlayUntil(Running.Host, () => Running.IsIn(ShapesScenes.MainMenu));

        Assert.Equal(isAsked, asked.Contains("/shapes/colors.xml"));
    }

    [Fact]
    public void With_a_silent_level_server_shapes_hop_until_the_menu_comes_within_four_seconds()
    {
        using var internet = new SmallServer(context => context.Response.StatusCode = 204);
        using var asked = new ManualResetEventSlim();
        using var server = new SmallServer(_ =>
        {
            asked.Set();
            Thread.Sleep(Timeout.Infinite);
        });
        Running.Start();
        AppSettings.Set("connectivity-check", internet.Address);
        AppSettings.Set("level-server", server.Address);
        Running.TurnWheelTo(GamesType.ShapeGame);
        Running.Tap($"{GamesType.ShapeGame}");
        PlayUntil(() => Scenes.Active.Entry.Key == ShapesScenes.Entry, seconds: 1.6f);
        PlayUntil(() => !Running.IsCovered, seconds: 1.1f);
        Assert.NotNull(Scenes.Find("star"));

        SmallServer.PlayUntil(Running.Host, () => asked.IsSet);
        Running.Host.WebTime.Pass(2);
        SmallServer.PlayUntil(Running.Host, () => Running.IsIn(ShapesScenes.MainMenu));
    }

    [Fact]
    public void Two_fingers_on_the_home_button_leave_once()
    {
        Enter(GamesType.ShapeGame);
        AppSettings.Set("analytics-service", "https://analytics.invalid");
        Running.Press(Corner.Button);
        Running.Press(Corner.Button, finger: 1);
        Running.ReleaseAll();
        PlayUntil(() => Running.IsIn(GlobalSceneManager.Menu));

        Assert.Single(Prefs.Load("user-prefs-sync"), entry => entry.Value is Table record && record["event"] is "tapon_home");
    }

    [Fact]
    public void A_second_kernel_gives_way_to_the_first()
    {
        Enter(GamesType.ShapeGame);
        var (first, second) = (Kernel.Singleton, KernelObject.Make());
        Scenes.Permanent.Root.Add(second);
        Running.Play(0.1f);

        Assert.True(second.IsGone && Kernel.Singleton == first && IoC.Resolve<Kernel>() == first);
    }

    private static FormManager Forms => IoC.Resolve<FormManager>()!;
}
