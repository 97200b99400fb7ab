using Playhouse.Games.Vehicles;

namespace Playhouse.Games.Planes;

/// <summary>Lets the plane inside a jelly float among bubbles, its pilot laugh, and the jelly lean to a finger that would steer.</summary>
internal sealed class JellyBelly : Component
{
    internal JellyMonsterMediator _monster = null!;

    /// <summary>The plane floats where this is.</summary>
    internal Transform _mouth = null!;
    internal ParticleEmitter _bubbles = null!;

    /// <summary>How far it leans to a finger at the picture's edge, in degrees.</summary>
    private const float MaxLean = 16;

    /// <summary>How fast it leans, as a share a second.</summary>
    private const float Softness = 7;

    /// <summary>Seconds until the pilot has got over his surprise.</summary>
    private const float Surprise = 1.2f;

    /// <summary>How far the plane's nose goes up and down, for each unit ahead.</summary>
    private const float Rocking = 0.16f;

    // How the plane floats: in units, and in radians a second.
    private static readonly Vector2 _drift = (0.16f, 0.14f);
    private static readonly Vector2 _pace = (2.1f, 3.7f);

    private Vector3 _middle;
    private bool _isFull;
    private float _time;
    private float _lean;

    private float LeanToFinger => _isFull && Touches.IsDown ? MaxLean * (1 - 2 * Touches.Position.X / Screen.Width) : 0;

    protected override void OnWake() => _middle = _mouth.LocalPosition;

    protected override void OnFrame()
    {
        // Just as long no balloon pops.
        if (_isFull == _monster.canBalloonPop)
            Change();
        _lean += (LeanToFinger - _lean) * Calc.Clamp01(Clock.FrameTime * Softness);
        Transform.LocalRotation = Quaternion.AboutZ(_lean);
        if (_isFull)
            Float();
    }

    protected override void OnDisable()
    {
        if (_isFull)
            Change();
    }

    private void Change()
    {
        _isFull = !_isFull;
        _time = 0;
        _mouth.LocalPosition = _middle;
        CancelDelays();
        if (!_isFull)
        {
            _bubbles.Stop();
            return;
        }
        _bubbles.Play();
        Delay(Laugh, Surprise);
    }

    private void Float()
    {
        _time += Clock.FrameTime;
        var (x, y) = (MathF.Sin(_time * _pace.X), MathF.Sin(_time * _pace.Y));
        _mouth.LocalPosition = _middle + (_drift.X * x, _drift.Y * y, 0);
        if (_monster.Plane is { } plane)
            plane.DirectionTarget = (plane.GetPlaneDirection(), Rocking * x);
    }

    private static void Laugh() => PlayingHeroAnimation.InvokeHeroAnimationReaction(HeroAnimationType.Laugh);
}
