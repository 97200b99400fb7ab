using Playhouse.Gameplay;

namespace Playhouse.Games.Cooking;

/// <summary>Squirts while it is over the pile: in the child's hand, or after a tap in a hop of its own.</summary>
internal sealed class Bottle : Component
{
    internal PlateStand _stand = null!;
    internal Carriable _hand = null!;
    internal RotatorToTarget _tilt = null!;
    internal Nozzle _nozzle = null!;

    /// <summary>The side from which it squirts after a tap, so that several have room: degrees from the right.</summary>
    internal float _side;

    private const float HopTime = 0.42f;
    private const float SquirtTime = 0.75f;

    /// <summary>From the top of the pile to its own middle.</summary>
    private const float Distance = 2.05f;

    /// <summary>How far to the side the top of the pile may be.</summary>
    private const float Reach = 1.9f;

    private Vector2 _home;
    private bool _isHopping;

    private bool IsOut => _hand.IsCarried || _isHopping;

    private bool IsOverPile
    {
        get
        {
            var toPile = _stand.Plate.Top - (Vector2)Transform.Position;
            return _stand.Plate.IsAtHome && MathF.Abs(toPile.X) < Reach && toPile.Y < -0.4f
                && Vector2.Dot(Transform.Up, toPile.Normalized) > 0.9f;
        }
    }

    protected override void OnWake()
    {
        _home = Transform.Position;
        _hand._letGo.Add(_ => StandUp());
    }

    protected override void OnFrame()
    {
        if (IsOut)
            _tilt.Rotate();
        _nozzle.Squirt(IsOut && IsOverPile);
    }

    public void Hop()
    {
        if (IsOut)
            return;
        _isHopping = true;
        _hand.Enabled = false;
        var (sin, cos) = MathF.SinCos(_side * Calc.ToRadians);
        new Sequence()
            .Append(Transform.JumpTo(_stand.Plate.Top + new Vector2(cos, sin) * Distance, height: 1, count: 1, HopTime))
            .Interval(SquirtTime)
            .Call(StandUp)
            .Append(Transform.JumpTo(_home, height: 1, count: 1, HopTime))
            .OnDone(Land)
            .BoundTo(this);
    }

    private void StandUp()
    {
        _isHopping = false;
        Transform.TurnTo(0, HopTime);
    }

    private void Land()
    {
        _hand.Enabled = true;
        Content.Sound("put-down").PlayOnce();
    }
}
