using Playhouse.Games.Boats;

namespace Playhouse.Tests.Games.Boats;

/// <summary>The camera of the sea, and the boat before it.</summary>
public sealed class SeaCameraTests
{
    private static LinkPositionCamera Link => LinkPositionCamera.Instance!;

    private static float Ahead => Camera.Main!.Transform.Position.X - BoatDrag.instance!.Transform.Position.X;

    [Fact]
    public void It_looks_ahead_of_a_boat_under_way_back_from_a_held_one_and_comes_to_rest_above_it()
    {
        using var sea = new SeaRig();
        sea.Push();
        sea.Play(5);
        Assert.Equal(3, Ahead, 0.2f);
        sea.Release();
        sea.Play(25);
        Assert.Equal(0, Ahead, 0.5f);

        sea.Press(sea.OnBoat);
        for (var i = 0; i < 8; i++)
            sea.Move(sea.OnBoat + (600, 100), seconds: 0.3f);
        Assert.InRange(Ahead, -0.8f, 0);
    }

    [Fact]
    public void It_stays_between_the_ends_of_the_sea_and_at_a_place_that_it_is_given()
    {
        using var sea = new SeaRig();
        (Link.xLimitation, Link.boatOffsetEnabled) = (true, false);
        Link.ResetXLimitMinMax(0, 80);
        sea.Play(2);
        Assert.Equal(80, Link.Transform.Position.X, 0.1f);

        Link.SetTarget((40, 3, 0));
        sea.Play(0.2f);
        Assert.Equal((40, 3), Link.Transform.Position);

        // Back at the boat it is above it at once, and at its height after a second.
        Link.SetTarget(sea.Boat.Transform, fade: true);
        sea.Frame();
        Assert.Equal((80, true), (Link.Transform.Position.X, Link.Transform.Position.Y > 2.5f));
        sea.Play(1);
        Assert.InRange(Link.Transform.Position.Y, -1.2f, -0.3f);
    }

    [Fact]
    public void A_zoom_ends_at_the_size_that_it_had_and_a_second_one_takes_over()
    {
        using var sea = new SeaRig();
        var camera = Camera.Main!;
        var size = camera.Size;
        Link.ZoomOut(0.3f, 5);
        sea.Play(0.1f);
        Link.ZoomOut(0.7f, 0.5f);
        sea.Frame();
        Assert.Equal(0.7f * size, camera.Size, 0.15f);
        sea.Play(0.6f);
        Assert.Equal(size, camera.Size);
    }
}
