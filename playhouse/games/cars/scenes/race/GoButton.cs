/*
 * Builds a button whose picture pulses in a loop until the animator's Fading flag is set, then
 * swells to one and a half times its size while it fades out, and destroys itself after 0.4
 * seconds.
 */
namespace Playhouse.Games.Cars;

/// <summary>A green button where a finger drives the car best. It fades once the car is on its way.</summary>
internal static class GoButton
{
    private static readonly AnimatorMachine _machine = new()
    {
        Parameters = [Parameter.Bool("Fading")],
        States =
        [
            new("Waits", new Clip("waits", 1.2f, Clip.Scale("Picture", (0, 1), (0.3f, 1.12f), (0.6f, 1), (1.2f, 1))) { Loops = true })
                { Transitions = [new("Fades", "Fading")] },
            new("Fades", new Clip("fades", 0.4f,
                Clip.Scale("Picture", (0, 1), (0.4f, 1.5f)),
                Clip.Fade("Picture", (0, 1), (0.4f, 0)),
                Clip.Call<StartButton>(0.4f, static button => button.Destroy()))),
        ],
    };

    public static SceneObject Make()
    {
        var button = new SceneObject("Go", new Canvas(), new Animator(_machine), new StartButton());
        // The rect counts from the screen's center, so half the screen is taken off: a place of
        // exactly half the screen becomes (0, 0).
        button.Add("Picture", LayoutRect.At(Alignment.Center, RaceHint.Place - (Screen.Width / 2f, Screen.Height / 2f), (210, 210)),
            new FigureFrame { Figure = Content.Figure("button-play") }, new Button());
        return button;
    }
}
