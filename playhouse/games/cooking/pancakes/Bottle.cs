using Playhouse.Gameplay;

namespace Playhouse.Games.Cooking;

/// <summary>Squirts while it is over the pile: in the child's hand, or in a hop of its own after a tap or a drop there.</summary>
internal sealed class Bottle : Component
{
    internal PlateStand _stand = null!;
    internal Draggable _hand = null!;
    internal RotatorToTarget _tilt = null!;
    internal Nozzle _nozzle = null!;
    internal EventDispatchByCapturedColliders _amusement = null!;

    /// <summary>The side from which it squirts after a tap, so that several have room: degrees from the right.</summary>
    internal float _side;

    private const float HopTime = 0.42f;
    private const float HopHeight = 1.6f;
    private const float SquirtTime = 0.75f;

    /// <summary>Seconds. A bottle that squirted for less before it was let go at the pile goes on by itself.</summary>
    private const float ShortestSquirt = 0.3f;

    /// <summary>Distance in units from the top of the pile to the bottle's middle.</summary>
    private const float Distance = 2.05f;

    /// <summary>Greatest distance to the side from which the bottle still squirts at the pile.</summary>
    private const float Reach = 1.9f;

    private Vector2 _home;
    private bool _isHopping;
    private float _squirted;
    private Tween? _standingUp;

    /// <summary>The top of the pile, or where the next one will be.</summary>
    private Vector2 Pile => _stand._aim.TargetPosition;

    private bool IsOut => _hand.IsDragged || _isHopping;

    private bool IsOverPile
    {
        get
        {
            var way = Pile - (Vector2)Transform.Position;
            return MathF.Abs(way.X) < Reach && way.Y < -0.4f && Vector2.Dot(Transform.Up, way.Normalized) > 0.9f;
        }
    }

    /// <summary>Whether the bottle is over, on or beside the pile, however it is turned.</summary>
    private bool IsAtPile => MathF.Abs(Pile.X - Transform.Position.X) < Reach && MathF.Abs(Pile.Y - Transform.Position.Y) < Distance * 1.5f;

    protected override void OnWake()
    {
        _home = Transform.Position;
        _hand._pickedUp.Add(() =>
        {
            _standingUp?.Kill();
            _squirted = 0;
        });
        _hand._released.Add(_ => PutDown());
    }

    protected override void OnFrame()
    {
        if (IsOut)
            _tilt.Rotate();
        var squirts = IsOut && IsOverPile && _stand.Plate._delivery.IsAtHome;
        _nozzle.Squirt(squirts);
        if (squirts)
            _squirted += Clock.FrameTime;
    }

    public void Hop()
    {
        if (!_hand.Enabled || _hand.IsDragged)
            return;
        _hand.Stay();
        _hand.Enabled = false;
        _standingUp?.Kill();
        _isHopping = true;
        _stand.AwaitBottle();
        var (sin, cos) = MathF.SinCos(_side * Calc.ToRadians);
        new Sequence()
            .Append(Transform.JumpTo(Pile + new Vector2(cos, sin) * Distance, HopHeight, count: 1, HopTime))
            .Interval(SquirtTime)
            .Call(StandUp)
            .Call(_stand.ReleaseBottle)
            .Append(Transform.JumpTo(_home, HopHeight, count: 1, HopTime))
            .OnDone(Land)
            .BoundTo(this);
    }

    private void PutDown()
    {
        if (IsAtPile && _squirted < ShortestSquirt)
        {
            Hop();
            return;
        }
        // Behind the pile there is one too.
        if (!IsOverPile)
            _amusement.DispatchEventByCollider();
        StandUp();
    }

    private void StandUp()
    {
        _isHopping = false;
        _standingUp = Transform.TurnTo(0, HopTime);
    }

    private void Land()
    {
        _hand.Enabled = true;
        Content.Sound("put-down").PlayOnce();
    }
}
