using Playhouse.Shell;
using Xunit.Sdk;

namespace Playhouse.Tests.Games;

/// <summary>The checks that every game gets do fail, and say why.</summary>
public sealed class FaultyGameTests : GameTests
{
    private static readonly PerRun<List<object>> _kept = new(() => []);

    [Fact]
    public void All_that_a_game_leaves_behind_is_named()
    {
        Use(root =>
        {
            var radio = root.Add("Radio").Add(new SoundSource { Clip = Content.Sound("tap"), Loops = true, PlayOnEnable = true });
            var picture = new Texture(8, 8) { Name = "Photo" };
            root.Add("Photo", new Camera(), new SpriteRenderer { Sprite = new Sprite(picture) });
            _kept.Value.AddRange(picture, (1, root.Add("Bear").Add(new BoxCollider())), Content.Load("transition"));
            Scenes.Loaded.Add(_ => radio.SceneObject.MakePermanent());
            GlobalSceneManager.Instance.Delay(() => { }, 100);
            Signals.Get<ShowProcessingSignal>().AddListener(Hear);
            WaitLong().Forget();
            Gestures.Layers = 0;
            Clock.Scale = 0.9f;
        });

        var told = Assert.Throws<FailException>(() => AssertLeavesNothing("Faulty", () => { })).Message;

        Assert.All((string[])
        [
            "sound (", "object Radio", "texture Photo", "destroyed BoxCollider", "pack transition", "timer of GlobalSceneManager",
            nameof(Hear),
            nameof(WaitLong), "gestures", "time scale",
        ], fault => Assert.Contains(fault, told));
    }

    [Fact]
    public void What_a_game_leaves_to_the_next_is_named()
    {
        Use(root =>
        {
            var radio = root.Add("Radio").Add(new SoundSource { Clip = Content.Sound("tap"), Loops = true, PlayOnEnable = true });
            _kept.Value.Add((1, root.Add("Bear").Add(new BoxCollider())));
            Scenes.Loaded.Add(_ => radio.SceneObject.MakePermanent());
            GlobalSceneManager.Instance.Delay(() => { }, 100);
            Clock.Scale = 0.9f;
        });

        var told = Assert.Throws<FailException>(() => AssertLeavesNothingToTheNext(["Faulty", "Cooking"], new Random(1))).Message;

        Assert.All((string[])["sound of tap", "living Radio", "destroyed BoxCollider", "timer of GlobalSceneManager", "time scale"],
            fault => Assert.Contains(fault, told));
        Assert.EndsWith("after Faulty, in Cooking", told);
    }

    [Theory]
    [InlineData(1, false, null)]
    [InlineData(2, false, "object Keeper")]
    [InlineData(1, true, "sound")]
    public void Survivors_must_be_silent_and_come_only_once(int most, bool hums, string? fault)
    {
        Use(_ =>
        {
            if (most-- > 0)
                Scenes.Permanent.Root.Add("Keeper", new SoundSource { Clip = Content.Sound("tap"), Loops = true, PlayOnEnable = hums });
        }, hasSurvivors: true);

        var told = Record.Exception(() => AssertLeavesNothing("Faulty", () => { }))?.Message;

        Assert.True(fault == null ? told == null : told?.Contains(fault) == true, told);
    }

    [Fact]
    public void A_game_that_takes_no_finger_at_its_third_visit_is_found()
    {
        var visits = 0;
        Use(root => root.Add("Toy", new ItemClickHandler { Enabled = ++visits < 3 }));

        var told = Assert.Throws<FailException>(() => AssertLeavesNothing("Faulty", () => { })).Message;

        Assert.Contains(nameof(ItemClickHandler), told);
    }

    [Theory]
    [InlineData(1, 0)]
    [InlineData(0, 5000)]
    public void Garbage_is_found_that_begins_only_after_a_while_beside_that_of_the_physics(int inFrames, int inSteps)
    {
        Use(root =>
        {
            root.Add("Ground", new BoxCollider { Size = (1000, 1) });
            root.Add("Ball", at: (0, 1), new CircleCollider(), new Body { Velocity = (5, 0) });
            root.Add(new LateLitter { _inFrames = inFrames, _inSteps = inSteps });
        });
        Open("Faulty");
        AssertNoSteadyGarbage(seconds: 1);

        Assert.Throws<FailException>(() => AssertNoSteadyGarbage(seconds: 2));
    }

    [Fact]
    public void No_storm_leaves_by_the_corner_button()
    {
        Use(_ => { });
        Open("Faulty");

        Running.Storm(3000);

        Assert.True(Running.IsIn("Faulty"));
    }

    private static void Hear(bool isShown) { }

    private static async Task WaitLong() => await Wait.Seconds(100);

    private void Use(Action<SceneObject> build, bool hasSurvivors = false) => Running.Games =
    [
        .. App.Games,
        new GameModule { Islands = [], Packs = [], Scenes = [new("Faulty", () => new Faulty(build))],
            LeavesPersistentObjects = hasSurvivors },
    ];

    private sealed class Faulty(Action<SceneObject> build) : SceneDefinition
    {
        protected override void Build(SceneObject root)
        {
            build(root);
            root.Add(GameFrame.Make());
        }
    }

    /// <summary>Makes this many bytes of garbage, and a few for the array around them.</summary>
    private sealed class LateLitter : Component
    {
        internal int _inFrames;
        internal int _inSteps;

        private byte[]? _litter;

        protected override void OnStep() => Drop(_inSteps);

        protected override void OnFrame() => Drop(_inFrames);

        private void Drop(int bytes)
        {
            if (bytes > 0 && Clock.Time > 2)
                _litter = new byte[bytes];
        }
    }
}
