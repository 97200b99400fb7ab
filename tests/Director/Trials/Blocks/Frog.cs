using Playhouse.Gameplay;
using Stage;

namespace Director.Trials.Blocks;

/// <summary>Leaps to the seat that is nearest to a point, or hops on the spot where it sits there already.</summary>
internal sealed class Frog : Component
{
    internal Seat[] _seats = [];

    private Seat _seat = null!;

    protected internal override void OnWake()
    {
        Get<Jumper>()!._jumpCompleted.Add(Land);
        Get<SimpleJump>()!._jumpCompleted.Add(Land);
    }

    public void LeapTowards(Vector2 point)
    {
        _seat = _seats.MinBy(seat => Vector2.Distance(seat.At, point))!;
        Get<Animator>()!.Set("leap");
        Content.Sound("hop").PlayOnce();
        Get<SimpleJump>()!.EndJump();
        if (Vector2.Distance(_seat.At, Transform.Position) > 0.1f)
            Get<Jumper>()!.SetPosition(_seat.At);
        else
            Get<SimpleJump>()!.Jump();
    }

    /// <summary>Hops for joy.</summary>
    public void Cheer()
    {
        for (var hop = 0; hop < 3; hop++)
            Delay(() => LeapTowards(Transform.Position), hop * 0.6f);
    }

    private void Land()
    {
        Get<Animator>()!.Set("land");
        Content.Sound(_seat.Pad == null ? "put-down" : "drop").PlayOnce();
        _seat.Pad?.SetScale();
    }
}
