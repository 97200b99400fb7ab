/*
 * Assembles the closing party under a game's root, in a loud and a quiet form. Both go through
 * Add, which builds the cloud, the raccoon, the sound and the two buttons; the loud form then adds
 * fireworks, confetti and balloons, and the quiet one a nightcap and paler rays. The entrance
 * machine lifts the cloud and calls SwitchSceneComplete at its end, and the replay button switches
 * the party off and restarts the round.
 */
using Playhouse.Gameplay;
using Playhouse.Shell;

namespace Playhouse.Games.AnimalMixing;

/// <summary>The end of every game: the raccoon hops in on its cloud, and then offers to play again or to go home.</summary>
internal static class Celebration
{
    /// <summary>
    /// The buttons sit 105 to each side of the middle and reach 95 from their own, which leaves a
    /// gap of 20 between them.
    /// </summary>
    private const float ButtonSize = 190;

    /// <summary>Seconds of pure joy, before there is anything to choose.</summary>
    private const float ButtonsDelay = 1.6f;

    private static readonly (float X, float Y, float Delay)[] _fireworks = [(-5.8f, 3.6f, 0.4f), (4.6f, 3.8f, 0.9f), (-2.2f, 4.3f, 1.4f)];

    /// <summary>
    /// The cloud rises from 9 below, overshoots by 0.6 and settles after one second. ActivateButton
    /// is called 0.01 seconds before the clip ends, so that the call still falls inside it. The
    /// rays turn in a layer above, through both states; a full linear turn lets their loop close
    /// without a jump. The clips find their objects by name, so renaming Cloud or cheer-rays would
    /// break them.
    /// </summary>
    private static readonly AnimatorMachine _entrance = new()
    {
        States =
        [
            new("Enter", new Clip("enter", ButtonsDelay,
                Clip.Lift("Cloud", (0, -9), (0.5f, 0.6f), (0.75f, -0.15f), (1, 0)),
                Clip.Scale("cheer-rays", (0, 0), (0.45f, 0), (0.9f, 1)),
                Clip.Call<SwitchSceneComplete>(ButtonsDelay - 0.01f, end => end.ActivateButton()))
            { Cuts = true }) { Transitions = [new("Stay")] },
            new("Stay", new Clip("stay", 3, Clip.Lift("Cloud", (0, 0), (1.5f, 0.12f), (3, 0))) { Loops = true }),
        ],
        Above = [new("Rays", new MachineState("Turn", new Clip("turn", 30, Clip.Turn("cheer-rays", Key.Linear(0, 0), Key.Linear(30, -360))) { Loops = true }))],
    };

    /// <summary>
    /// After a cheer, choose is a still state that exists to draw a number. Each number from 1 to
    /// maxRandom needs a transition here, or the raccoon would stand still on it. A dance leads
    /// back through cheer, while clap and wave go straight to the next draw.
    /// </summary>
    private static readonly AnimatorMachine _joy = new()
    {
        Parameters = [Parameter.Int("Random")],
        States =
        [
            new("cheer") { Transitions = [new("choose")] },
            new("choose", Movements.Still)
            {
                Behaviours = [new RandomAnim(maxRandom: 3)],
                Transitions = [new("dance", "Random == 1"), new("clap", "Random == 2"), new("wave", "Random == 3")],
            },
            new("dance") { Transitions = [new("cheer") { After = 2 }] },
            new("clap") { Transitions = [new("choose")] },
            new("wave") { Transitions = [new("choose")] },
        ],
    };

    private static readonly AnimatorMachine _sleepy = new()
    {
        States = [new("yawn") { Transitions = [new("idle")] }, new("idle") { Transitions = [new("yawn") { After = 2 }] }],
    };

