namespace Playhouse.Games.Boats;

/// <summary>Rides on the water in its berth: it rocks when the row slides, gives way under a finger, and hops when it is chosen.</summary>
internal sealed class MooredBoat : Component, IPointerDown
{
    internal Transform _boat = null!;
    internal WaterSurface _water = null!;

    /// <summary>The creak of its rope under a finger.</summary>
    internal SoundClip _creak = null!;
    internal SoundClip _splash = null!;

    /// <summary>The length of every hull at the water line.</summary>
    private const float Length = 6;

    // Pulls back to the berth, to the water and upright, by the square of the seconds; and what slows the boat down, a second.
    private const float RopePull = 14;
    private const float RopeDrag = 2.2f;
    private const float Lift = 46;
    private const float LiftDrag = 3.2f;
    private const float Righting = 24;
    private const float RightingDrag = 1.5f;

    /// <summary>Speed that it loses in each second of its jump.</summary>
    private const float Gravity = 22;
    private const float HopSpeed = 5.8f;
    private const float HopTip = 20;

    /// <summary>The height above the water from which on a boat is no longer carried.</summary>
    private const float Draught = 0.35f;

    // What a finger does to it, in units and degrees a second.
    private const float Dip = 1.8f;
    private const float Tip = 30;
    private const float Ripple = -1.2f;

    // What a change of the row's speed does to it, for each unit a second.
    private const float DriftShare = 0.06f;
    private const float LeanShare = 1.6f;
    private const float MaxPush = 25;

    private Vector2 _away;
    private Vector2 _speed;
    private float _lean;
    private float _turning;
    private float _lastPlace;
    private float _rowSpeed;
    private bool _isInAir;

    protected override void OnStart() => _lastPlace = Transform.Position.X;

    protected override void OnFrame()
    {
        var time = MathF.Min(Clock.FrameTime, 0.04f);
        if (time <= 0)
            return;
        Push(time);
        var x = Transform.Position.X + _away.X;
        var (stern, bow) = (HeightAt(x - Length / 2), HeightAt(x + Length / 2));
        Heave((stern + bow) / 2, time);
        Swing(MathF.Atan2(bow - stern, Length) * Calc.ToDegrees, time);
        _boat.LocalPosition = _away;
        _boat.Angle = _lean;
    }

    /// <summary>It tips towards the finger.</summary>
    public void OnPointerDown(PointerEvent pointer)
    {
        _creak.PlayOnce();
        _speed.Y -= Dip;
        _turning -= Calc.Clamp((pointer.PointAt().X - Transform.Position.X) / Length * 2, -1, 1) * Tip;
        _water.Wave(Transform.Position, Length, Ripple);
    }

    /// <summary>Jumps for joy.</summary>
    public void Hop()
    {
        _speed.Y = HopSpeed;
        _turning += HopTip;
    }

    /// <summary>It lags behind as the row starts, and goes on as the row stops.</summary>
    private void Push(float time)
    {
        var place = Transform.Position.X;
        var speed = (place - _lastPlace) / time;
        var change = Calc.Clamp(speed - _rowSpeed, -MaxPush, MaxPush);
        (_lastPlace, _rowSpeed) = (place, speed);
        _speed.X -= change * DriftShare;
        _turning += change * LeanShare;
        _speed.X -= (_away.X * RopePull + _speed.X * RopeDrag) * time;
        _away.X += _speed.X * time;
    }

    private void Heave(float level, float time)
    {
        var above = _away.Y - level;
        if (above > Draught)
        {
            _isInAir = true;
            _speed.Y -= Gravity * time;
        }
        else
        {
            if (_isInAir)
                Land();
            _speed.Y -= (above * Lift + _speed.Y * LiftDrag) * time;
        }
        _away.Y += _speed.Y * time;
    }

    private void Land()
    {
        _isInAir = false;
        _splash.PlayOnce();
        _water.Wave(Transform.Position, Length, _speed.Y * 0.25f);
        foreach (var end in (ReadOnlySpan<float>)[-0.5f, 0.5f])
            _water.SplashAt((Transform.Position.X + end * Length, _water.Line));
        _speed.Y *= 0.5f;
    }

    private void Swing(float slope, float time)
    {
        _turning -= ((_lean - slope) * Righting + _turning * RightingDrag) * time;
        _lean += _turning * time;
    }

    private float HeightAt(float x) => _water.HeightAt(x) - _water.Line ?? 0;
}
