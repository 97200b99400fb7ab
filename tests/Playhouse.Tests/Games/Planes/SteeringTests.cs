using Director;
using Playhouse.Games.Planes;

namespace Playhouse.Tests.Games.Planes;

/// <summary>What a finger does to a plane in the middle of the picture that faces right.</summary>
public sealed class SteeringTests : IDisposable
{
    private readonly TestHost _host = new();
    private readonly Driver _child = new();
    private readonly PlaneBehaviour _plane = new();
    private readonly PlaneManualModeController _steering = new() { CanControl = true };

    public SteeringTests()
    {
        _host.Root.Add("Camera", new Camera());
        _host.Root.Add("Far", at: (0, 0, 50), new BoxCollider { Size = (100, 100), IsTrigger = true })
            .Tag = ConstantsPlanes.farRaycastPlane;
        _host.Root.Add("Kite", at: (5, 4), new BoxCollider { Size = (1, 1), IsTrigger = true });
        _host.Root.Add("Plane", _plane, _steering, new BoxCollider { Size = (3, 1.5f) }).Tag = ConstantsPlanes.player;
        _plane.Direction = Vector2.Right;
        _plane._normalVelocity = 0;
        _plane._manualModeVelocity = 0;
        _plane.SetMode(PlaneMode.Autopilot);
    }

    public void Dispose() => _host.Dispose();

    [Fact]
    public void The_nose_follows_a_finger_in_the_sky_and_levels_out_under_one_on_the_plane()
    {
        _child.Press((960, 1000));
        _host.Play(1);
        Assert.Equal(PlaneMode.Manual, _plane.Mode);
        Assert.Equal(1, _plane.Direction.Y, 0.1f);

        _child.Release();
        _host.Play(0.1f);
        Assert.Equal(PlaneMode.Autopilot, _plane.Mode);
        _host.Play(1);
        _child.Press((960, 540));
        _host.Play(1);
        Assert.Equal(1, _plane.Direction.X, 0.01f);
        _child.Move((960, 1000));
        _host.Play(1);
        Assert.Equal(1, _plane.Direction.Y, 0.1f);
    }

    [Theory]
    [InlineData(300, 700, "Left")]
    [InlineData(1600, 700, "Right")]
    [InlineData(900, 540, "Right")]
    [InlineData(1460, 940, "Right")]
    public void A_tap_behind_the_plane_turns_it_round(int x, int y, string side)
    {
        _child.Tap((x, y));
        _host.Play(0.1f);
        Assert.Equal((side, PlaneMode.Autopilot), (_plane.Orientation.ToString(), _plane.Mode));
    }

    [Fact]
    public void One_finger_steers_and_the_next_takes_over()
    {
        _child.Press((960, 1000));
        _host.Play(1);
        _child.Press((1900, 540), finger: 1);
        _host.Play(1);
        Assert.Equal(1, _plane.Direction.Y, 0.1f);
        _child.Release();
        _host.Play(1);
        Assert.Equal(1, _plane.Direction.X, 0.1f);
        _child.Release(finger: 1);
        _host.Play(0.1f);
        Assert.Equal(PlaneMode.Autopilot, _plane.Mode);
    }

    [Fact]
    public void A_finger_that_was_lifted_while_nothing_could_be_steered_is_forgotten()
    {
        _steering.CanControl = false;
        _child.Press((960, 1000));
        _host.Play(0.5f);
        _child.Release();
        _host.Play(0.5f);
        _plane.DisablePlane(PlaneMode.Slave);
        _plane.EnablePlane(PlaneMode.Autopilot, flightStatusOn: false);
        _steering.CanControl = true;
        _child.Press((960, 1000));
        _host.Play(1);
        Assert.Equal(1, _plane.Direction.Y, 0.1f);
    }
}
