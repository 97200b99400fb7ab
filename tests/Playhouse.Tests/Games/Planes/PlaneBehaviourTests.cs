using Playhouse.Games.Planes;
using Playhouse.Games.Vehicles;

namespace Playhouse.Tests.Games.Planes;

/// <summary>How a plane flies, without a finger, a world or a drawing.</summary>
public sealed class PlaneBehaviourTests : IDisposable
{
    private readonly TestHost _host = new();
    private readonly PlaneBehaviour _plane = new();
    private readonly List<AirVehicleFlyingState> _told = [];

    public PlaneBehaviourTests()
    {
        _host.Root.Add("Plane", at: (0, 50), _plane, new Animator(new AnimatorMachine
        {
            Parameters =
            [
                .. ((string[])["MoveLeft", "MoveRight", "FlipLeft", "FlipRight"]).Select(Parameter.Trigger),
                Parameter.Bool("FlightStatus"),
            ],
            States = ["Right"],
        }));
        _plane.Direction = Vector2.Right;
        Signals.Get<AirVehicleFlyingStateSignal>().AddListener(_told.Add);
    }

    public void Dispose() => _host.Dispose();

    [Theory]
    [InlineData(PlaneMode.Autopilot, 4)]
    [InlineData(PlaneMode.Manual, 12)]
    [InlineData(PlaneMode.Turbo, 24)]
    public void Each_mode_has_a_speed_of_its_own(PlaneMode mode, float speed)
    {
        _plane.SetMode(mode);
        _host.Play(5);
        Assert.Equal(speed, _plane.Velocity, 0.1f);
    }

    [Theory]
    [InlineData(60, 1, "Left")]
    [InlineData(100, 5, "Right")]
    [InlineData(160, 1, "Right")]
    [InlineData(160, 1.6f, "Left")]
    [InlineData(200, 3, "Left")]
    public void It_rolls_over_once_it_has_flown_upside_down_for_a_while(float angle, float seconds, string side)
    {
        _plane.SetOrientation(angle == 60 ? -1 : 1);
        _plane.SetMode(PlaneMode.Manual);
        _plane.Direction = PlaneBehaviour.DirectionOf(angle);
        _host.Play(seconds);
        Assert.Equal(side, _plane.Orientation.ToString());
    }

    [Theory]
    [InlineData(90)]
    [InlineData(100)]
    [InlineData(-80)]
    [InlineData(-90)]
    public void It_levels_out_at_the_ends_of_the_sky(float angle)
    {
        _plane.SetMode(PlaneMode.Turbo);
        _plane.DirectionTarget = PlaneBehaviour.DirectionOf(angle);
        _host.Play(10);
        Assert.Equal(angle > 0 ? _plane.MaxY : _plane.MinY, _plane.Transform.Position.Y, 0.1f);
        Assert.Equal(0, _plane.Direction.Y, 0.2f);
    }

    [Fact]
    public void A_turn_brings_it_round_at_once_and_lets_it_calm_down()
    {
        _plane.SetMode(PlaneMode.Manual);
        _plane.SetMode(PlaneMode.Turn);
        Assert.Equal(15, _plane.Velocity);
        _host.Frame();
        Assert.Equal((PlaneMode.Autopilot, PlaneOrientation.Left), (_plane.Mode, _plane.Orientation));
        Assert.Equal(-1, _plane.Direction.X, 0.01f);
        var x = _plane.Transform.Position.X;
        _host.Play(4);
        Assert.True(_plane.Transform.Position.X < x - 10);
        Assert.Equal(4, _plane.Velocity, 0.2f);
    }

    [Fact]
    public void What_it_does_is_told_once_and_nothing_hides_a_take_off()
    {
        _plane.SetFlyingState(AirVehicleFlyingState.TakeOff);
        _plane.SetMode(PlaneMode.Slave);
        _host.Play(0.5f);
        _plane.SetMode(PlaneMode.Autopilot);
        _host.Play(0.5f);
        _plane.SetMode(PlaneMode.Slave);
        _host.Play(0.5f);
        Assert.Equal([AirVehicleFlyingState.TakeOff, AirVehicleFlyingState.CalmFlying, AirVehicleFlyingState.None], _told);
    }

    [Fact]
    public void On_its_next_flight_it_climbs_with_a_loud_engine_too()
    {
        _plane.SetMode(PlaneMode.Autopilot);
        _host.Frame();
        _plane.ForgetFlyingState();
        _told.Clear();
        _plane.SetMode(PlaneMode.Slave);
        _plane.SetFlyingState(AirVehicleFlyingState.Climbing);
        _host.Play(0.5f);
        Assert.Equal([AirVehicleFlyingState.Climbing], _told);
    }

    [Fact]
    public void Given_back_it_may_go_on_in_another_mode_later()
    {
        _plane.DisablePlane(PlaneMode.Slave, 0);
        _plane.EnablePlane(PlaneMode.Turbo, 3, PlaneMode.Autopilot, delayToSetMode: 1);
        Assert.Equal((25, PlaneMode.Turbo), (_plane.Velocity, _plane.Mode));
        _host.Play(1.1f);
        Assert.Equal(PlaneMode.Autopilot, _plane.Mode);
    }
}
