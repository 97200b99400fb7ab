/*
 * Puts animators on small bears in a test host and checks what they do to the transforms of the
 * parts. A test builds a machine, hands it to AddBear, names states or sets parameters, lets time
 * pass with Play or Frame on the host, and then reads angles, positions or the whole pose as text
 * from Figures.PoseOf. Where no state is asked for, the first one listed is playing. xUnit makes a
 * new instance of the class for each test, so the host in _host is never shared between them.
 */
namespace Stage.Tests;

/// <summary>What an animator does to its figure.</summary>
public sealed class AnimatorPoseTests : IDisposable
{
    private readonly TestHost _host = new();

    public void Dispose() => _host.Dispose();

    [Fact]
    public void What_hides_stays_hidden_until_it_pops_up_from_nothing()
    {
        var animator = _host.AddBear(AnimatorMachine.Reactions("Idle", "Hide", "Show"));
        // The length of the head's upward axis in world space takes in the scale of the whole
        // figure, so it is 0 once the bear has shrunk to nothing.
        float Size() => animator.SceneObject.Part("head").World.YAxis.Length;
        animator.Set("Hide");
        _host.Play(2);
        Assert.Equal(("Hide", 0), (animator.Current.StateName, Size()));

        // Without a blend the bear is back at full size after one frame. Show must then begin near
        // 0 by itself, not because the bear was still hidden.
        animator.Play("Idle", blend: 0);
        _host.Frame();
        animator.Play("Show");
        _host.Frame();
        Assert.InRange(Size(), 0, 0.1f);
        _host.Play(1);
        Assert.Equal("Idle", animator.Current.StateName);
    }

    [Fact]
    public void Only_what_the_state_moves_is_held_and_goes_back_when_it_ends()
    {
        // Raise is listed first and so plays from the start. One second takes the arm from 0 to
        // 90.
        var animator = _host.AddBear(new() { States = [new("Raise", Figures.Raise), new("Idle", Figures.Rest)] });
        var (arm, head) = (animator.SceneObject.Part("arm-right"), animator.SceneObject.Part("head"));
        _host.Play(1);
        // Raise has a track for the arm's angle alone, so the arm's position and the head's angle,
        // both written by code, must survive the next frames.
        arm.LocalPosition = (5, 5);
        head.Angle = 30;
        _host.Play(0.1f);
        Assert.Equal((90, 30, 5), (arm.Angle, head.Angle, arm.LocalPosition.X), Near);

        // Half of the 0.2 second blend leaves the arm near 45 on its way from 90 to 0. The range
        // leaves room for the steps of the frames.
        animator.Play("Idle", blend: 0.2f);
        _host.Play(0.1f);
        Assert.InRange(arm.Angle, 30, 60);
        _host.Play(0.2f);
        Assert.Equal(0, arm.Angle, 0.01f);

        // Rest has no tracks, so once the blend is over nothing writes the arm and the angle set
        // here stays.
        arm.Angle = 45;
        _host.Play(0.1f);
        Assert.Equal(45, arm.Angle, 0.01f);
    }

    [Fact]
    public void Only_clips_for_figures_carry_the_head_along_with_the_body()
    {
        // Body and head are siblings in the bear, so lifting the body does not move the head
        // through the hierarchy. With ForFigures the head goes along, from its resting 2 to 3. In
        // the second clip it follows its own key alone, 2 + 0.5 = 2.5, without the body's 1.
        var lift = Clip.Lift("body", (0, 1));
        var animator = _host.AddBear(new()
        {
            States =
            [
                new("Rise", new Clip("rise", 1, lift) { ForFigures = true }),
                new("Part", new Clip("part", 1, lift, Clip.Lift("head", (0, 0.5f)))),
            ],
        });
        var head = animator.SceneObject.Part("head");
        _host.Frame();
        Assert.Equal(3, head.LocalPosition.Y, 0.01f);

        animator.Play("Part");
        _host.Play(1);
        Assert.Equal(2.5f, head.LocalPosition.Y, 0.01f);
    }

    [Fact]
    public void Switched_off_it_leaves_the_pose_and_a_reset_brings_back_everything_at_once()
    {
        var animator = _host.AddBear(new()
        {
            Parameters = [Parameter.Int("Mood", 3)],
            States = [new("Idle", Figures.Rest), new("Cheer", Movements.Cheer)],
        });
        // Taken before anything plays, as the pose that Reset has to bring back.
        var drawn = Figures.PoseOf(animator.SceneObject);
        animator.Play("Cheer");
        animator.Set("Mood", 1);
        _host.Play(0.35f);
        animator.Enabled = false;
        var pose = Figures.PoseOf(animator.SceneObject);
        _host.Play(0.5f);
        Assert.Equal(pose, Figures.PoseOf(animator.SceneObject));
        Assert.NotEqual(drawn, pose);

        // The weight is moved off its default to show that Reset leaves it alone, while the state
        // and Mood return to Idle and 3.
        animator.Current.Weight = 0.5f;
        animator.Reset();
        // No frame runs between Reset and this check, so the pose has to be restored within the
        // call.
        Assert.Equal(drawn, Figures.PoseOf(animator.SceneObject));
        Assert.Equal(("Idle", 3, 0.5f), (animator.Current.StateName, animator.GetInt("Mood"), animator.Current.Weight));
    }

