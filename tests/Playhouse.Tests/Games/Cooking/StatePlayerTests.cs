/*
 * Tests how the player leads an animator through its states to the one asked for. Each test
 * describes a small AnimatorMachine, and Add wires animator, configurator, path finder and player
 * to it on one object. Play starts a way without waiting for it, and _played counts how often its
 * callback came. Host.Play moves the time on, while the tests compare states, parameters and the
 * log.
 */
using Playhouse.Games.Cooking;

namespace Playhouse.Tests.Games.Cooking;

public sealed class StatePlayerTests : IDisposable
{
    private static readonly Clip _short = new("short", 0.5f);
    /// <summary>
    /// Loops, so a state with this clip goes on until a transition leads out of it.
    /// </summary>
    private static readonly Clip _long = new("long", 2) { Loops = true };

    private readonly TestHost _host = new();
    private int _played;

    public void Dispose() => _host.Dispose();

    [Fact]
    public void It_finds_the_way_and_spends_a_clip_in_each_state()
    {
        // The way needs each kind of parameter. Speed has to rise above 2.5 to reach Stand and
        // then fall below 1 to reach Dance, so the values must be set step by step and not all at
        // the start.
        var (player, animator) = Add(new AnimatorMachine
        {
            Parameters = [Parameter.Trigger("Wake"), Parameter.Bool("Up"), Parameter.Float("Speed", 1), Parameter.Int("Mood")],
            States =
            [
                new("Home", _long) { Transitions = [new("Yawn", "Wake")] },
                new("Yawn", _short) { Transitions = [new("Stand", "Up", "Speed > 2.5")] },
                new("Stand", _short) { Transitions = [new("Dance", "!Up", "Mood == 3", "Speed < 1")] },
                new("Dance", _short),
            ],
        });
        Play(player, "Dance");
        List<string> states = [];
        // Looks into the middle of each clip, at 0.25, 0.75 and 1.25 seconds, and the callback
        // must not have come by then.
        for (var i = 0; i < 3; i++)
        {
            _host.Play(0.25f);
            states.Add(animator.Current.StateName);
            Assert.Equal(0, _played);
            _host.Play(0.25f);
        }
        _host.Play(0.1f);
        Assert.Equal(["Yawn", "Stand", "Dance"], states);
        // The conditions "Speed < 1" and "Mood == 3" of the last step leave the values 0 and 3
        // behind.
        Assert.Equal((1, 0, 3), (_played, animator.GetFloat("Speed"), animator.GetInt("Mood")));
    }

    /// <summary>
    /// A way includes the state it starts from and passes the wanted states in their order, so "C
    /// A" goes round the whole circle. D is one step away through FromAny. E cannot be reached, and
    /// then the whole way is empty, even the part up to B.
    /// </summary>
    [Theory]
    [InlineData("B", "A B")]
    [InlineData("D", "A D")]
    [InlineData("C", "A B C")]
    [InlineData("C A", "A B C A")]
    [InlineData("E", "")]
    [InlineData("B E", "")]
    public void The_shortest_way_leads_through_all_that_was_asked_for(string wanted, string way)
    {
        var (player, _) = Add(new AnimatorMachine
        {
            Parameters = [Parameter.Trigger("Fall")],
            States =
            [
                new("A", _short) { Transitions = [new("B")] },
                new("B", _short) { Transitions = [new("C")] },
                new("C", _short) { Transitions = [new("A")] },
                new("D", _short),
                new("E", _short),
            ],
            FromAny = [new("D", "Fall")],
        });
        var path = player._pathFinder.FindPath(
            player.GetStateByName("A")!, [.. wanted.Split(' ').Select(name => player.GetStateByName(name)!)], layerIndex: 0);
        Assert.Equal(way, string.Join(' ', path.Select(state => state.Name)));
    }

    /// <summary>
    /// Asking for the state the animator is already in is no error, but it does not call back
    /// either. An unknown name and a missing way each have a message of their own.
    /// </summary>
    [Theory]
    [InlineData("Home", null)]
    [InlineData("Moon", "Failed to find state for 'Moon'")]
    [InlineData("Home Lost", "Failed to find path to state 'Home,Lost'")]
    public void What_cannot_begin_is_logged_and_nothing_is_called(string wanted, string? error)
    {
        var (player, animator) = Add(new AnimatorMachine
        {
            Parameters = [Parameter.Trigger("Again")],
            States = [new("Home", _long) { Transitions = [new("Home", "Again")] }, new("Lost", _short)],
        });
        Play(player, wanted.Split(' '));
        _host.Play(3);
        Assert.Equal(error == null ? [] : [error], _host.Errors);
        Assert.Equal((0, "Home"), (_played, animator.Current.StateName));
    }

