using Playhouse.Games.Shapes;
using SceneLoader = Playhouse.Games.Shapes.SceneLoader;

namespace Playhouse.Tests.Games.Shapes;

/// <summary>The small components of the game's scenes, in the app.</summary>
public sealed class SceneLoaderTests : GameTests
{
    [Fact]
    public void Each_handler_hears_once_that_the_scene_stands()
    {
        Open("Room A");
        var loader = Scenes.Permanent.Root.Add(new SceneLoader());
        var told = new List<string>();
        void Begin(SceneLoader from) => told.Add($"begin in {Scenes.Active} as {from.SceneName}");
        void End(SceneLoader from) => told.Add("end");
        for (var i = 0; i < 2; i++)
        {
            loader.LoadBeginEvent.Add(Begin);
            loader.LoadEndEvent.Add(End);
        }

        Assert.True(loader.SwitchToScene("Room B", "The other room", () => told.Add("action")));
        Assert.Equal(("", false), (loader.SceneName, Pointers.Enabled));
        PlayUntil(() => told.Count > 0);

        Assert.Equal(["begin in Room B as The other room", "end", "action"], told);
        Assert.True(Pointers.Enabled && !Running.IsCovered);
    }

    [Fact]
    public void A_button_may_open_a_scene_by_its_key()
    {
        Open("Room A");
        new SceneObject("Door", new ShapesSceneLoad()).Get<ShapesSceneLoad>()!.LoadScene("Room B");
        PlayUntil(() => Running.IsIn("Room B"));
    }

    [Theory]
    [InlineData(2140, 10)]
    [InlineData(2150, 215)]
    public void Only_very_wide_displays_move_a_button(int width, float x)
    {
        Open("Room A");
        var root = Scenes.Active.Root;
        root.Add("Camera", new Camera { Area = new Rect(0, 0, width, 1000) });
        var place = LayoutRect.At(Alignment.TopLeft, (10, -10), (100, 100));
        var button = root.Add("Hud", new Canvas()).Add("Button", place, new ButtonPosition());
        Running.Frame();

        Assert.Equal(x, button.Rect.AnchoredPosition.X);
        Assert.Equal(x == 10 ? (100, 100) : (183, 188), button.Rect.Size);
    }
}
