/*
 * Lays out a button for each way to play and keeps the glow on the chosen one. A click runs the
 * choice's own action, then ShowChoice, then the narrator, in the order in which they are added,
 * so the glow follows the new choice. A button's place in the row is also its strategy number, so
 * _drawings must keep its order.
 */
using Playhouse.Gameplay;
using Playhouse.Shell;

namespace Playhouse.Games.ColoringByTask;

/// <summary>Builds the buttons of the ways to play, of which the chosen one shines.</summary>
internal static class StrategyButtons
{
    /// <summary>Pixels from one button to the next.</summary>
    private const float Distance = 205;

    /// <summary>Names of the drawings, in the order of <see cref="PlayMode"/>.</summary>
    private static readonly string[] _drawings = ["numbers", "letters", "plus", "minus", "mixed"];

    /// <param name="started">Raised when they can show which one was chosen before.</param>
    /// <param name="narrator">Names the one that is chosen.</param>
    public static IReadOnlyList<SceneObject> AddTo(SceneObject canvas, SceneEvent started, Narrator narrator)
    {
        var row = canvas.Add("Ways to play", LayoutRect.At(Alignment.Top, (0, -118), (0, 0)));
        // ToArray builds the buttons once; a lazy query would add new ones to the row at each
        // pass.
        var buttons = _drawings.Select((drawing, i) => AddButton(row, i, drawing)).ToArray();
        var sortings = Array.ConvertAll(buttons, static button => button.Get<IRendererSorting>()!);
        var front = row.Add(new ActivateStrategyButton
        {
            _coloringSelectStrategies = Array.ConvertAll(buttons, static button => button.Get<ColoringSelectStrategy>()!),
            _rendererSortings = sortings,
        });

        started.Add(ShowChoice);
        foreach (var (button, drawing) in buttons.Zip(_drawings))
        {
            button.Get<Button>()!.Clicked.Add(ShowChoice);
            var name = Content.Sound($"choice-{drawing}");
            button.Get<Button>()!.Clicked.Add(() => narrator.Say(name));
        }
        return buttons;

        void ShowChoice()
        {
            // The orders go back to 0 first, so that the button chosen before no longer matches
            // _targetLayer below. This needs a _targetLayer other than 0.
            foreach (var sorting in sortings)
                sorting.SetOrder(0);
            front.SelectButton();
            foreach (var button in buttons)
                button.Find("Glow")!.Active = button.Get<IRendererSorting>()!.GetOrder() == front._targetLayer;
        }
    }

    private static SceneObject AddButton(SceneObject row, int strategy, string drawing)
    {
        var choice = new ColoringSelectStrategy { _selectedStrategy = strategy };
        var group = new SortingGroup();
        // Centres the row on its middle: with five drawings the first is at (0 - 2) * 205 = -410
        // and the last at 410, with 25 pixels between buttons.
        var place = LayoutRect.At(Alignment.Center, ((strategy - (_drawings.Length - 1) / 2f) * Distance, 0), (180, 180));
        var button = row.Add($"Way {drawing}", place,
            choice, group, new SortingGroupSetterProxy { _sortingGroup = group }, new Button { Clicked = new SceneEvent(choice.DoAction) });
        button.Add("Glow", LayoutRect.At(Alignment.Center), new Image { Sprite = Content.Art("strategy-glow"), TakesPointers = false });
        button.Add("Sign", LayoutRect.Fill(), new FigureFrame { Figure = Content.Figure($"strategy-{drawing}") });
        button.Add(new TouchReaction { _sound = Content.Sound("tap") });
        return button;
    }
}
