namespace Playhouse.Games.Shapes;

/// <summary>Is dragged to the hole of its form, size and color, and glides back from anywhere else.</summary>
public sealed class Shape : DriftingPiece, ITouchEntity
{
    public const string Tag = "Shape";

    private const int MovingOrder = 10;
    private const int DraggedOrder = 50;
    private const float HeldSize = 0.9f;
    private const float SnapDuration = 0.2f;

    /// <summary>From so near it is back at once, in units.</summary>
    private const float AtHome = 0.316f;

    /// <summary>Seconds that it takes to nod off, and to sink into bed.</summary>
    private const float YawnDuration = 1.9f;

    /// <inheritdoc cref="YawnDuration"/>
    private const float SinkDuration = 1.1f;

    /// <summary>How deep it sinks into bed, in units.</summary>
    private const float BedDepth = 2;

    private static readonly NameId _idle = "idle";
    private static readonly NameId _held = "held";
    private static readonly NameId _missed = "missed";
    private static readonly NameId _tapped = "tapped";
    private static readonly NameId _happy = "happy";
    private static readonly NameId _sleepy = "sleepy";

    internal Body? mBody;
    internal float mReturnDuration = 0.5f;
    internal SoundClip? _touchedClip;

    private readonly Collider[] _found = new Collider[32];
    private Animator? _face;
    private int _order;
    private Vector3 _grip;
    private Vector3 _home;
    private bool _isOverHole;
    private bool _isAwaited;

    public ShapeMode Mode { get; private set; }

    /// <summary>The one that it has been fitted into, or is meant for in the endless game.</summary>
    public Hole? Hole { get; set; }

    public Trail? Trail { get; set; }

    /// <summary>How far from a hole's middle it snaps, in units.</summary>
    public float SnapeRange { get; set; } = 0.1f;

    /// <summary>Its sorting order while it isn't dragged.</summary>
    public int RenderOrder
    {
        set
        {
            _order = value;
            mDrawOrderGroup?.Order = value;
        }
    }

    /// <summary>Raised when it has found its hole, and snaps into it.</summary>
    public EventHandlers<Shape, Hole> FixingEvent { get; } = new();

    /// <summary>Raised when it lies in its hole.</summary>
    public EventHandlers<Shape> FixedEvent { get; } = new();

    public EventHandlers<Shape> AppearEvent { get; } = new();
    public EventHandlers<Shape> DisappearEvent { get; } = new();

    /// <summary>Raised when it was carried away, and let go anywhere but in its hole.</summary>
    public EventHandlers<Shape> MissedEvent { get; } = new();

    /// <summary>Raised when a finger only tapped on it.</summary>
    public EventHandlers<Shape> TappedEvent { get; } = new();

    /// <summary>It drifts, or a finger on it has slipped no farther than a tap may.</summary>
    internal bool IsInPlace => Mode == ShapeMode.Fly
        || (Mode is ShapeMode.Drag or ShapeMode.Return && WayFromHome <= Pointers.TapSlip / Screen.PixelsPerUnit);

    private float WayFromHome => Vector3.Distance(Transform.Position, _home);

    protected override bool IsFlying => Mode == ShapeMode.Fly;

    protected override void OnExpose()
    {
        base.OnExpose();
        Mode = ShapeMode.None;
        _isAwaited = false;
        Color = Color.WithAlpha(1);
        mBody?.Enabled = true;
        _face = SceneObject.GetBelow<Animator>();
        ShowFace(_idle);
    }

    protected override void OnDispose()
    {
        base.OnDispose();
        Mode = ShapeMode.None;
        (Hole, Trail) = (null, null);
        FixingEvent.Clear();
        FixedEvent.Clear();
        AppearEvent.Clear();
        DisappearEvent.Clear();
        MissedEvent.Clear();
        TappedEvent.Clear();
    }

    /// <summary>Lets it pop up. False when it does already.</summary>
    public bool Appear()
    {
        if (Mode == ShapeMode.Appear)
            return false;
        Mode = ShapeMode.Appear;
        if (Speed > 0)
            RenderOrder = _order + MovingOrder;
        PopUp(OnAppeared);
        return true;
    }

    private void OnAppeared()
    {
        Mode = ShapeMode.None;
        AppearEvent.Raise(this);
    }

    /// <summary>Lets it drift. False unless it rests.</summary>
    public bool Fly()
    {
        if (Mode != ShapeMode.None)
            return false;
        Mode = ShapeMode.Fly;
        ShowSize(Scale);
        return true;
    }

    public void OnPointerDown(Vector2 position)
    {
        if (Mode is ShapeMode.Drag or ShapeMode.Fix or ShapeMode.Disappear)
            return;
        _grip = GetWorldPosition(position) - Transform.Position;
        if (Mode is ShapeMode.Fly or ShapeMode.Return)
            Grab();
        else
            Await();
        Play(_touchedClip, volume: 0.6f);
    }

    // It looks caught only once it moves with the finger.
    private void Await()
    {
        _isAwaited = true;
        ShowFace(_tapped);
    }

