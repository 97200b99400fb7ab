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
        Running.Enter(GamesType.ShapeGame);
        Assert.Equal(ShapesScenes.MainMenu, Scenes.Active.Entry.Key);
    }

    private static FormManager Forms => IoC.Resolve<FormManager>()!;
}
