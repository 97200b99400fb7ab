using Playhouse.Games.Garage;

namespace Playhouse.Games.Boats;

/// <summary>A bubble that rises out of its crater, swallows the boat, carries it up into the sky and bursts there.</summary>
public sealed class Bubble : Component, ITriggerEnter
{
    internal float _scaleFactor = 2.5f;

    /// <summary>Seconds from the capture until it bursts.</summary>
    internal float _time = 3;
    internal SceneObject _bubble = null!;
    internal ParticleEmitter _particleExplosion = null!;

    /// <summary>The way from the boat to the bubble's middle, and the share of it that counts.</summary>
    internal Vector3 _followPositionOffset = (0, 0.5f, 0);
    internal float _smooth = 0.25f;
    internal SoundClip? bubbleEnter;
    internal SoundClip? bubbleExit;

    private const float FloatingScale = 2.1f;
    private const float RiseSeconds = 1;
    private const float CaptureSeconds = 0.5f;
    private const float ResetSeconds = 0.5f;

    /// <summary>The way on which it carries the boat.</summary>
    private static readonly Vector2 _flight = (2, 12);

    private CircleCollider _collider2D = null!;
    private Vector3 _initPosition;

    /// <summary>Where it waits for a boat, on the surface.</summary>
    private Vector3 _bubblePoint;

    /// <summary>The boat that it holds.</summary>
    private BoatDrag? _boat;
    private Sequence? captureSequence;
    private bool _canGoUp;
    private bool _isBlowUp;
    private bool _needRise = true;

    private Vector3 OverBoat => _followPositionOffset * Calc.Clamp01(_smooth);

    protected override void OnWake() => _collider2D = Get<CircleCollider>()!;

    protected override void OnStart()
    {
        _initPosition = Transform.Position;
        _bubblePoint = Transform.Parent!.Position;
        ResetBubble();
        ListenUntilDestroyed(Island.onOpenAction, LetGo);
    }

    protected override void OnStep()
    {
        if (_canGoUp && _boat.Alive() is { } boat)
            Transform.Position = boat.Transform.Position + OverBoat;
    }

    protected override void OnDisable()
    {
        if (_boat.Alive() is { } boat)
        {
            captureSequence?.Kill();
            Tweens.Kill(boat.Transform);
            boat.ResetRigidbodyVelocity();
            ResetBoat();
            ResetBubble();
        }
        else if (_isBlowUp)
        {
            // The timeout that should have done so ended with its object.
            ResetBubble();
        }
    }

    public void OnTriggerEnter(Collider other)
    {
        // A boat that lies at an island stays there.
        if (_boat.Alive() == null && Island.IsSeaSeen && other.IsBoat() && BoatDrag.instance is { isTouchable: true } boat)
            Capture(boat);
    }

    /// <summary>Rises to the surface, unless it has already left its crater.</summary>
    public void BubbleRise()
    {
        if (!_needRise)
            return;
        _needRise = false;
        _bubble.Active = true;
        Transform.MoveYTo(_bubblePoint.Y, RiseSeconds);
        Transform.ScaleTo(FloatingScale, RiseSeconds).OnDone(() => SetColliderEnabled(true));
    }

    public void BlowUp()
    {
        if (_isBlowUp)
            return;
        _isBlowUp = true;
        _canGoUp = false;
        captureSequence?.Kill();
        _particleExplosion.EmitAt(Transform.Position, _particleExplosion.Burst);
        Transform.Scale = Vector3.Zero;
        SetColliderEnabled(false);
        BubbleExitSound();
        ResetBoat();
        this.Timeout(ResetSeconds, ResetBubble);
    }

    /// <summary>Bursts while it carries the boat, and wobbles before.</summary>
    public void Tap()
    {
        if (_canGoUp)
            BlowUp();
        else
            _bubble.Transform.PunchScale(Vector3.Scale(_bubble.Transform.Scale, (0.12f, -0.12f)), 0.7f, swings: 5);
    }

    /// <summary>Gives the boat back to the child.</summary>
    public void ResetBoat()
    {
        if (_boat.Alive() is not { } boat)
            return;
        _boat = null;
        boat.JointMove();
        boat.SetTouchable(true);
        boat.SetIsDraggingBool(false);
        boat.ResetRotation();
        boat.bubbles?.SceneObject.Active = true;
        boat.boatAnimation?.isInBubble = false;
    }

    /// <summary>Hides in its crater until the next boat comes.</summary>
    public void ResetBubble()
    {
        Tweens.Kill(Transform);
        SetColliderEnabled(false);
        Transform.Scale = Vector3.Zero;
        Transform.Position = _initPosition;
        _bubble.Active = true;
        _needRise = true;
        _canGoUp = false;
    }

    public void SetColliderEnabled(bool value) => _collider2D.Enabled = value;

    public void BubbleEnterSound() => SoundsPlayer.instance?.PlaySoundOneShot(bubbleEnter);

    public void BubbleExitSound() => SoundsPlayer.instance?.PlaySoundOneShot(bubbleExit);

    private void LetGo()
    {
        if (_boat.Alive() != null)
            BlowUp();
    }

    private void Capture(BoatDrag boat)
    {
        BubbleEnterSound();
        _boat = boat;
        _isBlowUp = false;
        // Whoever steers goes on steering once it has burst, so the push is left on.
        boat.JointMove();
        boat.SetIsDraggingBool(false);
        boat.SetTouchable(false);
        boat.ResetRigidbodyVelocity();
        boat.boatAnimation?.isInBubble = true;
        boat.bubbles?.SceneObject.Active = false;
        Tweens.Kill(Transform);
        // Never down: over a sandbank the boat would be caught in the ground.
        var place = Transform.Position - OverBoat;
        place = new Vector3(place.X, MathF.Max(place.Y, boat.yPosition), boat.Transform.Position.Z);
        captureSequence = new Sequence()
            .Append(Transform.ScaleTo(_scaleFactor * FloatingScale, CaptureSeconds))
            .Join(Transform.MoveTo((place + OverBoat) with { Z = Transform.Position.Z }, CaptureSeconds))
            .Join(boat.Transform.MoveTo(place, CaptureSeconds).InSteps())
            .OnDone(() => CarryUp(boat));
        // The timeout of a bubble that a finger burst early may still run.
        StopCoroutines();
        this.Timeout(_time, BlowUp);
    }

    private void CarryUp(BoatDrag boat)
    {
        _canGoUp = true;
        var goal = (Vector2)boat.Transform.Position + _flight;
        boat.JointMove(goal.X, goal.Y, _time, enableDelay: 0, byY: true, jointEnabled: false);
    }
}
