/*
 * Builds a shell whose lid opens to show a pearl that can be dragged out. Make puts the parts
 * together, and a touch, the boat sensor and a drag of the pearl all end in KeepShellOpen of the
 * PearlController, which holds the animator. The clips move the drawing and play their sounds
 * through the SoundSet on the figure.
 */
using static Stage.Clip;

namespace Playhouse.Games.Boats;

/// <summary>A shell that opens and shows its pearl. Without it, it stays open and laughs.</summary>
internal static class PearlShell
{
    private const float Size = 0.9f;
    /// <summary>
    /// The opening swings past it to 62 before the lid settles at 56, and the laugh moves the lid
    /// between 56 and 34.
    /// </summary>
    private const float OpenAngle = 56;
    private const string Creaks = "shell-creak";
    private const string Laughs = "shell-laugh";

    /// <summary>Seconds until it sees that its pearl is gone.</summary>
    private const float Wonder = 0.5f;

    /// <summary>
    /// The trigger "open" leads from any state to Pearl_Opens, which goes back to closed by itself.
    /// The pearl is switched off at 5.7 seconds, just when the lid is down again, so these two
    /// times must change together.
    /// </summary>
    private static readonly AnimatorMachine _machine = new()
    {
        Parameters = [Parameter.Trigger("open")],
        States =
        [
            new("Pearl_IdleClosed", new Clip("closed", 5,
                Switch("pearl", (0, false)),
                Turn("lid", [(0, 0), .. ToAndFro(0.5f, 2, 0, 5, at: 3), (5, 0)]),
                Move("pupil*", (0, 0, 0), (1, 0, 0), (1.2f, 0.04f, 0.03f), (2.2f, 0.04f, 0.03f), (2.4f, -0.05f, 0), (3, 0, 0)),
                Show("lids", (1.1f, "closed"), (1.24f, null), (4.2f, "closed"), (4.34f, null))) { Loops = true, StaggersStart = true }),
            new("Pearl_Opens", new Clip("opens", 6,
                Call<SoundSet>(0, static voice => voice.Play(Creaks)),
                Switch("pearl", (0, true), (5.7f, false)),
                Turn("lid",
                    (0, 0), (0.12f, -4), (0.45f, OpenAngle + 6), (0.7f, OpenAngle), (4.8f, OpenAngle), (5.7f, 0), (6, 0)),
                Stretch(Whole, (0, 1), (0.12f, 0.9f), (0.4f, 1.06f), (0.7f, 1), (5.6f, 1), (5.75f, 0.93f), (6, 1)),
                Show("lids", (0.3f, "happy"), (5, null)))) { Transitions = [new("Pearl_IdleClosed")] },
            new("Pearl_IdleOpened", new Clip("opened", 0.9f,
                Call<SoundSet>(0, static voice => voice.Play(Laughs)),
                Turn("lid", ToAndFro(0.85f, 3, OpenAngle, OpenAngle - 22)),
                Show("lids", (0, "happy"))) { StaysAtEnd = true }),
        ],
        FromAny = [new("Pearl_Opens", "open")],
    };

    public static Template AsTemplate() => new("Pearl shell", Make);

    private static SceneObject Make()
    {
        var shell = DeepAnimal.Place("Pearl shell");
        Dune.AddSand(shell);
        var figure = Content.Figure("pearl-shell", Size);
        figure.Add(new SoundSet { Variations = [Content.Sound(Creaks), Content.Sound(Laughs)] });
        var pearl = HeldThing.Put("pearl", figure, "pearl");
        var keeper = shell.Add(new PearlController { _transformPearlInnerPart = pearl.Transform });
        // The controller is made before its animator, because the touch callback refers to it.
        keeper._animator = DeepAnimal.AddTo(shell, (0, DeepAnimal.Ground), figure, _machine, sound: null, _ => keeper.KeepShellOpen());
        pearl.Get<ObjectDrag>()!._onDrag.Add(() => keeper.Timeout(Wonder, keeper.KeepShellOpen));
        DeepAnimal.AddSensor(shell, width: 4)._onBoatEnter.Add(keeper.KeepShellOpen);
        return shell;
    }
}
