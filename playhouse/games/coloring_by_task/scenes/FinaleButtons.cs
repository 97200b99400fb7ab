using Playhouse.Gameplay;
using Playhouse.Shell;

namespace Playhouse.Games.ColoringByTask;

/// <summary>Builds the buttons below a finished picture: a large one that leads on, and a small one to share it.</summary>
internal static class FinaleButtons
{
    /// <summary>Name of the child that grows and shrinks gently, while its button pops in.</summary>
    private const string Look = "Look";

    /// <returns>What holds them, still switched off.</returns>
    public static SceneObject AddTo(SceneObject canvas, Action next, Action share)
    {
        var buttons = canvas.Add(new SceneObject("Ways on", LayoutRect.Fill()) { Active = false });
        Breathe(AddButton(buttons, "Next", "button-next", (0, 4), size: 200, next));
        AddButton(buttons, "Share", "button-share", (230, 18), size: 130, share);
        return buttons;
    }

    private static SceneObject AddButton(SceneObject parent, string name, string drawing, Vector2 at, float size, Action clicked) =>
        parent.Add(name, LayoutRect.At(Alignment.Bottom, at, (size, size)),
            new Button { Clicked = new SceneEvent(UIController.PlayClickSound, clicked) },
            new PopInOnEnable(),
            new SceneObject(Look, LayoutRect.Fill(), new FigureFrame { Figure = Content.Figure(drawing) }));

    private static void Breathe(SceneObject button)
    {
        var breath = button.Add(new BounceScaler
        {
            _selfTransform = button.Child(Look)!.Transform,
            _scaleData = new ScaleData
            {
                _scales = [(1.08f, 1.08f), (1, 1)],
                _duration = 1.6f,
                _easeType = Ease.InOutSine,
                _loopCount = -1,
            },
        });
        button.Add(new EnableEventDispatcher())._enabled.Add(breath.SetScale);
    }
}
