using Playhouse.Gameplay;

namespace Playhouse.Games.Boats;

/// <summary>
/// A helm with an arrow, where a finger steers the boat best. A tap on it sends the boat ahead, and it fades once it is under way.
/// </summary>
internal static class SailButton
{
    /// <summary>The helm's middle, in pixels of the picture.</summary>
    public static Vector2 Place => (1640, 420);

    private const string Picture = "Helm";

    private static readonly Vector2 _size = (250, 250);

    private static readonly AnimatorMachine _machine = new()
    {
        Parameters = [Parameter.Bool("ShouldReveal"), Parameter.Bool("ShouldFade")],
        States =
        [
            new("Hidden", new Clip("hidden", 1, Clip.Scale(Picture, (0, 0))))
            { Transitions = [new("Comes", "ShouldReveal") { Blend = 0 }] },
            new("Comes", new Clip("comes", 0.4f, Clip.Scale(Picture, (0, 0), (0.25f, 1.12f), (0.4f, 1))))
            { Transitions = [new("Invites")] },
            new("Invites", new Clip("invites", 2.4f,
                Clip.Turn("wheel", (0, 0), (0.7f, -32), (1.3f, -32), (2, 0), (2.4f, 0)),
                Clip.Move("arrow", (0, 0, 0), (0.35f, 0.14f, 0), (0.7f, 0, 0), (1.05f, 0.14f, 0), (1.4f, 0, 0), (2.4f, 0, 0)))
            { Loops = true })
            { Transitions = [new("Fades", "ShouldFade")] },
            new("Fades", new Clip("fades", 0.4f,
                Clip.Scale(Picture, (0, 1), (0.4f, 1.4f)),
                Clip.Fade(Picture, (0, 1), (0.4f, 0)),
                Clip.Call<StartButtonBoats>(0.4f, static button => button.ChangeStartButtonState(false)))),
        ],
    };

    /// <param name="hand">The button waits while it shows something else.</param>
    public static SceneObject Make(HintHand hand)
    {
        var button = new SceneObject("Sail", new Canvas { Order = IslandButtons.Order }, new Animator(_machine));
        var (start, presses) = (new StartButtonBoats { _hand = hand }, new PointerUpDownProxy());
        presses._pointerDown.Add(_ => start.NotePress());
        start.startButton = button.Add(Picture, LayoutRect.At(Alignment.BottomLeft, Place - _size / 2, _size),
            new FigureFrame { Figure = Content.Figure("sail-button") },
            new Button { Clicked = new SceneEvent(start.SetOff) }, presses);
        button.Add(start);
        return button;
    }
}