    [Fact]
    public void A_way_that_needs_the_end_of_the_clip_waits_for_the_rest_of_this_round()
    {
        var (player, animator) = Add(Steps);
        _host.Play(2.5f);
        // The clip lasts 2 seconds and loops, so after 2.5 seconds it is 0.5 into its second round
        // and has 1.5 left.
        Assert.Equal(1.5f, player.GetCurrentStateTimeLeft(), 0.01f);

        Play(player, "Out");
        _host.Play(1.4f);
        // The trigger must not be set before the round ends. At 1.4 of the 1.5 seconds it is still
        // off, and 0.2 later the state has changed.
        Assert.False(animator.GetBool("Go"));
        _host.Play(0.2f);
        Assert.Equal("Out", animator.Current.StateName);
    }

    [Fact]
    public void A_new_way_or_a_cancellation_ends_the_one_before_and_each_is_told_once()
    {
        var (player, animator) = Add(Steps);
        Play(player, "Out");
        _host.Play(1);
        // The first way still waits for the end of the Home clip. The new one ends it, and its
        // callback comes although Out was never reached.
        Play(player, "Out");
        _host.Play(0.1f);
        Assert.Equal(1, _played);

        player.CancelPlay();
        _host.Play(3);
        Assert.Equal((2, "Home"), (_played, animator.Current.StateName));

        Play(player, "Out");
        // Destroying the object also ends a way. The callback still comes, and nothing may be
        // written to the log.
        player.SceneObject.Destroy();
        _host.Play(0.1f);
        Assert.Equal(3, _played);
        Assert.Empty(_host.Entries);
    }

    [Fact]
    public void Random_clips_take_turns()
    {
        Clip[] clips = [new("a", 0.5f), new("b", 0.5f), new("c", 0.5f)];
        var (player, animator) = Add(new AnimatorMachine
        {
            Parameters = [Parameter.Trigger("Go"), Parameter.Trigger("Back")],
            States = [new("Home", _long) { Transitions = [new("Out", "Go")] }, new("Out", _short) { Transitions = [new("Home", "Back")] }],
        }, new RandomClipData("Out", clips));
        List<string> seen = [];
        for (var i = 0; i < 3; i++)
        {
            Play(player, "Out");
            _host.Play(0.2f);
            seen.Add(animator.Current.ClipName);
            Play(player, "Home");
            _host.Play(0.2f);
        }
        // Sorted before comparing: the order of the clips is free, but within three rounds each
        // must have been played once.
        Assert.Equal(["a", "b", "c"], seen.Order());
    }

    /// <summary>
    /// Makes a new machine at each read. Out opens only at the end of the Home clip, through
    /// ExitTime = 1, and only with the trigger Go.
    /// </summary>
    private static AnimatorMachine Steps => new()
    {
        Parameters = [Parameter.Trigger("Go")],
        States = [new("Home", _long) { Transitions = [new("Out", "Go") { ExitTime = 1 }] }, new("Out", _short)],
    };

    /// <summary>
    /// The task is not awaited. Tests learn of the end of a way only through _played.
    /// </summary>
    private void Play(SequentialAnimatorStatePlayer player, params string[] states) => player.Play([.. states], () => _played++).Forget();

    private (SequentialAnimatorStatePlayer Player, Animator Animator) Add(AnimatorMachine machine, params RandomClipData[] randomClips)
    {
        // The data for the path finder and the player comes from the same machine that the
        // animator runs, so names and transitions agree.
        var data = AnimatorData.Of(machine, randomClips);
        var animator = new Animator(machine);
        var configurator = new AnimatorParametersConfigurator { _animator = animator };
        var finder = new StatesPathFinder { _data = data };
        var player = new SequentialAnimatorStatePlayer
        {
            _data = data,
            _animator = animator,
            _configurator = configurator,
            _pathFinder = finder,
        };
        _host.Root.Add("Mouse", animator, configurator, finder, player);
        return (player, animator);
    }
}
