/*
 * Checks how an animator picks its state: by conditions on parameters, by triggers, by calls that
 * name a state, and by reaching the end of a clip. Each test describes a machine, puts it on a
 * bear with AddBear, changes parameters or calls Play, lets the host run and reads Current.
 * Figures.Rest loops and moves nothing, while Figures.Raise lasts one second, so for Raise at
 * normal speed the progress equals the seconds played. Teller, at the end, writes down what state
 * behaviours are told, so that the order of the calls can be compared.
 */
namespace Stage.Tests;

/// <summary>Which state an animator is in, and why.</summary>
public sealed class AnimatorStateTests : IDisposable
{
    private readonly TestHost _host = new();

    public void Dispose() => _host.Dispose();

    /// <summary>
    /// A name alone holds at 1, and with a "!" before it at 0. The other rows compare with a
    /// number, each with a value that decides the result.
    /// </summary>
    [Theory]
    [InlineData("Flying", 1, true)]
    [InlineData("!Flying", 1, false)]
    [InlineData("!Flying", 0, true)]
    [InlineData("Flying == 3", 3, true)]
    [InlineData("Flying != 3", 3, false)]
    [InlineData("Flying > 0.5", 0.6f, true)]
    [InlineData("Flying < 0.5", 0.6f, false)]
    public void A_transition_is_taken_when_its_condition_holds(string condition, float value, bool taken)
    {
        var animator = _host.AddBear(new()
        {
            Parameters = [Parameter.Float("Flying", 0.5f)],
            States = [new("Idle", Figures.Rest) { Transitions = [new("Raise", condition)] }, new("Raise", Figures.Raise)],
        });
        // Set before the first frame, because the starting 0.5 would itself satisfy "Flying != 3"
        // and lead to Raise, from which nothing leads back.
        animator.Set("Flying", value);
        _host.Play(0.1f);

        Assert.Equal(taken ? "Raise" : "Idle", animator.Current.StateName);
    }

    [Fact]
    public void A_trigger_stays_set_until_a_transition_uses_it()
    {
        // The way to Raise needs Tap and Awake together. The way back names no condition.
        var animator = _host.AddBear(new()
        {
            Parameters = [Parameter.Trigger("Tap"), Parameter.Bool("Awake")],
            States = [new("Idle", Figures.Rest) { Transitions = [new("Raise", "Tap", "Awake")] },
                new("Raise", Figures.Raise) { Transitions = [new("Idle")] }],
        });
        animator.Set("Tap");
        _host.Play(0.1f);
        // Tap alone is not enough, and the frames that passed have not cleared it.
        Assert.True(animator.GetBool("Tap"));

        animator.Set("Awake", true);
        _host.Play(0.1f);
        // Taking the transition uses up the trigger, so Tap reads false again.
        Assert.Equal(("Raise", false), (animator.Current.StateName, animator.GetBool("Tap")));

        // A transition without conditions waits for the end of the clip: Raise was still there
        // after 0.1 seconds and is left once its second is over.
        _host.Play(1);
        Assert.Equal("Idle", animator.Current.StateName);
    }

    [Fact]
    public void From_any_state_a_trigger_starts_the_same_state_again_but_a_bool_does_not()
    {
        var animator = _host.AddBear(new()
        {
            Parameters = [Parameter.Trigger("Tap"), Parameter.Bool("Up")],
            States = [new("Idle", Figures.Rest), new("Tap", Figures.Raise), new("Up", Figures.Raise)],
            FromAny = [new("Tap", "Tap"), new("Up", "Up")],
        });
        animator.Set("Up", true);
        _host.Play(0.5f);
        // Up has been true all along. Were the state started again in each frame, the progress
        // would stay close to 0.
        Assert.InRange(animator.Current.Progress, 0.4f, 0.5f);

        animator.Set("Tap");
        // Up has to go, or it would still ask for its own state from Tap.
        animator.Set("Up", false);
        _host.Play(0.5f);
        // Tap is already playing and about halfway through. Progress below 0.1 afterwards shows
        // that it began again rather than going on to 0.6.
        animator.Set("Tap");
        _host.Play(0.1f);
        Assert.Equal("Tap", animator.Current.StateName);
        Assert.InRange(animator.Current.Progress, 0, 0.1f);
    }

