/*
 * Carries a plane through growth, flight and burst, steered by _mode and one tween at a time.
 * InflateBubble sets the bubble on the plane and starts the flight at once, so both rise while the
 * bubble still grows. OnFrame moves the plane and lets the bubble follow, until the time is up and
 * Burst takes over. CompleteBurst then raises OnBubbleBurst, at which the machine releases the
 * plane, and the bubble goes home a little later.
 */
using Playhouse.Games.Garage;

namespace Playhouse.Games.Planes;

/// <summary>A soap bubble that grows around the plane, carries it off gently, and bursts.</summary>
public sealed class PlaneBubbleController : Component
{
    /// <summary>Tells that the plane is free.</summary>
    public readonly SceneEvent OnBubbleBurst = new();

    /// <summary>The scale of the bubble once it has grown.</summary>
    internal float _bubbleInflationScale = 7;
    internal float _bubbleInflationTime = 1;

    /// <summary>Seconds.</summary>
    internal float _flyDuration = 3;

    // Units a second: up, and the way that the plane flies.
    internal float _flyVelocityY = 1;
    internal float _flyVelocityX = 1;
    internal Vector3 _initialScale;
    internal ParticleEmitter? _explosionParticles;
    internal SoundClip? _bubbleInflationSound;
    internal SoundClip? _bubbleBurstSound;

    private const float BurstScale = 1.1f;
    private const float BurstSeconds = 0.2f;
    private const float ResetAfter = 1;

    private Mode _mode;
    private Transform _planeTransform = null!;
    private int _planeDirection;
    private Sequence? _tween;
    private float _fraction;
    private Vector3 _initialPosition;

    private enum Mode
    {
        Off = 0,
        Fly = 1,
    }

    /// <summary>Its machine comes to another place each time.</summary>
    protected override void OnWake()
    {
        _initialPosition = Transform.LocalPosition;
        ResetBubble();
    }

    protected override void OnFrame()
    {
        if (_mode == Mode.Fly)
            Fly();
    }

    protected override void OnDisable()
    {
        // A flight cut off here does not reach Burst, so whoever holds the plane must free it
        // without waiting for OnBubbleBurst.
        CancelDelays();
        _tween?.Kill();
        ResetBubble();
    }

    /// <summary>Grows around the plane and carries it off, unless it flies already.</summary>
    public void InflateBubble(Transform planeTransform, int planeDirection)
    {
        if (_mode != Mode.Off)
            return;
        // A reset still pending from the last burst would switch this new flight off midway, and
        // its burst would not come.
        CancelDelays(ResetBubble);
        (_planeTransform, _planeDirection) = (planeTransform, planeDirection);
        Transform.Position = planeTransform.Position;
        SoundsPlayer.instance?.PlaySoundOneShot(_bubbleInflationSound);
        _tween?.Kill();
        _tween = new Sequence().Append(Transform.ScaleTo(_bubbleInflationScale, _bubbleInflationTime).Ease(Ease.OutElastic));
        _mode = Mode.Fly;
        _fraction = 0;
    }

    public void ResetBubble()
    {
        _mode = Mode.Off;
        Transform.Scale = _initialScale;
        Transform.LocalPosition = _initialPosition;
    }

    private void Fly()
    {
        _planeTransform.Position += new Vector3(_planeDirection * _flyVelocityX, _flyVelocityY) * Clock.FrameTime;
        Transform.Position = _planeTransform.Position;
        // The share of the flight that is over: at 3 seconds, a frame of 0.03 seconds adds 0.01,
        // so about 100 such frames lead to the burst.
        _fraction += Clock.FrameTime / _flyDuration;
        if (_fraction >= 1)
            Burst();
    }

    private void Burst()
    {
        // Off before the swelling, so that OnFrame neither moves the plane further nor calls Burst
        // again meanwhile. The bubble swells from 7 to 7.7 by default.
        _mode = Mode.Off;
        _tween?.Kill();
        _tween = new Sequence()
            .Append(Transform.ScaleTo(BurstScale * _bubbleInflationScale, BurstSeconds))
            .Call(CompleteBurst);
    }

    private void CompleteBurst()
    {
        _explosionParticles?.EmitAt(Transform.Position, 1);
        SoundsPlayer.instance?.PlaySoundOneShot(_bubbleBurstSound);
        HeroPlanes.instance?.PlayAnimation("LaughShort");
        Transform.Scale = _initialScale;
        OnBubbleBurst.Raise();
        Delay(ResetBubble, ResetAfter);
    }
}
