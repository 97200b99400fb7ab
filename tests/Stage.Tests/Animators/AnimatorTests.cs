/*
 * Drives animators through a test host and checks both sides of them: the state they choose and
 * the pose they give the figure. Add puts a bear with the given machine under the host's root; a
 * test then sets parameters or calls Play, lets time pass and reads Current, the parts or the log.
 * The clips _rest and _raise are the measure for most numbers: the first moves nothing, the second
 * turns the right arm evenly from 0 to 90 in one second. The host is new for each test, while the
 * two clips are static and shared.
 */
namespace Stage.Tests;

public sealed class AnimatorTests : IDisposable
{
    /// <summary>
    /// Without tracks it holds no part, so the pose is free for code or for going back to the
    /// drawing.
    /// </summary>
    private static readonly Clip _rest = new("rest", 1) { Loops = true };
    /// <summary>
    /// With linear keys the angle can be worked out from the progress: 0.5 gives 45.
    /// </summary>
    private static readonly Clip _raise = new("raise", 1, Clip.Turn("arm-right", Key.Linear(0, 0), (1, 90)));

    private readonly TestHost _host = new();

    public void Dispose() => _host.Dispose();

    /// <summary>
    /// Covers a name alone, its opposite with "!", and the four comparisons. In each row the value
    /// passed in settles the outcome.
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
        var animator = Add(new()
        {
            Parameters = [Parameter.Float("Flying", 0.5f)],
            States = [new("Idle", _rest) { Transitions = [new("Raise", condition)] }, new("Raise", _raise)],
        });
        animator.Set("Flying", value);
        _host.Play(0.1f);