    [Fact]
    public void A_name_that_the_machine_does_not_list_is_logged_once_and_does_nothing()
    {
        var animator = _host.AddBear(AnimatorMachine.Reactions("Idle", "Happy"));

        Assert.False(animator.Play("Angry"));
        // The second call fails like the first but adds no entry, so the log below holds one line
        // for the state and one for the parameter.
        Assert.False(animator.Play("Angry"));
        animator.Set("Speed", 2);

        Assert.Equal("Idle", animator.Current.StateName);
        Assert.Equal(["Bear:Animator has no state \"Angry\"", "Bear:Animator has no parameter \"Speed\""],
            _host.Entries.Select(e => e.Text));
    }

    [Fact]
    public void A_state_that_nobody_has_drawn_plays_what_its_name_suggests_and_leads_back()
    {
        var animator = _host.AddBear(AnimatorMachine.Reactions("Idle", "Happy2"));
        // Reactions gives each reaction a parameter of the same name, so setting it starts the
        // state. The clip comes from the name: Happy2 suggests "cheer".
        animator.Set("Happy2");
        _host.Play(0.2f);
        Assert.Equal(("Happy2", "cheer"), (animator.Current.StateName, animator.Current.ClipName));

        // 0.2 seconds have already passed, so another full length goes beyond the end.
        _host.Play(animator.Current.ClipLength);
        Assert.Equal("Idle", animator.Current.StateName);
    }

    [Fact]
    public void Playing_a_state_again_goes_on_unless_a_share_is_named()
    {
        var animator = _host.AddBear(new() { States = [new("Idle", Figures.Rest), new("Raise", Figures.Raise)] });
        animator.Play("Raise");
        _host.Play(0.5f);
        // Raise is the current state, so this call leaves its progress at 0.5. PlayFrom and Replay
        // do move it, and it can be read at once, without a frame between.
        animator.Play("Raise");
        Assert.Equal(0.5f, animator.Current.Progress, 0.01f);

        animator.PlayFrom("Raise", 0.25f);
        Assert.Equal(0.25f, animator.Current.Progress, 0.01f);
        animator.Replay();
        Assert.Equal(0, animator.Current.Progress);
    }

    [Fact]
    public void A_parameter_sets_the_pace_of_its_own_states_alone()
    {
        var animator = _host.AddBear(new()
        {
            Parameters = [Parameter.Float("Pace", 1), Parameter.Trigger("Hit")],
            States = [new("Fly", Figures.Rest) { Speed = 2, SpeedParameter = "Pace" }, new("Hit", Figures.Raise)],
            FromAny = [new("Hit", "Hit")],
        });
        // Progress runs at Speed times Pace on a one-second clip: 0.1 s at 2 * 1 gives 0.2, then
        // 0.2 s at 2 * 0.5 gives another 0.2, together 0.4.
        _host.Play(0.1f);
        animator.Set("Pace", 0.5f);
        _host.Play(0.2f);
        Assert.Equal(0.4f, animator.Current.Progress, 1e-3f);

        // A pace of 0 holds the state where it is.
        animator.Set("Pace", 0f);
        _host.Play(0.2f);
        Assert.Equal(0.4f, animator.Current.Progress, 1e-3f);

        // Hit names no SpeedParameter, so it runs at full pace although Pace is still 0.
        animator.Set("Hit");
        _host.Play(0.5f);
        Assert.InRange(animator.Current.Progress, 0.45f, 0.5f);
    }

