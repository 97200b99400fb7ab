/*
 * Checks the rule that one component at a time may hold the plane and that only this one can give
 * it back. Each test sets a mode first, as that decides whether TryHold can succeed, and then uses
 * Passenger components as holders.
 */
using Playhouse.Games.Planes;

namespace Playhouse.Tests.Games.Planes;

/// <summary>One at a time takes the plane, and whatever happens to whoever has it, the child gets it back whole.</summary>
public sealed class HoldingTests : IDisposable
{
    private readonly SkyRig _sky = new();

    public void Dispose() => _sky.Dispose();

    [Fact]
    public void Whoever_comes_second_gets_nothing()
    {
        _sky.Plane.SetMode(PlaneMode.Autopilot);
        var (first, second) = (MakeHolder(), MakeHolder());
        Assert.True(_sky.Plane.TryHold(first));
        Assert.False(_sky.Plane.TryHold(second));
        // A refused holder cannot free the plane for others either; the first one's Release below
        // still succeeds.
        Assert.False(_sky.Plane.Release(second));
        // A boost while the plane is held must not change its mode.
        _sky.Plane.Boost(24, 1);
        Assert.Equal(PlaneMode.Autopilot, _sky.Plane.Mode);
        Assert.True(_sky.Plane.Release(first));
        Assert.True(_sky.Plane.TryHold(second));
    }

    [Theory]
    [InlineData(PlaneMode.None)]
    [InlineData(PlaneMode.Slave)]
    public void It_is_not_taken_while_it_starts_or_lands(PlaneMode mode)
    {
        _sky.Plane.SetMode(mode);
        Assert.False(_sky.Plane.TryHold(MakeHolder()));
    }

    [Fact]
    public void A_rescued_plane_is_whole()
    {
        _sky.Plane.SetMode(PlaneMode.Manual);
        var holder = MakeHolder();
        _sky.Plane.TryHold(holder);
        _sky.Plane.DisablePlane(PlaneMode.Slave, 0);
        _sky.Plane.Transform.ScaleTo(0, 1);
        // Half of the shrinking is still to come when the plane is rescued. Rescue has to end it
        // as well, or the scale would not be One a second later.
        _sky.Play(0.5f);
        _sky.Plane.SceneObject.Active = false;
        _sky.Plane.Rescue(holder);
        _sky.Play(1);
        Assert.Equal((Vector3.One, true, PlaneMode.Autopilot, true),
            (_sky.Plane.Transform.Scale, _sky.Plane.SceneObject.Active, _sky.Plane.Mode, _sky.Plane.IsFree));
    }

    private Component MakeHolder() => _sky.Root.Add("Holder", new Passenger()).Get<Passenger>()!;
}
