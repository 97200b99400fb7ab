/*
 * Watches one child of a spawned thing and carries it through a hit and back. Init notes the
 * child's place and chooses how it answers, so it has to run before contacts come in. A hit goes
 * through OnHit to the listener, which queues the child and later calls MoveBack. Reset breaks off
 * a return that is under way.
 */
namespace Playhouse.Games.Planes;

/// <summary>Tells a spawned thing that one of its children was hit, lets the child fade or fly, and brings it back.</summary>
public sealed class SpawnedChildsCollisionBridge : Component, ITriggerEnter, IContactEnter, IContactExit
{
    private const float FadeSeconds = 0.1f;

    private SpawnedObjectBase _listener = null!;
    private Vector3 _localInitialPosition;
    private float _localInitialRotation;
    private SpriteRenderer? _spriteRenderer;
    private Body? _rigidBody2D;
    private Collider? _collider2D;
    private Sequence? _wayBack;

    public bool changeOpacity { get; private set; } = true;

    public bool enablePhysics { get; private set; } = true;

    public bool isCollided { get; private set; }

    public void Init(SpawnedObjectBase listener, bool changeOpacity, bool enablePhysics)
    {
        _localInitialPosition = Transform.LocalPosition;
        _localInitialRotation = Transform.Angle;
        _spriteRenderer = Get<SpriteRenderer>();
        _rigidBody2D = Get<Body>();
        _collider2D = Get<Collider>();
        _listener = listener;
        this.changeOpacity = changeOpacity;
        this.enablePhysics = enablePhysics;
        // With physics on, body and collider stay as they were set up. Otherwise the body turns
        // kinematic, and a child that fades also becomes a trigger, so the plane passes through
        // it.
        if (enablePhysics)
            return;
        _rigidBody2D?.Kind = BodyKind.Kinematic;
        if (changeOpacity)
            _collider2D?.IsTrigger = true;
    }

    public void OnContactEnter(Contact contact) => OnHit();

    public void OnContactExit(Contact contact) => isCollided = false;

    public void OnTriggerEnter(Collider other)
    {
        if (changeOpacity && !enablePhysics)
            OnHit();
    }

    /// <summary>Stops it and makes it visible again at once.</summary>
    public void Reset()
    {
        _wayBack?.Kill();
        isCollided = false;
        Stop();
        if (_spriteRenderer != null)
            _spriteRenderer.Color = _spriteRenderer.Color.WithAlpha(1);
    }

    public void MoveBack(float time, float delay)
    {
        // A child hit again while it waits or returns starts over, so two sequences never pull at
        // it together.
        _wayBack?.Kill();
        _wayBack = new Sequence().Interval(delay);
        if (changeOpacity && _spriteRenderer != null)
            _wayBack.Append(_spriteRenderer.FadeTo(1, time)).Call(() => isCollided = false);
        if (!enablePhysics)
            return;
        // Stopped before the move, so that leftover speed doesn't work against it, and after it,
        // so that the child rests in its place.
        _wayBack.Call(Stop)
            .Append(Transform.MoveLocalTo(_localInitialPosition, time).Ease(Ease.InOutSine))
            .Join(Transform.TurnLocalTo(_localInitialRotation, time).Ease(Ease.InOutSine))
            .Call(Stop);
    }

    private void OnHit()
    {
        // The flag is read before it is set: repeated contacts are reported once until it is
        // cleared.
        if (!isCollided)
            _listener.OnChildContact(this);
        isCollided = true;
        if (changeOpacity)
            _spriteRenderer?.FadeTo(0, FadeSeconds);
    }

    private void Stop()
    {
        if (_rigidBody2D != null)
            _rigidBody2D.Stop();
    }
}
