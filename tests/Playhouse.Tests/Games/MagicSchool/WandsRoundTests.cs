using Playhouse.Games.MagicSchool;
using Playhouse.Shell;

namespace Playhouse.Tests.Games.MagicSchool;

public sealed class WandsRoundTests : WandsTests
{
    private readonly List<string> _news = [];

    [Fact]
    public void Three_shapes_earn_the_picked_wand_once_whatever_is_picked_meanwhile()
    {
        MakeSheet();
        var (green, blue) = AddFinalAnimation();
        Listen();
        var shapes = new HashSet<PathLine>();
        Drawing.ShowShape.Add(() => shapes.Add(Shape));
        Pick(MagicWandType.Green);
        for (var count = 1; count <= 3; count++)
        {
            PlayUntil(() => shapes.Count == count, seconds: 5);
            Pick(MagicWandType.Blue);
            Trace();
        }

        PlayUntil(() => _news.Contains("stored MagicWandGreen"), seconds: 10);
        Assert.Equal((true, false), (green.ActiveInTree, blue.ActiveInTree));
        Assert.All(shapes, shape => Assert.Null(shape.Drawer.Get<MeshRenderer>()!.Mesh));
        Pick(MagicWandType.Blue);
        PlayUntil(() => _news.Contains("may go on"), seconds: 6);
        Assert.Equal(["stored MagicWandGreen", "center MagicWandGreen", "panel", "counted MagicWandGreen", "may go on"], _news);

        _news.Clear();
        Signals.Get<StopMagicWandFinalAnimationSignal>().Dispatch();
        Running.Play(1.1f);
        Assert.Equal(["screen 7", "no panel"], _news);
        Assert.False(green.ActiveInTree);
    }

    [Fact]
    public void A_picked_wand_locks_all_for_a_moment_and_never_longer()
    {
        var screen = Scenes.Active.Root.Add("Screen");
        WandButton[] wands = [.. Enumerable.Range(0, 2).Select(_ => screen.Add("Wand").Add(new WandButton { lineColors = Colors }))];
        var picks = 0;
        Signals.Get<StartDrawingGameSignal>().AddListener(_ => picks++);
        Running.Frame();

        int PicksAfter(Action change)
        {
            change();
            picks = 0;
            foreach (var wand in wands)
                wand.StartDrawing();
            return picks;
        }

        Assert.Equal(1, PicksAfter(() => { }));
        Assert.Equal(0, PicksAfter(() => Running.Play(1.9f)));
        Assert.Equal(1, PicksAfter(() => Running.Play(0.2f)));
        // As when the room changes.
        Tweens.KillAll();
        Assert.Equal(1, PicksAfter(() => Running.Play(2.1f)));
        Assert.Equal(1, PicksAfter(() => screen.Active = !(screen.Active = false)));
    }

    private static (SceneObject Green, SceneObject Blue) AddFinalAnimation()
    {
        var show = Scenes.Active.Root.Add("Show");
        var (green, blue) = (show.Add("Green"), show.Add("Blue"));
        show.Active = false;
        Scenes.Active.Root.Add(new MagicWandFinalAnimation
        {
            _animation = show,
            _wands = [new(MagicWandType.Green, green, show.Add("Meadow")), new(MagicWandType.Blue, blue, show.Add("Sea"))],
        });
        return (green, blue);
    }

    private void Listen()
    {
        Signals.Get<AddElementCountDataSignal>().AddListener((wand, count) => _news.Add($"stored {wand}"));
        Signals.Get<ElementToCenterSignal>().AddListener(wand => _news.Add($"center {wand}"));
        Signals.Get<HideScrollPanelSignal>().AddListener((isHidden, _) => _news.Add(isHidden ? "no panel" : "panel"));
        Signals.Get<AddToElementCountSignal>().AddListener((wand, count, _) => _news.Add($"counted {wand}"));
        Signals.Get<ShowScreenSignal>().AddListener(id => _news.Add($"screen {id}"));
        Drawing._wandCounted.Add(() => _news.Add("may go on"));
    }
}
