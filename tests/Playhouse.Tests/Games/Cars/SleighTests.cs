/*
 * Drives the sled of one show with presses on the right and left of the screen and reads the
 * outcome from its body and direction. Each test gets its own show, plays a second before the
 * first touch, and fails in Dispose if the show has gathered errors.
 */
using Director;
using Playhouse.Games.Cars;

namespace Playhouse.Tests.Games.Cars;

/// <summary>Plays the Director's sled by pointer alone.</summary>
[Collection(nameof(MeadowTests))]
public sealed class SleighTests : IDisposable
{
    private static readonly Vector2 _right = (1800, 200);
    private static readonly Vector2 _left = (100, 200);

    private readonly Show _show = new("SleighTrial");

    private static Body Sledge => Scenes.Find("Sledge")!.Get<Body>()!;

    private static MovementDirrection Direction => Sledge.Get<SleighDirection>()!.Direction;

    public void Dispose()
    {
        Assert.Empty(_show.Errors);
        _show.Dispose();
    }

    [Fact]
    public void The_half_ahead_drives_and_the_other_one_brakes_until_the_sleigh_turns_round_once()
    {
        _show.Play(1);
        _show.Press(_right);
        _show.Play(2);
        Assert.InRange(Sledge.Velocity.X, 5, 25);
        _show.Release();

        // This hold only brakes and turns: the direction flips while the sled all but stands, and
        // another second of holding must not flip it back. Only the next press drives it backward.
        _show.Press(_left);
        _show.PlayUntil(() => Direction == MovementDirrection.backward);
        Assert.Equal(0, Sledge.Velocity.X, 0.6f);
        _show.Play(1);
        Assert.Equal(MovementDirrection.backward, Direction);
        _show.Release();

        _show.Press(_left);
        _show.Play(2);
        Assert.InRange(Sledge.Velocity.X, -25, -3);
    }

    [Fact]
    public void A_finger_carries_it_level_and_it_drives_again_where_it_comes_down()
    {
        _show.Play(1);
        // The finger stays down after the carry, so the drag must still be on a second later,
        // until Release.
        _show.Carry("Sledge", Camera.Main!.ToScreen(Sledge.Position) + (0, 300), seconds: 0.5f);
        _show.Play(1);
        Assert.True(Sledge.Get<SleighDrag>()!.IsDragging());
        Assert.InRange(Sledge.Position.Y, 12, 30);
        Assert.InRange(Sledge.Angle, -10, 10);

        _show.Release();
        _show.PlayUntil(() => Sledge.Get<SleighOnGround>()!.IsOnGround());
        _show.Press(_right);
        _show.PlayUntil(() => Sledge.Velocity.X > 5);
    }
}
