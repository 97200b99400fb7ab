/*
 * Checks how a constraint pulls an object towards its sources. The constructor places a hand at
 * (4, 2) as the source and a ball at the origin as the follower. The constraint works once a
 * frame, after animation, and keeps the object's own place apart from the constrained one it
 * writes. Most tests tell the two apart by using a weight below 1 or by setting it back to 0.
 */
namespace Stage.Tests;

public sealed class ConstraintTests : IDisposable
{
    private readonly TestHost _host = new();
    private readonly SceneObject _hand;
    private readonly SceneObject _ball;

    public ConstraintTests()
    {
        _hand = _host.Root.Add("hand", at: (4, 2));
        _ball = _host.Root.Add("ball", at: (0, 0));
    }

    public void Dispose() => _host.Dispose();

    [Theory]
    [InlineData(true, true, 1, 4, 2, 90)]
    [InlineData(true, true, 0.5f, 2, 1, 45)]
    [InlineData(true, false, 1, 4, 2, 0)]
    [InlineData(false, true, 1, 0, 0, 90)]
    [InlineData(true, true, 0, 0, 0, 0)]
    public void It_goes_its_weight_of_the_way_and_stays_there(bool moves, bool turns, float weight, float x, float y, float angle)
    {
        _hand.Transform.Angle = 90;
        _ball.Add(new Constraint(_hand.Transform) { Moves = moves, Turns = turns, Weight = weight });
        _host.Play(1);
        // After many frames at weight 0.5 the ball is still at the middle, (2, 1). Starting from
        // its last result each time, it would creep on to the hand.
        Assert.Equal(((Vector3)(x, y), angle), (_ball.Transform.Position, MathF.Round(_ball.Transform.Angle, 3)));
    }

    [Fact]
    public void Sources_count_by_their_weight_and_come_and_go()
    {
        var other = _host.Root.Add("other", at: (-4, 2));
        var constraint = _ball.Add(new Constraint(_hand.Transform));
        constraint.Sources.Add(new(other.Transform, weight: 3));
        _host.Frame();
        // The hand counts 1 and the other 3, so x is (4 * 1 - 4 * 3) / 4 = -2.
        Assert.Equal((-2, 2), _ball.Transform.Position);

        other.DestroyNow();
        _host.Frame();
        Assert.Equal((4, 2), _ball.Transform.Position);

        _hand.DestroyNow();
        _host.Frame();
        // With no source left, the ball stays where it was last put.
        Assert.Equal((4, 2), _ball.Transform.Position);

        constraint.Weight = 0;
        _host.Frame();
        // Weight 0 gives back the ball's own place, which the constraint has remembered since
        // before it first moved it.
        Assert.Equal((0, 0), _ball.Transform.Position);
    }

    [Fact]
    public void What_is_held_goes_along_as_a_child_would()
    {
        _ball.Add(new Constraint()).Hold(_hand.Transform);
        _hand.Transform.Position = (10, 0);
        _hand.Transform.Angle = 90;
        _hand.Transform.Scale = (2, 2, 1);
        _host.Frame();
        // The ball was held at (-4, -2) from the hand. Doubled that is (-8, -4), a quarter turn
        // makes it (4, -8), and the hand's new place (10, 0) is added.
        Assert.Equal((14, -8), (MathF.Round(_ball.Transform.Position.X, 3), MathF.Round(_ball.Transform.Position.Y, 3)));
        Assert.Equal(90, _ball.Transform.Angle, 0.001f);
    }

    [Fact]
    public void It_starts_from_where_others_move_the_object()
    {
        var constraint = _ball.Add(new Constraint(_hand.Transform) { Weight = 0.5f });
        _ball.Transform.MoveTo((2, 0), 0.5f).Ease(Ease.Linear);
        _host.Play(1);
        // The tween moves the ball's own place to (2, 0), and half of the way from there to (4, 2)
        // is (3, 1).
        Assert.Equal((3, 1), _ball.Transform.Position);

        // Both of its places are kept while it rests, and by copies.
        constraint.Enabled = false;
        _host.Frame();
        Assert.Equal((3, 1), _ball.Transform.Position);
        // Taking the visible (3, 1) for its own place now would carry the ball on to (3.5, 1.5) in
        // the next frame.
        constraint.Enabled = true;
        var copy = _ball.Copy();
        _host.Frame();
        Assert.Equal(((Vector3)(3, 1), (Vector3)(3, 1)), (_ball.Transform.Position, copy.Transform.Position));

        constraint.Weight = 0;
        constraint.Enabled = false;
        // No frame is played in between: the ball is back at its own place at once.
        Assert.Equal((2, 0), _ball.Transform.Position);
    }

    [Fact]
    public void It_follows_the_animated_pose_of_the_same_frame()
    {
        var lean = new Clip("lean", 1, Clip.Turn("arm-left", (0, 0), (1, 60)), Clip.Turn("arm-right", (0, 0), (1, 20)));
        var animator = _host.AddBear(new()
        {
            Parameters = [Parameter.Float("Bend")],
            States = [new("Bend", lean) { TimeParameter = "Bend" }],
        });
        var (left, right) = (animator.SceneObject.Part("arm-left"), animator.SceneObject.Part("arm-right"));
        var constraint = right.SceneObject.Add(new Constraint(left) { Moves = false, Weight = 0 });
        animator.Set("Bend", 1f);
        constraint.WeightTo(1, 0.5f).Ease(Ease.Linear);
        _host.Play(0.25f);
        // The clip alone turns the arms to 60 and 20 degrees. At half of the tween the weight is
        // 0.5, so the right arm stands midway at 40.
        Assert.Equal(40, right.Angle, 0.1f);

        _host.Play(0.3f);
        animator.Set("Bend", 0.5f);
        _host.Frame();
        // The weight has reached 1, and the left arm goes to 30 in this very frame. A constraint
        // applied before the animation would still show 60.
        Assert.Equal(30, right.Angle, 0.1f);
    }

    [Fact]
    public void Below_turned_and_mirrored_parents_it_keeps_its_depth_and_makes_no_garbage()
    {
        var head = _host.Root.Add("head", at: (1, 1, 0.1f));
        head.Transform.Angle = 33;
        head.Transform.Scale = (-1.7f, 1.7f, 1);
        var pupil = head.Add("pupil", at: (0.3f, 0.2f, 0.7f));
        // The hand gets the pupil's world depth, so following it asks for no change in depth, and
        // the local 0.7 must come through the parent's turn and mirroring exactly.
        _hand.Transform.Position = (5, 3, pupil.Transform.Position.Z);
        _hand.Transform.Angle = 20;
        pupil.Add(new Constraint(_hand.Transform));
        _host.Frame();
        Assert.Equal(0.7f, pupil.Transform.LocalPosition.Z);
        Assert.Equal(5, pupil.Transform.Position.X, 0.001f);
        Assert.Equal(20, pupil.Transform.Angles.Z, 0.001f);

        var version = pupil.Transform.Version;
        Assert.Equal(0, Garbage.Of(() =>
        {
            // Clock and constraints are driven by hand, so that nothing else in a frame is
            // measured.
            _host.Host.Clock.BeginFrame(0.01f);
            _host.Host.Constraints.Apply();
        }));
        // An unchanged version shows that a constraint with nothing new to do does not write to
        // the transform.
        Assert.Equal(version, pupil.Transform.Version);
    }
}
