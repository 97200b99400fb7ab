namespace Playhouse.Gameplay;

/// <summary>Builds the <see cref="Celebration"/>: the raccoon hops in on its cloud, and then offers to play again.</summary>
public static class CelebrationFactory
{
    /// <summary>Width and height of the replay button in pixels.</summary>
    private const float ButtonSize = 160;

    /// <summary>Seconds before the replay button comes, at the least.</summary>
    private const float ButtonDelay = 1.6f;

    /// <summary>Seconds after which a celebration without a replay button is over.</summary>
    private const float PassingTime = 7;

    /// <summary>The middle of the cloud, in units from the middle of the picture.</summary>
    private static readonly Vector2 _place = (7.75f, -4.55f);

    /// <summary>Raccoon and button stand side by side on the cloud, counted from its middle.</summary>
    private static readonly Vector2 _raccoonPlace = (0.57f, 1.5f), _buttonPlace = (-1.05f, 0.08f);

    /// <summary>The place of the button when it has the cloud for itself.</summary>
    private static readonly Vector2 _middlePlace = (-0.1f, 0.55f);

    /// <summary>The x of each balloon; all keep clear of the corner button and of the cloud.</summary>
    private static readonly float[] _lanes = [-6.2f, 2.8f, -2.8f, 4.4f, -4.6f];

    private static readonly Color _moonlit = Color.Parse("#b4a8ec");

    /// <summary>The fireworks burst high up and to the side, where no game has a face.</summary>
    private static readonly (float X, float Y, float Delay)[] _fireworks = [(7.2f, 3.3f, 0.4f), (-3, 4.1f, 0.9f), (5.2f, 4.2f, 1.4f)];

    private static readonly Clip _enter = new("enter", ButtonDelay,
        Clip.Lift("Cloud", (0, -6), (0.5f, 0.6f), (0.75f, -0.15f), (1, 0)),
        Clip.Scale("Halo", (0, 0), (0.45f, 0), (0.9f, 1)),
        Clip.Call<SwitchSceneComplete>(ButtonDelay - 0.01f, end => end.SceneObject.GetAbove<Celebration>()!.OfferReplay()))
    { SkipsBlend = true };

    private static readonly Clip _stay = new("stay", 3, Clip.Lift("Cloud", (0, 0), (1.5f, 0.12f), (3, 0))) { Loops = true };

    private static readonly Clip _leave = new("leave", PassingTime - ButtonDelay,
        Clip.Lift("Cloud", (0, 0), (1.5f, 0.12f), (3, 0), (3.3f, 0.4f), (3.9f, -6)),
        Clip.Scale("Halo", (3, 1), (3.4f, 0)),
        Clip.Call<SwitchSceneComplete>(PassingTime - ButtonDelay - 0.01f, end => end.SceneObject.Active = false))
    { StaysAtEnd = true };

