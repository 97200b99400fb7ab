namespace Playhouse.Gameplay;

/// <summary>Builds the <see cref="Celebration"/>: the raccoon hops in on its cloud, and then offers to play again.</summary>
public static class Celebrations
{
    private const float CloudScale = 0.7f;

    /// <summary>In pixels.</summary>
    private const float ButtonSize = 170;

    /// <summary>Seconds before the replay button comes, at the least.</summary>
    private const float ButtonDelay = 1.6f;

    /// <summary>Seconds after which a celebration without a replay button is over.</summary>
    private const float PassingTime = 7;

    /// <summary>The middle of the cloud, in units from the middle of the picture.</summary>
    private static readonly Vector2 _place = (7.75f, -4.1f);

    /// <summary>High up and to the side, where no game has a face.</summary>
    private static readonly (float X, float Y, float Delay)[] _fireworks = [(7.6f, 3.6f, 0.4f), (-3, 4.5f, 0.9f), (4.4f, 4.4f, 1.4f)];

    private static readonly Clip _enter = new("enter", ButtonDelay,
        Clip.Lift("Cloud", (0, -6), (0.5f, 0.6f), (0.75f, -0.15f), (1, 0)),
        Clip.Scale("cheer-rays", (0, 0), (0.45f, 0), (0.9f, 1)),
        Clip.Call<SwitchSceneComplete>(ButtonDelay - 0.01f, end => end.SceneObject.GetAbove<Celebration>()!.OfferReplay()))
    { Cuts = true };

    private static readonly Clip _stay = new("stay", 3, Clip.Lift("Cloud", (0, 0), (1.5f, 0.12f), (3, 0))) { Loops = true };

    private static readonly Clip _leave = new("leave", PassingTime - ButtonDelay,
        Clip.Lift("Cloud", (0, 0), (1.5f, 0.12f), (3, 0), (3.3f, 0.4f), (3.9f, -6)),
        Clip.Scale("cheer-rays", (3, 1), (3.4f, 0)),
        Clip.Call<SwitchSceneComplete>(PassingTime - ButtonDelay - 0.01f, end => end.SceneObject.Active = false))
    { Stays = true };

    private static readonly Clip _shine = new("shine", 30, Clip.Turn("cheer-rays", Key.Linear(0, 0), Key.Linear(30, -360)))
    { Loops = true };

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

    /// <summary>Out of sight until it is begun. The way home is the scene's corner button.</summary>
    /// <param name="root">Not below a canvas: the celebration has one of its own.</param>
    /// <param name="replay">Starts the game over. Without it there is no button, and the raccoon leaves by itself.</param>
    public static Celebration AddCelebration(this SceneObject root, Action? replay = null, CelebrationMood mood = CelebrationMood.Party)
    {
        var canvas = new SceneObject("Celebration", new Canvas { Order = Orders.Celebration });
        var end = new SwitchSceneComplete();
        var party = canvas.Add("Party", new Animator(Entrance(then: replay == null ? _leave : _stay)), end);
        party.Transform.Scale = (Screen.PixelsPerUnit, Screen.PixelsPerUnit, 1);
        var celebration = canvas.Add(new Celebration { _party = party.Add(new FinalParticlesController()) });

        // Their lanes keep clear of the corner button and of the cloud.
        if (replay != null && mood == CelebrationMood.Party)
            end.secondaryEffects = [party.Add(Balloons.Make(seconds: 11, lanes: [-6.2f, 3.6f, -2.8f, 4.8f, -4.6f]))];
        var cloud = party.Add("Cloud", _place);
        if (mood == CelebrationMood.Party)
            AddRevels(party, cloud);
        else
            AddYawns(party, cloud);
        if (replay != null)
            end.resetButton = AddReplayButton(cloud, celebration, replay);

        // Only now, or in a scene that is awake its animator would find no parts.
        root.Add(canvas);
        return celebration;
    }

    private static AnimatorMachine Entrance(Clip then) => new()
    {
        States = [new("Enter", _enter) { Transitions = [new("Then")] }, new("Then", then)],
        Above = [new("Rays", new MachineState("Shine", _shine))],
    };

    private static void AddRevels(SceneObject party, SceneObject cloud)
    {
        AddRaccoon(cloud, _joy);
        party.AddSound("fanfare").PlayOnEnable = true;
        SoundClip[] bangs = [Content.Sound("firework-a"), Content.Sound("firework-b")];
        var sky = party.Add("Fireworks", new FinalFireworkSound { _explosionSounds = bangs });
        foreach (var (i, (x, y, delay)) in _fireworks.Index())
            sky.Add("Firework", at: (x, y), Bursts.Firework(Bursts.PartyColors[i * 2], delay), new SoundSource());
        party.Add("Confetti", at: (0, 5.8f), Bursts.Confetti());
    }

    private static void AddYawns(SceneObject party, SceneObject cloud)
    {
        AddRaccoon(cloud, _sleepy).Put("hat", Content.Figure("cheer-nightcap"));
        party.AddSound("magic").PlayOnEnable = true;
        cloud.Find("cheer-rays")!.Get<Figure>()!.Alpha = 0.35f;
    }

    private static Figure AddRaccoon(SceneObject cloud, AnimatorMachine life)
    {
        var picture = cloud.Add("Picture");
        picture.Transform.Scale = (CloudScale, CloudScale, 1);
        picture.Add(Content.Figure("cheer-rays", scale: 0.85f), at: (0, 2.3f));
        picture.Add(Content.Figure("cheer-cloud"));
        var raccoon = Content.Figure("raccoon", scale: 0.62f);
        raccoon.Add(new Animator(life));
        picture.Add("Raccoon", at: (0, 2.3f), raccoon).Ticklish(Movements.Squash, "hop");
        return raccoon.Get<Figure>()!;
    }

    private static SceneObject AddReplayButton(SceneObject cloud, Celebration celebration, Action replay)
    {
        var button = cloud.Add("Replay", LayoutRect.At(Alignment.Center, (0, -0.35f), (ButtonSize, ButtonSize)),
            new FigureFrame { Figure = Content.Figure("button-replay") }, new PopsIn());
        button.Transform.Scale = (1 / Screen.PixelsPerUnit, 1 / Screen.PixelsPerUnit, 1);
        var click = Content.Sound("button");
        button.Add(new Button()).Clicked.Add(() =>
        {
            click.PlayOnce();
            celebration.End();
            replay();
            celebration.Replayed.Raise();
        });
        return button;
    }
}
