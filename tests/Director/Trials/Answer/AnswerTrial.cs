using Director.Trials.Answer;
using Playhouse.Gameplay;
using Playhouse.Shell;
using Stage;

namespace Director.Trials;

/// <summary>
/// A game of choices: the raccoon asks for a color, and the balloon that has it comes to the wagon. All five of them lift that off
/// the ground.
/// </summary>
internal sealed class AnswerTrial : Trial
{
    /// <summary>The marks are for children who tell colors badly.</summary>
    private static readonly (string Name, string Tint, string Mark)[] _colors =
    [
        ("red", "#ee4f4a", "heart"),
        ("yellow", "#ffd034", "moon"),
        ("blue", "#3f8fe8", "fish"),
        ("green", "#62c04a", "flower"),
        ("orange", "#ff9130", "dot"),
    ];

    /// <summary>Room beside a balloon, with which it takes up its lane and leaves the next one free.</summary>
    private const float LaneMargin = 0.8f;

    /// <summary>Counted from where their strings are tied.</summary>
    private static readonly Vector2[] _bunch = [(0, 1.8f), (-1.1f, 1.55f), (1.15f, 1.6f), (-0.62f, 2.95f), (0.62f, 3)];

    /// <summary>In three lanes: a string that hung down to another balloon would seem tied to it, and the hand comes from below.</summary>
    private static readonly Vector3[] _sky =
    [
        (2.1f, 0.2f), (2, 1.4f), (2.2f, 2.5f),
        (4.8f, 0.1f), (4.9f, 1.3f), (4.7f, 2.4f),
        (7.5f, 0.2f), (7.4f, 1.5f), (7.5f, 2.5f),
    ];

    /// <summary>Between the raccoon's sign and the cloud.</summary>
    private static readonly float[] _celebrationLanes = [3.1f, 1.6f, 4.7f, 2.3f, 3.9f];

    protected internal override IReadOnlyList<string> ArtFolders => ["trials/balloons", "shared/particles"];

    protected internal override void Build(SceneObject root)
    {
        root.Add("Camera", new Camera());
        var fair = root.AddBackdrop("balloon-fair");
        fair.SceneObject.Add(new FerrisWheel());
        fair.Part("sun").WithTouchReaction(Movements.Squash, "sparkle");
        foreach (var tent in (string[])["tent-red", "tent-blue", "tent-sand"])
            fair.Part(tent).WithTouchReaction(Movements.Squash, "pop-small");
        root.AddMusic("Music", "band-waltz").PlayOnEnable = true;
        var narrator = root.AddNarrator("AnswerTrial");

        var sign = root.Add(Figure("color-sign")).Add(new ColorSign());
        root.Add("Shadow", at: (-3.4f, -4.62f), new SpriteRenderer { Sprite = Art("meadow/shadow") });
        var raccoon = root.Add(Figure("raccoon", 0.85f), at: (-3.5f, -1.75f));
        var wagon = root.Add(Figure("balloon-wagon"), at: (-7.7f, -4.6f)).Add(new Wagon { _places = _bunch });
        var sky = root.Add("Sky").Add(new OpenSky { _places = _sky });
        var caller = raccoon.Add(new Caller { _sign = sign, _sky = sky, _narrator = narrator, _hand = root.AddHand(angle: -28) });
        raccoon.Add(new TransformProvider { _target = root.Add("Above paw", at: (-5.7f, 0.2f)).Transform });

        var balloons = MakeTemplates(balloon => MakeAnswer(balloon, caller, wagon, sky));
        var tasks = root.AddTaskQueue("Tasks", answers: sky.SceneObject, MakeTasks(balloons));
        sky.Get<TaskVisualIdentifierProvider>()!._objectSpawned.Add(sky.Receive);
        tasks.OnEachTask(caller.Ask);
        tasks._onActionVisualizationStart.Add(caller.Praise);
        tasks._actionFail.Add(caller.Decline);
        tasks._taskQueueCompleted.Add(caller.Dance);
        tasks._taskQueueCompleted.Add(wagon.LiftOff);
        AddSounds(root, tasks);

        var celebration = root.AddCelebration(replay: StartOver, withRaccoon: false, lanes: _celebrationLanes);
        tasks._taskQueueCompleted.Add(celebration.Begin);
        narrator.SpeakFor(celebration);

        void StartOver()
        {
            wagon.Land();
            tasks._taskHandler._taskDataCollection = MakeTasks(balloons);
            tasks._taskHandler.Initialize();
        }
    }

    private static VisualIdentifierData[] MakeTemplates(Func<Balloon, SceneObject> makeAnswer)
    {
        var colors = new ObjectIdentifierData { _typeObjectClass = "Colors", _objectTypes = [.. _colors.Select(color => color.Name)] };
        return [.. _colors.Select(color => new VisualIdentifierData(
            colors.Identify(color.Name),
            new Template(color.Name, () => makeAnswer(Balloon.Make(color.Name, Color.Parse(color.Tint), Art($"mark-{color.Mark}"))))))];
    }

    /// <summary>Asks for each color once, among any two others.</summary>
    private static TaskDataCollectionShuffled MakeTasks(VisualIdentifierData[] balloons)
    {
        return new([.. balloons.Select(AskFor)]);

        ChoiceTask AskFor(VisualIdentifierData balloon)
        {
            var others = balloons.Where(other => other != balloon).ToArray();
            Chance.Shuffle(others);
            return new(balloon.Identifier, [balloon, .. others.Take(2)]);
        }
    }

    private static SceneObject MakeAnswer(Balloon balloon, Caller caller, Wagon wagon, OpenSky sky)
    {
        var answer = new TaskActionInvoker();
        balloon.SceneObject.OnTap(_ => answer.DoAction());

        // In an arc, over the sign and the raccoon's face.
        var toPaw = new JumperAsync
        {
            _targetTransform = balloon.Transform,
            _jumpData = new() { _power = 2.3f, _duration = 0.9f, _easeType = Ease.InOutSine },
        };
        var joy = new WaiterAsync { _durationData = new() { _duration = 0.7f } };
        var toWagon = new MoverToCharacter { _objectToMove = balloon.Transform, _duration = 0.6f };
        var sway = new WaiterAsync { _durationData = new() { _duration = 1 } };
        joy._visualizeBegin.Add(() => caller.Take(balloon));
        toWagon._moveBegan.Add(() => wagon.Tie(balloon));
        sway._visualizeBegin.Add(balloon.Sway);

        var made = new SceneObject("Answer", balloon.SceneObject, answer,
            new SpritesShapeBounds { _spriteRenderer = balloon._paint, _margin = LaneMargin });
        made.AddReactions(right: [toPaw, joy, toWagon], wrong: [sway])._correctAction.Add(() =>
        {
            toPaw.SetPosition(caller.Get<TransformProvider>()!.Get().Position);
            toWagon.CacheTarget(wagon.SceneObject);
            // The answer goes with its task, the balloon stays.
            balloon.SceneObject.SetParent(wagon.Get().SceneObject);
            sky.Clear();
        });
        return made;
    }

    private static void AddSounds(SceneObject root, SingleTaskVisualizationHandler tasks)
    {
        root.AddAudioKit(("answer", [("right", "bell"), ("wrong", "not-yet")]));
        var player = root.Add(new SoundPlayer { _track = "Effects" });
        var (right, wrong) = (root.AddSoundItem("answer", "right"), root.AddSoundItem("answer", "wrong"));
        tasks._onActionVisualizationStart.Add(() => player.PlayOneShot(right));
        tasks._actionFail.Add(() => player.PlayOneShot(wrong));
    }
}
