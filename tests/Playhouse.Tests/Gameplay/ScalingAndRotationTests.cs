/*
 * Tests components that scale, zoom and rotate over time, and one that deals out angles. The
 * constructor sets up a camera of size 5 and an object with an uneven scale, which are the values
 * a reset is measured against. Each test starts a change, plays part or all of its duration, and
 * checks both the transform and the counter that the completion events raise. The counter shows
 * that a replaced, ended or destroyed change does not report completion.
 */
using Playhouse.Gameplay;

namespace Playhouse.Tests.Gameplay;

public sealed class ScalingAndRotationTests : IDisposable
{
    private readonly TestHost _host = new();
    private readonly SceneObject _thing;
    private int _completed;

    public ScalingAndRotationTests()
    {
        _host.Root.Add("Camera", new Camera { Size = 5 });
        _thing = _host.Root.Add("Thing");
        _thing.Transform.Scale = (0.5f, 0.8f, 1);
    }

    public void Dispose() => _host.Dispose();

    [Fact]
    public void A_bounce_completes_once_after_its_last_loop()
    {
        var scaler = AddBouncer(loops: 2);
        scaler.SetScale();
        // The 0.4 seconds of a loop are split over two scales, so the first, 1.2, is reached at
        // 0.2. Two loops take 0.8 in all: nothing is complete at 0.7, and one completion is
        // counted at 0.9.
        _host.Play(0.2f);
        Assert.Equal(1.2f, _thing.Transform.Scale.X, 0.01f);
        _host.Play(0.5f);
        Assert.Equal(0, _completed);
        _host.Play(0.2f);
        Assert.Equal(1, _completed);
    }

    [Fact]
    public void A_relative_bounce_adds_each_scale_to_the_one_before()
    {
        AddBouncer(loops: 1, isRelative: true).SetScale();
        _host.Play(0.5f);
        // The start of 0.5 plus both scales gives 2.7, where an absolute bounce would end at 1.
        Assert.Equal(0.5f + 1.2f + 1, _thing.Transform.Scale.X, 0.001f);
    }

    [Fact]
    public void A_bounce_that_is_ended_stays_where_it_is_and_can_be_reset()
    {
        var scaler = AddBouncer(loops: -1);
        scaler.SetScale();
        _host.Play(0.1f);
        scaler.EndScaling();
        var left = _thing.Transform.Scale;
        _host.Play(1);
        Assert.Equal((left, 0), (_thing.Transform.Scale, _completed));

        scaler.ResetToDefault();
        // X and Y return to their starting values, while Z, which the constructor set to 1, is
        // expected to be 0.
        Assert.Equal((0.5f, 0.8f, 0), _thing.Transform.Scale);
    }

    [Fact]
    public void A_scaler_that_is_gone_moves_nothing_more()
    {
        var scaler = AddBouncer(loops: 1);
        scaler.SetScale();
        _host.Play(0.1f);
        // Removing the component must also stop the change it started, or the scale would go on
        // moving and the counter would rise.
        scaler.DestroyComponentNow();
        var left = _thing.Transform.Scale;
        _host.Play(1);
        Assert.Equal((left, 0), (_thing.Transform.Scale, _completed));
    }

    [Fact]
    public void A_second_zoom_replaces_the_first()
    {
        var scaler = _thing.Add(new CameraSizeScaler { _targetSize = 3, _duration = 0.5f });
        scaler._scaleCompleted.Add(() => _completed++);
        scaler.SetScale();
        _host.Play(0.4f);
        // The first zoom would be complete at 0.5 seconds. Being replaced at 0.4, it must not
        // count, so one completion remains.
        scaler.SetScale();
        _host.Play(1);
        Assert.Equal((3, 1), (Camera.Main!.Size, _completed));

        scaler.ResetToDefault();
        Assert.Equal(5, Camera.Main.Size);
    }

    [Fact]
    public void Rotations_turn_the_short_way_and_back_to_where_they_began()
    {
        _thing.Transform.Angle = 350;
        var data = new SequenceData { _vector3values = [(0, 0, 10), (0, 0, 350)], _duration = 1 };
        var rotator = _thing.Add(new SequencedRotator { _sequenceData = data });
        rotator._rotated.Add(() => _completed++);
        rotator.BeginRotate();
        _host.Play(0.25f);
        // The short way from 350 to 10 is 20 degrees through 0, so the angle stays within 10 of
        // it. The long way would pass through 180.
        Assert.InRange(Calc.AngleBetween(0, _thing.Transform.Angle), -10, 10);
        _host.Play(1);
        Assert.Equal(1, _completed);

        rotator.BeginRotate();
        _host.Play(0.3f);
        // A reset in mid-turn restores the angle the object had before rotating and ends the
        // sequence without a completion.
        rotator.ResetToDefault();
        _host.Play(1);
        Assert.Equal(350, _thing.Transform.Angle, 0.01f);
        Assert.Equal(1, _completed);
    }

    [Fact]
    public void Angles_are_dealt_like_cards()
    {
        float[] values = [10, 20, 30, 40, 50];
        var dealer = _thing.Add(new ConfigureRotationByValues { _rotationValues = [.. values.Select(value => new Vector3(0, 0, value))] });
        // ToArray makes the deals happen here, once and in order. Without it each check below
        // would deal anew.
        var rounds = Enumerable.Range(0, 4).Select(_ => values.Select(_ => Deal()).ToArray()).ToArray();

        Assert.All(rounds, round => Assert.Equal(values, round.Order()));
        // Every round holds all five values, but not all rounds may repeat the order of the first.
        // Its comparison with itself never counts, so the other three decide.
        Assert.Contains(rounds, round => !round.SequenceEqual(rounds[0]));

        float Deal()
        {
            dealer.ConfigurePosition(_thing);
            // Rounding removes the small error an angle may pick up on its way through the
            // transform, so it can be compared with the dealt value exactly.
            return MathF.Round(_thing.Transform.Angle);
        }
    }

    /// <summary>
    /// One loop lasts 0.4 seconds, and the tests derive their times from this. Each bouncer reports
    /// its completion to the shared counter.
    /// </summary>
    private BounceScaler AddBouncer(int loops, bool isRelative = false)
    {
        var scaler = _thing.Add(new BounceScaler
        {
            _scaleData = new()
            {
                _scales = [(1.2f, 1.2f), (1, 1)],
                _duration = 0.4f,
                _loopCount = loops,
                loopType = Loop.BackAndForth,
                _isRelative = isRelative,
            },
        });
        scaler._onScaleComplete.Add(() => _completed++);
        return scaler;
    }
}