    /// <summary>With fanfare, fireworks, confetti and balloons.</summary>
    /// <param name="at">The middle of the cloud, where it hides nothing of what the child has made. All of it takes 2.6 units to each side, 2.3 below and 4.3 above.</param>
    /// <param name="scale">Of the raccoon on its cloud; the buttons keep their size.</param>
    public static void AddCelebration(this SceneObject root, Vector2 at, float scale = 1)
    {
        var party = Add(root, at, Raccoon(_joy), "fanfare");
        party.Child("Cloud")!.Transform.Scale = (scale, scale, 1);
        var sky = party.Add("Fireworks", new FinalFireworkSound { _explosionSounds = [Content.Sound("firework-a"), Content.Sound("firework-b")] });
        // The colour index i * 2 gives 0, 2 and 4; a fourth firework would ask for 6, past the end
        // of the six colours. Places are relative to the party, so they don't move with the cloud.
        foreach (var (i, (x, y, delay)) in _fireworks.Index())
            sky.Add("Firework", at: (x, y), Bursts.Firework(Bursts.PartyColors[i * 2], delay), new SoundSource());
        party.Add("Confetti", at: (0, 5.8f), Bursts.Confetti());

        var balloons = party.Add(Balloons.Make(seconds: 11, lanes: [-5, 3.6f, -8.2f, -2.8f, 8.6f]));
        // Siblings are ordered from back to front, and the balloons were added last, so without
        // this they would come in front of the raccoon.
        balloons.Transform.MoveToBack();
        var end = party.Get<SwitchSceneComplete>()!;
        // Extends the list rather than replacing it, because Add has already put the home button
        // there.
        end.secondaryEffects = [.. end.secondaryEffects, balloons];
    }

    /// <summary>For one who sleeps: the raccoon comes in its nightcap, and nothing bangs.</summary>
    public static void AddQuietCelebration(this SceneObject root, Vector2 at)
    {
        var raccoon = Raccoon(_sleepy);
        // The figure hangs below the object that Raccoon returns, so it is searched for beneath
        // it.
        raccoon.GetBelow<Figure>()!.Put("hat", Content.Figure("cheer-nightcap"));
        var rays = Add(root, at, raccoon, "magic").Find("cheer-rays")!;
        rays.Get<Figure>()!.Alpha = 0.35f;
    }

    /// <summary>
    /// The root must already carry a RestartGame and a Narrator, as AnimalGame.Make gives it.
    /// Returns the party so that the caller can add its own effects.
    /// </summary>
    private static SceneObject Add(SceneObject root, Vector2 at, SceneObject raccoon, string sound)
    {
        var (restart, narrator) = (root.Get<RestartGame>()!, root.Get<Narrator>()!);
        var party = root.Add("Celebration", new SortingGroup { Order = Orders.Celebration }, new Animator(_entrance));
        party.Add(new FinalParticlesController())._begun.Add(() => narrator.Say(SpeechType.Ending));
        party.AddSound(sound).PlayOnEnable = true;

        // Added from back to front: rays, cloud, raccoon. Rays and raccoon share the height 2.3,
        // so the rays spread from behind the raccoon.
        var cloud = party.Add("Cloud", at);
        cloud.Add(Content.Figure("cheer-rays"), at: (0, 2.3f));
        cloud.Add(Content.Figure("cheer-cloud"));
        cloud.Add(raccoon, at: (0, 2.3f));

        // A sibling of the cloud, not its child, so neither the entrance's lift nor the scale
        // reaches the buttons.
        var buttons = party.Add("Buttons", at, new Canvas { IsInWorld = true });
        var again = AddButton(buttons, "Replay", "button-replay", at: (105, -125), new Button());
        var home = AddButton(buttons, "Leave", "button-home", at: (-105, -125), new HomeButton());
        party.Add(new SwitchSceneComplete { resetButton = again.SceneObject, secondaryEffects = [home.SceneObject] });
        // The button is switched off along with the party, since its own flag would otherwise stay
        // on and show it at the start of the next celebration, before ActivateButton.
        again.Clicked.Add(() =>
        {
            UIController.PlayClickSound();
            party.Active = again.SceneObject.Active = false;
            restart.RestartScene();
            narrator.Say(SpeechType.Replay);
        });
        again.SceneObject.Active = false;
        return party;
    }

    /// <summary>
    /// The animator sits on the figure and the tickling on the object around it, so each has an
    /// object of its own.
    /// </summary>
    private static SceneObject Raccoon(AnimatorMachine life)
    {
        var raccoon = Content.Figure("raccoon", scale: 0.62f);
        raccoon.Add(new Animator(life));
        return new SceneObject("Raccoon", raccoon).Ticklish(Movements.Squash, "hop");
    }

    /// <summary>
    /// Returns the button that was passed in, so the caller picks its kind and can listen to
    /// Clicked.
    /// </summary>
    private static Button AddButton(SceneObject canvas, string name, string drawing, Vector2 at, Button button) =>
        canvas.Add(name, LayoutRect.At(Alignment.Center, at, (ButtonSize, ButtonSize)),
            new FigureFrame { Figure = Content.Figure(drawing) }, new PopsIn()).Add(button);
}