    [Fact]
    public void A_state_plays_another_clip_for_the_animator_that_asks_and_for_its_copies()
    {
        var machine = new AnimatorMachine { States = [new("Idle", Figures.Rest), new("Raise", Figures.Raise)] };
        // Both animators use one machine, so an override stored there would show up in the other
        // bear too.
        var (animator, other) = (_host.AddBear(machine), _host.AddBear(machine));
        string Played(Animator animator)
        {
            // PlayFrom begins the state anew. Play would only go on with a Raise that is already
            // current.
            animator.PlayFrom("Raise", 0);
            return animator.Current.ClipName;
        }
        animator.OverrideClip("Raise", Movements.Wave);
        // Copied after the override is set, so that the copy can take it along.
        var copy = animator.SceneObject.Copy().Get<Animator>()!;
        Assert.Equal(("wave", "wave", "raise"), (Played(animator), Played(copy), Played(other)));

        // Null takes the override away, and the state's own clip plays again.
        animator.OverrideClip("Raise", null);
        Assert.Equal("raise", Played(animator));
    }

    [Theory]
    [InlineData(false, "Idle")]
    [InlineData(true, "Raise")]
    public void An_inactive_figure_begins_anew_unless_it_keeps_its_state(bool keeps, string state)
    {
        var animator = _host.AddBear(new()
        {
            Parameters = [Parameter.Trigger("Tap")],
            States = [new("Idle", Figures.Rest), new("Raise", Figures.Raise)],
            FromAny = [new("Raise", "Tap")],
        });
        animator.KeepsState = keeps;
        animator.SceneObject.Active = false;
        // The trigger is set while the figure is inactive. When it becomes active again, an
        // animator that does not keep its state has lost the trigger and stays in Idle; one that
        // does still finds it and goes to Raise.
        animator.Set("Tap");
        animator.SceneObject.Active = true;
        _host.Play(0.1f);

        Assert.Equal(state, animator.Current.StateName);
    }

    [Fact]
    public void Behaviours_hear_of_their_state_and_what_they_delay_runs_in_real_time()
    {
        var heard = new List<string>();
        var animator = _host.AddBear(new()
        {
            States =
            [
                new("Idle", Figures.Rest) { Behaviours = [new Teller(heard) { Word = "idle" }] },
                new("Raise", Figures.Raise) { Behaviours = [new Teller(heard) { Word = "raise" }] },
            ],
        });
        _host.Frame();
        animator.Play("Raise");
        _host.Frame();
        animator.Play("Idle");
        // Stops scaled time with the three delays of 0.3 seconds still open. They run all the same
        // within the 0.6 seconds, in the order in which they were asked for, and that of Raise
        // runs although Raise has been left.
        Clock.Scale = 0;
        _host.Play(0.6f);

        const string expected = "enter idle, exit idle, enter raise, exit raise, enter idle, later idle, later raise, later idle";
        Assert.Equal(expected, string.Join(", ", heard));
    }

    [Fact]
    public void A_machine_that_leads_nowhere_is_refused_with_the_name()
    {
        // The constructor itself throws, before the animator is on any figure. The first call
        // names a state that is not listed, the second a listed state with an unlisted parameter
        // as its condition.
        string Fault(Transition transition) => Assert.Throws<InvalidOperationException>(
            () => new Animator(new() { States = [new("Idle") { Transitions = [transition] }] })).Message;

        Assert.Contains("\"Hpapy\"", Fault(new("Hpapy")));
        Assert.Contains("\"Tap\"", Fault(new("Idle", "Tap")));
    }

    /// <summary>
    /// The tellers of one test share a list, so calls from different states end up in one order.
    /// </summary>
    private sealed class Teller(List<string> heard) : StateBehaviour
    {
        public required string Word { get; init; }

        public override void OnEnter(Animator animator)
        {
            heard.Add("enter " + Word);
            Delay(animator, () => heard.Add("later " + Word), 0.3f);
        }

        public override void OnExit(Animator animator) => heard.Add("exit " + Word);
    }
}