    private void Grab()
    {
        _isAwaited = false;
        // One that is caught on its way home still belongs there.
        if (Mode == ShapeMode.Return)
            Tweens.Kill(Transform);
        else
            _home = Transform.Position;
        Mode = ShapeMode.Drag;
        ShowFace(_held);
        ShowSize(Scale * HeldSize);
        mBody?.Enabled = false;
        Trail?.Stop();
        mDrawOrderGroup?.Order = _order + DraggedOrder;
    }

    public void OnPointerDrag(Vector2 position)
    {
        // The finger came before the shape could fly, and may have gone on to the hole.
        if (_isAwaited && Mode == ShapeMode.Fly)
            Grab();
        if (Mode != ShapeMode.Drag)
            return;
        Transform.Position = GetWorldPosition(position) - _grip;
        TryFixShape();
    }

    public void OnPointerUp(Vector2 position)
    {
        if (!TryLetGo())
            return;
        var isMiss = WayFromHome >= AtHome;
        ShowFace(isMiss && _isOverHole ? _missed : _idle);
        PlayClip(volume: 0.2f);
        Return();
        if (isMiss)
            MissedEvent.Raise(this);
    }

    /// <summary>It was neither dropped nor missed its hole.</summary>
    public void OnPointerTap(Vector2 position)
    {
        if (!TryLetGo())
            return;
        ShowFace(_tapped);
        Return();
        TappedEvent.Raise(this);
    }

    /// <returns>False when it wasn't in the hand, or snaps into its hole.</returns>
    private bool TryLetGo()
    {
        _isAwaited = false;
        return Mode == ShapeMode.Drag && !TryFixShape();
    }

    private void Return()
    {
        Mode = ShapeMode.Return;
        ShowSize(Scale);
        if (WayFromHome >= AtHome)
        {
            Transform.MoveTo(_home, mReturnDuration).Ease(Ease.OutQuad).OnDone(OnReturned);
            return;
        }
        Transform.Position = _home;
        OnReturned();
    }

    private void OnReturned()
    {
        mDrawOrderGroup?.Order = _order;
        mBody?.Enabled = true;
        Trail?.Play();
        Mode = ShapeMode.Fly;
    }

    /// <summary>Snaps into the first hole below its middle that it matches.</summary>
    /// <returns>False when there is none.</returns>
    public bool TryFixShape()
    {
        Vector2 middle = Transform.Position;
        _isOverHole = false;
        foreach (var collider in _found.AsSpan(0, ColliderQuery.OverlapPoint(middle, _found)))
        {
            var thing = collider.SceneObject;
            if (thing.Tag != Hole.Tag || Vector2.Distance(middle, thing.Transform.Position) > SnapeRange)
                continue;
            _isOverHole = true;
            var hole = thing.Get<Hole>()!;
            if (hole.IsTaken || !Matches(hole))
                continue;
            FixTo(hole, SnapDuration);
            FixingEvent.Raise(this, hole);
            return true;
        }
        return false;
    }

    /// <summary>Lets it snap into a hole. False when it snaps into one already.</summary>
    public bool FixTo(Hole hole, float duration)
    {
        if (Mode == ShapeMode.Fix)
            return false;
        Tweens.Kill(Transform);
        Mode = ShapeMode.Fix;
        Hole = hole;
        hole.Stop();
        ShowFace(_happy);
        GrowTo(Scale, duration);
        Transform.MoveTo(hole.Transform.Position, duration).OnDone(OnFixed);
        return true;
    }

    private void OnFixed()
    {
        Mode = ShapeMode.None;
        FixedEvent.Raise(this);
    }

    /// <summary>Lets it vanish. False when it does already.</summary>
    public bool Disappear()
    {
        if (Mode == ShapeMode.Disappear)
            return false;
        Mode = ShapeMode.Disappear;
        Vanish(OnDisappeared);
        return true;
    }

    /// <summary>Disappears in its own time: yawns, and sinks away. False when it does so already.</summary>
    public bool FallAsleep()
    {
        if (Mode == ShapeMode.Disappear)
            return false;
        Mode = ShapeMode.Disappear;
        SetTouchable(false);
        Trail?.Stop();
        ShowFace(_sleepy);
        var bed = Transform.Position - (0, BedDepth, 0);
        Transform.MoveTo(bed, SinkDuration).Ease(Ease.InOutSine).Delay(YawnDuration).OnDone(OnDisappeared);
        return true;
    }

    private void OnDisappeared()
    {
        Mode = ShapeMode.None;
        DisappearEvent.Raise(this);
    }

    /// <summary>The point of the world, at its own depth, that lies under a pixel of the picture; zero without a camera.</summary>
    public Vector3 GetWorldPosition(Vector2 screenPosition) =>
        Camera.Alive()?.ToWorld(screenPosition, Transform.Position.Z) ?? Vector3.Zero;

    /// <summary>The point of the world under the first finger, or else under the mouse.</summary>
    public Vector3 GetPointerWordPosition() => GetWorldPosition(Touches.Position);

    private void ShowFace(NameId state)
    {
        if (_face?.Has(state) == true)
            _face.Play(state);
    }
}