        Assert.Equal(taken ? "Raise" : "Idle", animator.Current.StateName);
    }

    [Fact]
    public void A_trigger_stays_set_until_a_transition_uses_it()
    {
        var animator = Add(new()
        {
            Parameters = [Parameter.Trigger("Tap"), Parameter.Bool("Awake")],
            States = [new("Idle", _rest) { Transitions = [new("Raise", "Tap", "Awake")] }, new("Raise", _raise) { Transitions = [new("Idle")] }],
        });
        animator.Set("Tap");
        _host.Play(0.1f);
        // Several frames have gone by without Awake, and the trigger is still waiting.
        Assert.True(animator.GetBool("Tap"));

        // Now both conditions hold. The transition is taken and clears Tap, but Awake, a bool,
        // would stay true.
        animator.Set("Awake", true);
        _host.Play(0.1f);
        Assert.Equal(("Raise", false), (animator.Current.StateName, animator.GetBool("Tap")));

        _host.Play(1);
        Assert.Equal("Idle", animator.Current.StateName);
    }

    [Fact]
    public void From_any_state_a_trigger_starts_the_same_state_again_but_a_bool_does_not()
    {
        var animator = Add(new()
        {
            Parameters = [Parameter.Trigger("Tap"), Parameter.Bool("Up")],
            States = [new("Idle", _rest), new("Tap", _raise), new("Up", _raise)],
            FromAny = [new("Tap", "Tap"), new("Up", "Up")],
        });
        // Up stays true for half a second. Progress near 0.5 shows that the state ran through and
        // was not started again by each frame.
        animator.Set("Up", true);
        _host.Play(0.5f);
        Assert.InRange(animator.Current.Progress, 0.4f, 0.5f);

        // Up is cleared together with setting Tap, as it could otherwise lead away from the Tap
        // state again.
        animator.Set("Tap");
        animator.Set("Up", false);
        _host.Play(0.5f);
        // Fires while Tap is playing at about 0.5. The small progress afterwards can only come
        // from a new start.
        animator.Set("Tap");
        _host.Play(0.1f);
        Assert.Equal("Tap", animator.Current.StateName);
        Assert.InRange(animator.Current.Progress, 0, 0.1f);
    }

    [Fact]
    public void A_name_that_the_machine_does_not_list_is_logged_once_and_does_nothing()
    {
        var animator = Add(AnimatorMachine.Reactions("Idle", "Happy"));

        Assert.False(animator.Play("Angry"));
        Assert.False(animator.Play("Angry"));
        // Unknown parameters are logged like unknown states. The two failed Play calls before it
        // share a single entry, so two texts are expected.
        animator.Set("Speed", 2);

        Assert.Equal("Idle", animator.Current.StateName);
        Assert.Equal(["Bear:Animator has no state \"Angry\"", "Bear:Animator has no parameter \"Speed\""], _host.Entries.Select(e => e.Text));
    }

    [Fact]
    public void A_state_that_nobody_has_drawn_plays_what_its_name_suggests_and_leads_back()
    {
        // The machine is given names only. The clip for Happy2 is found from its name, and the
        // state returns to Idle by itself.
        var animator = Add(AnimatorMachine.Reactions("Idle", "Happy2"));
        animator.Set("Happy2");
        _host.Play(0.2f);
        Assert.Equal(("Happy2", "cheer"), (animator.Current.StateName, animator.Current.ClipName));

        // Added to the 0.2 seconds already played, this surely passes the end of the clip.
        _host.Play(animator.Current.ClipLength);
        Assert.Equal("Idle", animator.Current.StateName);
    }

    [Fact]
    public void What_hides_stays_hidden_until_it_pops_up_from_nothing()
    {
        var animator = Add(AnimatorMachine.Reactions("Idle", "Hide", "Show"));
        // Reads the scale of the whole bear from one part; 0 means that nothing of it is to be
        // seen.
        float Size() => animator.SceneObject.Part("head").World.YAxis.Length;
        animator.Set("Hide");
        // Two seconds in, Hide is still current: unlike Show, which ends in Idle, it waits to be
        // left.
        _host.Play(2);
        Assert.Equal(("Hide", 0), (animator.Current.StateName, Size()));

        // Brings the bear back at once, so that the tiny size one frame into Show is the work of
        // Show and not a remainder of Hide.
        animator.Play("Idle", blend: 0);
        _host.Frame();
        animator.Play("Show");
        _host.Frame();
        Assert.InRange(Size(), 0, 0.1f);
        _host.Play(1);
        Assert.Equal("Idle", animator.Current.StateName);
    }

    [Fact]
    public void Playing_a_state_again_goes_on_unless_a_share_is_named()
    {
        var animator = Add(new() { States = [new("Idle", _rest), new("Raise", _raise)] });
        animator.Play("Raise");
        _host.Play(0.5f);
        // Asking for the current state changes nothing, so the progress stays at 0.5.
        animator.Play("Raise");
        Assert.Equal(0.5f, animator.Current.Progress, 0.01f);

        // The number is a share of the clip, 0 to 1, and jumps there even in the current state.
        // Replay goes to exactly 0, as no frame runs before the check.
        animator.PlayFrom("Raise", 0.25f);
        Assert.Equal(0.25f, animator.Current.Progress, 0.01f);
        animator.Replay();
        Assert.Equal(0, animator.Current.Progress);
    }

    [Fact]
    public void Only_what_the_state_moves_is_held_and_goes_back_when_it_ends()
    {
        var animator = Add(new() { States = [new("Raise", _raise), new("Idle", _rest)] });
        var (arm, head) = (animator.SceneObject.Part("arm-right"), animator.SceneObject.Part("head"));
        _host.Play(1);
        // Code writes what Raise does not move, the arm's place and the head's angle. Both must
        // still be there after more frames, next to the 90 degrees that the state holds.
        arm.LocalPosition = (5, 5);
        head.Angle = 30;
        _host.Play(0.1f);
        Assert.Equal((90, 30, 5), (arm.Angle, head.Angle, arm.LocalPosition.X), Near);

        animator.Play("Idle", blend: 0.2f);
        // Midway through the blend the arm should be around 45. Another 0.2 seconds go past its
        // end, where the drawn 0 is reached.
        _host.Play(0.1f);
        Assert.InRange(arm.Angle, 30, 60);
        _host.Play(0.2f);
        Assert.Equal(0, arm.Angle, 0.01f);

        // Idle moves nothing, so with the blend done the arm belongs to code again.
        arm.Angle = 45;
        _host.Play(0.1f);
        Assert.Equal(45, arm.Angle, 0.01f);
    }

    [Fact]
    public void Switched_off_it_leaves_the_pose_and_a_reset_brings_back_everything_at_once()
    {
        var animator = Add(new() { Parameters = [Parameter.Int("Mood", 3)], States = [new("Idle", _rest), new("Cheer", Movements.Cheer)] });
        var drawn = Figures.PoseOf(animator.SceneObject);
        animator.Play("Cheer");
        animator.Set("Mood", 1);
        _host.Play(0.35f);
        // Switched off in the middle of Cheer. The pose is read right away and again half a second
        // later, and must be the same but not the drawn one, or the test would prove nothing.
        animator.Enabled = false;
        var pose = Figures.PoseOf(animator.SceneObject);
        _host.Play(0.5f);
        Assert.Equal(pose, Figures.PoseOf(animator.SceneObject));
        Assert.NotEqual(drawn, pose);

        // Works even while the animator is switched off, and without a frame: pose, state and Mood
        // are read directly after it.
        animator.Reset();
        Assert.Equal(drawn, Figures.PoseOf(animator.SceneObject));
        Assert.Equal(("Idle", 3), (animator.Current.StateName, animator.GetInt("Mood")));
    }

    [Theory]
    [InlineData(false, "Idle")]
    [InlineData(true, "Raise")]
    public void An_inactive_figure_begins_anew_unless_it_keeps_its_state(bool keeps, string state)
    {
        var animator = Add(new()
        {
            Parameters = [Parameter.Trigger("Tap")],
            States = [new("Idle", _rest), new("Raise", _raise)],
            FromAny = [new("Raise", "Tap")],
        });
        // Has to be set before the figure becomes inactive, and the trigger while it is. Coming
        // back, an animator that keeps its state still has the trigger and goes to Raise, the
        // other begins anew in Idle.
        animator.KeepsState = keeps;
        animator.SceneObject.Active = false;
        animator.Set("Tap");
        animator.SceneObject.Active = true;
        _host.Play(0.1f);

        Assert.Equal(state, animator.Current.StateName);
    }

    [Fact]
    public void Behaviours_hear_of_their_state_and_what_they_delay_runs_in_real_time()
    {
        var heard = new List<string>();
        var animator = Add(new()
        {
            States =
            [
                new("Idle", _rest) { Behaviours = [new Teller(heard) { Word = "idle" }] },
                new("Raise", _raise) { Behaviours = [new Teller(heard) { Word = "raise" }] },
            ],
        });
        _host.Frame();
        animator.Play("Raise");
        _host.Frame();
        animator.Play("Idle");
        // With scaled time stopped, only real time can bring the delayed calls. Entering Idle,
        // Raise and Idle again has left three of them, which arrive in that order after the enters
        // and exits, even the one from the state that was left.
        Clock.Scale = 0;
        _host.Play(0.6f);

        Assert.Equal(["enter idle", "exit idle", "enter raise", "exit raise", "enter idle", "later idle", "later raise", "later idle"], heard);
    }

    [Fact]
    public void A_higher_layer_covers_what_it_moves_by_its_weight()
    {
        // Holds the arm at 20 from its single key on.
        var point = new Clip("point", 1, Clip.Turn("arm-right", (0, 20)));
        var animator = Add(new()
        {
            States = [new("Raise", _raise)],
            Above = [new("Arms", new MachineState("Point", point)) { Weight = 0 }],
        });
        var arm = animator.SceneObject.Part("arm-right");
        // Longer than Raise, so the lower layer is at its final 90. The layer above has weight 0
        // and does not show.
        _host.Play(1.1f);
        Assert.Equal(90, arm.Angle, 0.01f);

        // At half weight the arm is midway between the two layers: (90 + 20) / 2 = 55.
        animator.Layers[animator.LayerIndex("Arms")].Weight = 0.5f;
        _host.Frame();
        Assert.Equal(55, arm.Angle, 0.01f);
        Assert.Equal(-1, animator.LayerIndex("Legs"));
    }

    [Fact]
    public void A_machine_that_leads_nowhere_is_refused_with_the_name()
    {
        // Returns the message of the exception that the constructor throws for a machine with this
        // one transition. A wrong target and a wrong condition must each be named in it, so that a
        // typing error can be found.
        string Fault(Transition transition) => Assert.Throws<InvalidOperationException>(
            () => new Animator(new() { States = [new("Idle") { Transitions = [transition] }] })).Message;

        Assert.Contains("\"Hpapy\"", Fault(new("Hpapy")));
        Assert.Contains("\"Tap\"", Fault(new("Idle", "Tap")));
    }

    [Fact]
    public void A_copy_made_in_the_middle_of_a_movement_begins_as_drawn()
    {
        var animator = Add(new() { States = [new("Idle", _rest), new("Cheer", Movements.Cheer)] });
        // The pose before Cheer, which the copy has to show although it is made while the arm is
        // up.
        var drawn = Figures.PoseOf(animator.SceneObject);
        animator.Play("Cheer");
        _host.Play(0.35f);

        var copy = animator.SceneObject.Copy();
        // The name is part of the text from PoseOf, so it must match for the comparison.
        copy.Name = "Bear";
        _host.Frame();
        Assert.Equal(drawn, Figures.PoseOf(copy));
        // The original is not disturbed by being copied and still has its arm raised.
        Assert.InRange(animator.SceneObject.Part("arm-right").Angle, 60, 120);
    }

    [Fact]
    public void A_parameter_can_lead_the_pose_in_place_of_time()
    {
        // The state takes its place in the clip from Bend, not from the clock: 0.5 means 45
        // degrees, before and after three seconds.
        var animator = Add(new() { Parameters = [Parameter.Float("Bend")], States = [new("Bend", _raise) { Follows = "Bend" }] });
        animator.Set("Bend", 0.5f);
        _host.Play(3);
        Assert.Equal(45, animator.SceneObject.Part("arm-right").Angle, 0.01f);
    }

    [Fact]
    public void A_steady_frame_makes_no_garbage()
    {
        for (var i = 0; i < 20; i++)
            Add(AnimatorMachine.Reactions("Idle", "Happy"));
        // Gets the start of the states and what they set up out of the way before counting.
        _host.Play(5);

        Assert.Equal(0, Garbage.Of(() =>
        {
            // Calls the animators' own step and no whole frame, so that garbage from elsewhere is
            // not counted. The many rounds would show even a rare allocation.
            for (var i = 0; i < 300; i++)
                _host.Host.Animators.Advance();
        }));
    }

    private Animator Add(AnimatorMachine machine)
    {
        var animator = new Animator(machine);
        // The animator is already on the bear when the bear joins the root, so the host receives
        // both together.
        _host.Root.Add(Figures.Bear(animator));
        return animator;
    }

    /// <summary>
    /// Passed to Assert.Equal as the comparer for three numbers; their differences together must
    /// stay below 0.01.
    /// </summary>
    private static bool Near((float, float, float) a, (float, float, float) b) =>
        MathF.Abs(a.Item1 - b.Item1) + MathF.Abs(a.Item2 - b.Item2) + MathF.Abs(a.Item3 - b.Item3) < 0.01f;

    /// <summary>
    /// Writes into a list that the test hands to both states, which shows their calls in one common
    /// order.
    /// </summary>
    private sealed class Teller(List<string> heard) : StateBehaviour
    {
        public required string Word { get; init; }

        public override void OnEnter(Animator animator)
        {
            heard.Add("enter " + Word);
            // Asked for on entering and not called off on leaving, so it reports even after the
            // state has ended.
            Delay(animator, () => heard.Add("later " + Word), 0.3f);
        }

        public override void OnExit(Animator animator) => heard.Add("exit " + Word);
    }
}
