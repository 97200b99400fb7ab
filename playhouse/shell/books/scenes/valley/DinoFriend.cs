using Playhouse.Gameplay;

namespace Playhouse.Shell;

/// <summary>One of the eight who live in the valley, with its egg.</summary>
/// <param name="Name">The name of its drawing.</param>
/// <param name="X">The x of its feet, in pixels of the picture.</param>
/// <param name="Y">The y of its feet, counted down from the upper edge.</param>
/// <param name="Size">The dinosaur's scale.</param>
/// <param name="Shell">Where its empty shell lies, in pixels from its feet; y counts down.</param>
/// <param name="Rhythm">Seconds in which it looks around once. Whoever is quick has a high voice.</param>
/// <param name="Answers">Its answers to touches, in turn, each with its sound.</param>
internal sealed record DinoFriend(
    string Name, float X, float Y, float Size, (float X, float Y) Shell, float Rhythm, params (Clip Moves, string Call)[] Answers)
{
    private const float EggSize = 0.86f;
    private const float GroundSize = 0.74f;
    private const float NestSize = 0.42f;
    private const float ShellSize = 0.48f;

    /// <summary>The rhythm of a dinosaur whose egg peeps as it was recorded.</summary>
    private const float MiddleRhythm = 4.9f;

    private static readonly Clip _spreads = new("spreads", 4,
        Clip.Scale(Clip.Middle, (0, 0.7f), (4, 1.15f)), Clip.Fade(Clip.Middle, (0, 0), (1, 1), (2.5f, 1), (4, 0)))
    { Loops = true };

    private static readonly Clip[] _eggAnswers = [EggAnimations.Peeps, EggAnimations.Rocks, EggAnimations.Peeps, EggAnimations.Hops];

    /// <summary>Whether it lives in the pond.</summary>
    public bool Swims { get; init; }

    /// <summary>A part that it only has in its book.</summary>
    public string? PutAway { get; init; }

    /// <summary>The egg, its nest, the dinosaur, and what is left of the shell.</summary>
    public SceneObject[] AddTo(SceneObject island)
    {
        var place = island.Add(Name, at: ValleyScene.At(X, Y), new SortingGroup { Order = ValleyScene.OrderAt(Y) });
        place.Transform.Scale = Vector3.One * ValleyScene.SizeAt(Y);
        place.Add(MakeGround(), at: (0, 0.02f));
        SceneObject[] looks = [MakeEgg(), Swims ? MakePad() : MakeNest(), MakeDinosaur(), MakeShell()];
        // The shell first: fingers that land between it and its dinosaur mean the dinosaur.
        foreach (var look in looks.Reverse())
            place.Add(look);
        looks[2].Active = looks[3].Active = false;
        place.Add(new Hatching { _name = Name, _egg = looks[0], _nest = looks[1], _dinosaur = looks[2], _shell = looks[3] });
        return looks;
    }

    /// <summary>A shadow, or rings on the water.</summary>
    private SceneObject MakeGround(float size = 1)
    {
        var ground = new SceneObject("Ground",
            new SpriteRenderer { Sprite = Content.Art(Swims ? "valley-ripple" : "valley-shadow"), Order = -3 });
        ground.Transform.Scale = Vector3.One * (GroundSize * size);
        if (Swims)
            ground.Add(new ClipPlayer { First = _spreads });
        return ground;
    }

    private SceneObject MakeEgg()
    {
        var egg = Content.Figure($"egg-{Name}", EggSize);
        var player = egg.Add<ClipPlayer>();
        var turn = 0;
        egg.Add(new TouchReaction
        {
            _sound = Content.Sound("baby-peep"),
            _pitch = MiddleRhythm / Rhythm,
            _reaction = () => player.Play(_eggAnswers[turn++ % _eggAnswers.Length], blend: 0.05f),
            _idle = EggAnimations.Stirs,
            _idleInterval = Rhythm * 1.6f,
        });
        GiveWay(egg);
        return egg;
    }

    /// <summary>Lets it give way at once under a finger, since its answer only begins to be seen after some frames.</summary>
    private static void GiveWay(SceneObject figure) => figure.Add(new PressFeedback { _held = figure.Transform, _dip = (1.06f, 0.9f, 1) });

    private static SceneObject MakeNest()
    {
        var nest = new SceneObject("Nest");
        nest.Transform.Scale = (NestSize, NestSize, 1);
        nest.Add("Back", new SpriteRenderer { Sprite = Content.Art("nest-back"), Order = -1 });
        nest.Add("Front", new SpriteRenderer { Sprite = Content.Art("nest-front"), Order = 1 });
        return nest;
    }

    private static SceneObject MakePad() => new("Pad", new SpriteRenderer { Sprite = Content.Art("pad"), Order = -1 });

    private SceneObject MakeDinosaur()
    {
        var dinosaur = Content.Figure(Name, Size);
        var figure = dinosaur.Get<Figure>()!;
        figure.Show("lids.open");
        if (PutAway != null)
            figure.Part(PutAway).Active = false;
        dinosaur.Add(new Animator(AnimatorMachine.Reactions(
            new MachineState("rests", DinoAnimations.Rests(Rhythm)),
            [new("cheers", DinoAnimations.Cheers),
                .. Answers.Select(static answer => new MachineState(answer.Moves.Name, answer.Moves))])));
        GiveWay(dinosaur);
        return dinosaur.WithTouchReaction([.. Answers.Select(static answer => (answer.Moves.Name, answer.Call))]);
    }

    private SceneObject MakeShell()
    {
        var shell = new SceneObject("Shell");
        shell.Transform.LocalPosition = (Shell.X / Screen.PixelsPerUnit, -Shell.Y / Screen.PixelsPerUnit, 0);
        shell.Add(MakeGround(size: 0.45f), at: (0.2f, 0.02f));
        var halves = shell.Add(Content.Figure($"egg-{Name}", ShellSize));
        halves.Get<Figure>()!.Part("eyes").Active = false;
        halves.Get<Figure>()!.Part("top").Transform.Angle = -158;
        GiveWay(halves);
        halves.WithTouchReaction(idle: null, (EggAnimations.Rocks, "egg-crick"), (EggAnimations.Hops, "egg-crack"));
        return shell;
    }
}
