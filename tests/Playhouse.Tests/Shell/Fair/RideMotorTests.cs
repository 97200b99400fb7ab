/*
 * Checks the motors of the rides on a bare TestHost, without the fair around them. Both tests hand
 * their motor the same one-state Animator as its part: the wheel starts and stops with it, while
 * the train is followed frame by frame.
 */
using Playhouse.Shell;

namespace Playhouse.Tests.Shell.Fair;

public sealed class RideMotorTests : IDisposable
{
    private readonly TestHost _host = new();
    private readonly Animator _part = new(new AnimatorMachine { States = ["ride"] });

    public RideMotorTests() => _host.Root.Add("Part", _part);

    public void Dispose() => _host.Dispose();

    [Fact]
    public void A_wheel_rolls_on_to_its_next_halt_and_its_cabins_hang_upright()
    {
        var wheel = _host.Root.Add("Wheel");
        var cabin = wheel.Add("Cabin", at: (0, 2)).Transform;
        wheel.Add(new TurningWheel { _part = _part, _cabins = [cabin], _halts = 5, _secondsPerRound = 10 });

        // At 10 seconds a round, 2.5 seconds turn the wheel by 90 degrees. That is past the first
        // of five halts at 72, so it must roll on to the second at 144, which reads as 360 - 144 =
        // 216.
        _host.Play(2.5f);
        _part.SwitchOff();
        Assert.Equal(0, cabin.Angles.Z, 0.1);
        var left = wheel.Transform.Angle;
        _host.Play(0.1f);
        Assert.NotEqual(left, wheel.Transform.Angle);

        _host.Play(4);
        Assert.Equal(360 - 2 * 72, wheel.Transform.Angle, 0.5);
        Assert.Equal(0, cabin.Angles.Z, 0.1);
        _part.Enabled = true;
        _host.Play(1);
        Assert.NotEqual(360 - 2 * 72, wheel.Transform.Angle, 0.5);
    }

    [Fact]
    public void A_train_changes_its_track_only_at_their_ends()
    {
        var train = _host.Root.Add("Train");
        var (engine, wagon) = (train.Add("Engine").Transform, train.Add("Wagon").Transform);
        train.Add(new TwoLevelTrain
        {
            _part = _part,
            _secondsPerRound = 5,
            _cars = [(engine, 0), (wagon, 1.5f)],
            _reach = 3,
            _lowerTrack = 1,
            _upperTrack = 3,
            _upperSize = 0.5f,
        });
        _host.Frame();
        Assert.Equal(1.5f, engine.LocalPosition.X - wagon.LocalPosition.X, 0.01f);

        var changes = 0;
        for (var before = wagon.LocalPosition; Clock.Time < 6; before = wagon.LocalPosition)
        {
            _host.Frame();
            var way = wagon.LocalPosition.X - before.X;
            // No frame may move the wagon further than 0.2 sideways, so a jump from end to end
            // would fail.
            Assert.InRange(MathF.Abs(way), 0, 0.2f);
            if (wagon.LocalPosition.Y == before.Y)
                Assert.True(way * wagon.Scale.X >= 0, "It looks where it goes");
            else
                changes += MathF.Abs(before.X) > 2.8f ? 1 : 100;
        }
        Assert.Equal(2, changes);
    }
}