    private static readonly Clip _shine = new("shine", 30, Clip.Turn("Halo", Key.Linear(0, 0), Key.Linear(30, -360))) { Loops = true };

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
            new("dance") { Transitions = [new("cheer") { ExitTime = 2 }] },
            new("clap") { Transitions = [new("choose")] },
            new("wave") { Transitions = [new("choose")] },
        ],
    };

    private static readonly AnimatorMachine _sleepy = new()
    {
        States = [new("yawn") { Transitions = [new("idle")] }, new("idle") { Transitions = [new("yawn") { ExitTime = 2 }] }],
    };

    /// <summary>Out of sight until it is begun. The way home is the scene's corner button.</summary>
    /// <param name="root">Not below a canvas: the celebration has one of its own.</param>
    /// <param name="replay">Starts the game over. Without it there is no button, and the raccoon leaves by itself.</param>
    /// <param name="withRaccoon">False for a game in which it is seen already.</param>
    /// <param name="lanes">The x of each balloon that rises, in a game with a face in their usual way.</param>
    public static Celebration AddCelebration(this SceneObject root,
        Action? replay = null, CelebrationMood mood = CelebrationMood.Party, bool withRaccoon = true, float[]? lanes = null)
    {
        var canvas = new SceneObject("Celebration", new Canvas { Order = SortingOrders.Celebration });
        var end = new SwitchSceneComplete();
        var party = canvas.Add("Party", new Animator(Entrance(then: replay == null ? _leave : _stay)), end);
        party.Transform.Scale = (Screen.PixelsPerUnit, Screen.PixelsPerUnit, 1);
        var celebration = canvas.Add(new Celebration { _party = party.Add(new FinalParticlesController()) });

        if (replay != null && mood == CelebrationMood.Party)
            end.secondaryEffects = [party.Add(Balloons.Make(seconds: 11, lanes ?? _lanes))];
        var cloud = party.Add("Cloud", _place);
        if (mood == CelebrationMood.Party)
            AddRevels(party, cloud);
        else
            AddYawns(party, cloud);
        if (!withRaccoon)
        {
            cloud.Find("Raccoon")!.DestroyNow();
            cloud.Find("Halo")!.Transform.LocalPosition = _middlePlace;
        }
        if (replay != null)
            end.resetButton = AddReplayButton(cloud, withRaccoon ? _buttonPlace : _middlePlace, celebration, replay);

        // Only now, or in a scene that is awake its animator would find no parts.
        root.Add(canvas);
        return celebration;
    }

    private static AnimatorMachine Entrance(Clip then) => new()
    {
        States = [new("Enter", _enter) { Transitions = [new("Then")] }, new("Then", then)],
        Above = [new("Halo", new MachineState("Shine", _shine))],
    };

    private static void AddRevels(SceneObject party, SceneObject cloud)
    {
        AddRaccoon(cloud, _joy, halo: Content.Figure("cheer-rays", scale: 0.56f));
        party.AddSound("fanfare").PlayOnEnable = true;
        SoundClip[] bangs = [Content.Sound("firework-a"), Content.Sound("firework-b")];
        var sky = party.Add("Fireworks", new FinalFireworkSound { _explosionSounds = bangs });
        foreach (var (i, (x, y, delay)) in _fireworks.Index())
            sky.Add("Firework", at: (x, y), Bursts.Firework(Bursts.PartyColors[i * 2], delay), new SoundSource());
        party.Add("Confetti", at: (0, 5.8f), Bursts.Confetti());
    }

    private static void AddYawns(SceneObject party, SceneObject cloud)
    {
        AddRaccoon(cloud, _sleepy, halo: Content.Figure("cheer-stars", scale: 0.8f)).Put("hat", Content.Figure("cheer-nightcap"));
        party.AddSound("magic").PlayOnEnable = true;
        cloud.Find("cheer-cloud")!.GetBelow<SpriteRenderer>(Search.All)!.Color = _moonlit;
    }

    private static Figure AddRaccoon(SceneObject cloud, AnimatorMachine machine, SceneObject halo)
    {
        cloud.Add("Halo", _raccoonPlace + new Vector2(0, 0.2f), halo);
        cloud.Add(Content.Figure("cheer-cloud", scale: 0.86f));
        var raccoon = Content.Figure("raccoon", scale: 0.434f);
        raccoon.Add(new Animator(machine));
        cloud.Add("Raccoon", _raccoonPlace, raccoon).WithTouchReaction(Movements.Squash, "hop");
        return raccoon.Get<Figure>()!;
    }

    private static SceneObject AddReplayButton(SceneObject cloud, Vector2 at, Celebration celebration, Action replay)
    {
        var button = cloud.Add("Replay", LayoutRect.At(Alignment.Center, at, (ButtonSize, ButtonSize)),
            new FigureFrame { Figure = Content.Figure("button-replay") }, new PopInOnEnable(), new TapGuard());
        button.Transform.Scale = (1 / Screen.PixelsPerUnit, 1 / Screen.PixelsPerUnit, 1);
        var click = Content.Sound("button");
        button.Add(new Button()).Clicked.Add(() =>
        {
            click.PlayOnce();
            celebration.End();
            // The game may have something to say as it begins: that comes behind what is said of the replay.
            celebration.Replayed.Raise();
            replay();
        });
        return button;
    }
}
