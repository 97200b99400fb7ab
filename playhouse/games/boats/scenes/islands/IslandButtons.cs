using Playhouse.Gameplay;

namespace Playhouse.Games.Boats;

/// <summary>Opens an island, closes it, and leads to the boathouse.</summary>
internal sealed record IslandButtons(VisitButton Open, Button Close, Button Spray)
{
    private const string Play = "Play";

    // Seconds without a touch after which a button calls.
    private const float SoonReminded = 3;
    private const float LaterReminded = 25;

    /// <summary>Below the veil behind which an island opens and closes.</summary>
    public const int Order = -11;

    private static readonly Vector2 _size = (170, 170);

    /// <summary>The size of the button that shows an island.</summary>
    private static readonly Vector2 _largeSize = (210, 210);

    /// <summary>What is on a button calls for a finger.</summary>
    private static readonly AnimatorMachine _machine = new()
    {
        Parameters = [Parameter.Bool(Play)],
        States =
        [
            new("Rests", new Clip("rests", 1)) { Transitions = [new("Calls", Play)] },
            new("Calls", new Clip("calls", 1.6f,
                Clip.Turn("icon", (0, 0), (0.14f, 12), (0.34f, -10), (0.54f, 8), (0.74f, -5), (0.95f, 0), (1.6f, 0)),
                Clip.Scale("icon", (0, 1), (0.2f, 1.16f), (0.6f, 1.12f), (0.95f, 1), (1.6f, 1))) { Loops = true })
            { Transitions = [new("Rests", $"!{Play}")] },
        ],
    };

    /// <summary>Adds the three buttons, far from each other and from where fingers steer.</summary>
    public static IslandButtons AddTo(SceneObject root)
    {
        var canvas = root.Add("Island's buttons", new Canvas { Order = Order });
        var open = Make(canvas, "button-visit", LayoutRect.At(Alignment.Top, (0, -30), _largeSize));
        var buttons = new IslandButtons(
            canvas.Add(new VisitButton { _button = open, _icon = open.SceneObject.GetBelow<Figure>(Search.All)!.Part("icon") }),
            Make(canvas, "button-sail-on", LayoutRect.At(Alignment.TopRight, (-40, -40), _size)),
            Make(canvas, "button-paint-boat", LayoutRect.At(Alignment.BottomLeft, (40, 40), _size)));
        Remind(open, SoonReminded);
        Remind(buttons.Close, LaterReminded);
        // It lies where a finger may steer.
        var (switcher, steering, presses) = (new SwitchScene(), canvas.Add(new SteerThrough()), new PointerUpDownProxy());
        presses._pointerDown.Add(steering.Begin);
        buttons.Spray.SceneObject.Add(switcher);
        buttons.Spray.SceneObject.Add(presses);
        buttons.Spray.Clicked.Add(() =>
        {
            if (!steering.HasSteered)
                switcher.LoadScene(ConstantsBoat.GarageScene);
        });
        return buttons;
    }

    public static Button Make(SceneObject canvas, string drawing, LayoutRect place)
    {
        var button = new Button();
        canvas.Add(drawing, place, new FigureFrame { Figure = Content.Figure(drawing) }, button, new PopInOnEnable()).Active = false;
        return button;
    }

    private static void Remind(Button button, float seconds)
    {
        var reminder = new WaiterButtons { _islandButtonsAnimator = new Animator(_machine), _waitingTime = seconds };
        var appears = new EnableEventDispatcher();
        var touches = new TouchDetector();
        appears._enabled.Add(reminder.ButtonClicked);
        touches._touch.Add(_ => reminder.ButtonClicked());
        button.SceneObject.Add(reminder._islandButtonsAnimator);
        button.SceneObject.Add(reminder);
        button.SceneObject.Add(appears);
        button.SceneObject.Add(touches);
    }
}