    [Fact]
    public void A_higher_layer_covers_what_it_moves_by_its_weight()
    {
        var point = new Clip("point", 1, Clip.Turn("arm-right", (0, 20)));
        var animator = _host.AddBear(new()
        {
            States = [new("Raise", Figures.Raise)],
            Above = [new("Arms", new MachineState("Point", point)) { Weight = 0 }],
        });
        var arm = animator.SceneObject.Part("arm-right");
        // Past the one second of Raise the arm rests at 90, and a layer of weight 0 takes nothing
        // away from that.
        _host.Play(1.1f);
        Assert.Equal(90, arm.Angle, 0.01f);

        // Half of the way from 90 below to 20 above: 90 + (20 - 90) * 0.5 = 55.
        animator.Layers[animator.LayerIndex("Arms")].Weight = 0.5f;
        _host.Frame();
        Assert.Equal(55, arm.Angle, 0.01f);
        Assert.Equal(-1, animator.LayerIndex("Legs"));
    }

    /// <summary>Each layer leads from its own pose to its own next one, whatever the others add.</summary>
    [Fact]
    public void Nothing_jerks_when_states_change_on_layers_that_are_half_seen()
    {
        var still = new Clip("still", 1, Clip.Turn("arm-right", (0, 80)));
        var animator = _host.AddBear(new()
        {
            States = [new("Down", new Clip("down", 1, Clip.Turn("arm-right", (0, -80)))), new("Free", Figures.Rest)],
            Above = [new("Arms", new MachineState("Up", still), new MachineState("Off", Figures.Rest)) { Weight = 0.5f }],
        });
        var arm = animator.SceneObject.Part("arm-right");
        _host.Frame();
        // Down gives -80 and Up, at half weight, covers it halfway towards 80, so the arm starts
        // at 0.
        var last = 0f;
        string[] states = ["Free", "Off", "Down", "Up", "Free", "Down", "Off", "Up"];
        foreach (var state in states)
        {
            // The name alone picks the layer: Free and Down belong to the lowest one, Off and Up
            // to Arms.
            Assert.True(animator.Play(state, blend: 0.5f));
            // Shorter than the blend, so that each begins in the middle of another.
            for (var i = 0; i < 20; i++)
            {
                _host.Frame();
                // Measured as a turn from 0, so that an angle stored a full turn away does not
                // count as a jump.
                var angle = Calc.AngleBetween(0, arm.Angle);
                Assert.InRange(angle - last, -5, 5);
                last = angle;
            }
        }
    }

    [Fact]
    public void A_copy_made_in_the_middle_of_a_movement_begins_as_drawn()
    {
        var animator = _host.AddBear(new() { States = [new("Idle", Figures.Rest), new("Cheer", Movements.Cheer)] });
        var drawn = Figures.PoseOf(animator.SceneObject);
        animator.Play("Cheer");
        _host.Play(0.35f);

        var copy = animator.SceneObject.Copy();
        // PoseOf writes the name of the figure too, so the copy needs the same name for the texts
        // to match.
        copy.Name = "Bear";
        _host.Frame();
        Assert.Equal(drawn, Figures.PoseOf(copy));
        // The first bear goes on cheering with its arm up, untouched by the copy.
        Assert.InRange(animator.SceneObject.Part("arm-right").Angle, 60, 120);
    }

    [Fact]
    public void A_parameter_can_lead_the_pose_in_place_of_time()
    {
        var animator = _host.AddBear(new()
        {
            Parameters = [Parameter.Float("Bend")],
            States = [new("Bend", Figures.Raise) { TimeParameter = "Bend" }],
        });
        // Half of Raise is 45 degrees. The three seconds that follow must not move it on.
        animator.Set("Bend", 0.5f);
        _host.Play(3);
        Assert.Equal(45, animator.SceneObject.Part("arm-right").Angle, 0.01f);
    }

    [Fact]
    public void A_steady_frame_makes_no_garbage()
    {
        for (var i = 0; i < 20; i++)
            _host.AddBear(AnimatorMachine.Reactions("Idle", "Happy"));
        // Lets whatever is allocated at the beginning happen before the count.
        _host.Play(5);

        Assert.Equal(0, Garbage.Of(() =>
        {
            // Advances the animators directly, so the rest of a host frame stays out of the count.
            for (var i = 0; i < 300; i++)
                _host.Host.Animators.Advance();
        }));
    }

    /// <summary>
    /// Compares three numbers at once for Assert.Equal. The differences are added up, so the three
    /// share one tolerance of 0.01.
    /// </summary>
    private static bool Near((float, float, float) a, (float, float, float) b) =>
        MathF.Abs(a.Item1 - b.Item1) + MathF.Abs(a.Item2 - b.Item2) + MathF.Abs(a.Item3 - b.Item3) < 0.01f;
}
