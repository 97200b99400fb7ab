namespace Playhouse.Games.Shapes;

/// <summary>What the fields of all games have in common: pieces that come from pools, find each other, and wait in a pause.</summary>
public abstract class PieceField : CascadingComponent
{
    private const float HoleDepth = 1;

    internal ObjectPool? mShapePool;
    internal ObjectPool? mHolePool;
    internal TrailManager? mTrails;
    internal float mSnapRange = 0.1f;

    /// <summary>Raised when a shape snaps into a hole.</summary>
    internal readonly SceneEvent<Shape> _fitted = new();

    /// <summary>Raised when a shape was carried away, and let go anywhere but in its hole.</summary>
    internal readonly SceneEvent _missed = new();

    /// <summary>The shapes on the field, in the order in which they came.</summary>
    private protected readonly List<Shape> _shapes = [];

    /// <summary>The holes on the field, in the order in which they came.</summary>
    private protected readonly List<Hole> _holes = [];

    private protected AudioManager? _sfxManager;

    private bool _isHeld;

    public bool Paused { get; private protected set; }

    /// <summary>No piece drifts or falls, so that the hand can show one and a child can follow. Fingers go on.</summary>
    internal bool IsHeld
    {
        get => _isHeld;
        set
        {
            if (_isHeld == value)
                return;
            _isHeld = value;
            MovePieces();
        }
    }

    private protected bool IsStill => Paused || IsHeld;

    /// <summary>A shape is being described.</summary>
    internal virtual bool IsTalking => false;

    protected override void OnExpose()
    {
        base.OnExpose();
        _sfxManager = IoC.Resolve<AudioManager>(AudioManager.Sfx);
    }

    protected override void OnDispose()
    {
        base.OnDispose();
        _sfxManager = null;
    }

    /// <summary>A shape, and a hole that takes it in.</summary>
    /// <param name="isMeant">Only shapes that pass; by default all.</param>
    internal abstract (Shape Shape, Hole Hole)? FindPair(Predicate<Shape>? isMeant = null);

    /// <summary>Holds all pieces and fingers. What pops up or vanishes goes on.</summary>
    public void Pause()
    {
        if (Paused)
            return;
        Paused = true;
        MovePieces();
        TouchManager.instance?.isPause = true;
    }

    public void Continue()
    {
        if (!Paused)
            return;
        Paused = false;
        MovePieces();
        TouchManager.instance?.isPause = false;
    }

    private void MovePieces()
    {
        foreach (var shape in _shapes)
            Move(shape);
        foreach (var hole in _holes)
            Move(hole);
    }

    private void Move(DriftingPiece piece)
    {
        if (IsStill)
            piece.Pause();
        else
            piece.Continue();
    }

    /// <summary>Null without a template for this form. It stands still as long as all others do.</summary>
    private protected T? Take<T>(ObjectPool? pool, string formId) where T : DriftingPiece
    {
        var thing = pool?.Allocate(formId);
        if (thing?.Get<T>() is not { } piece)
        {
            pool?.Free(thing);
            return null;
        }
        piece.FormId = formId;
        Move(piece);
        return piece;
    }

    /// <summary>Takes it onto the field, once it has its place.</summary>
    private protected void Add(Shape shape)
    {
        shape.SnapeRange = mSnapRange;
        shape.RenderOrder = _shapes.Count;
        shape.FixingEvent.Add(OnShapeFixing);
        shape.FixedEvent.Add(OnShapeFixed);
        shape.DisappearEvent.Add(OnShapeDisappear);
        shape.MissedEvent.Add(OnShapeMissed);
        shape.TappedEvent.Add(OnShapeTapped);
        GiveTrail(shape);
        _shapes.Add(shape);
    }

    /// <inheritdoc cref="Add(Shape)"/>
    private protected void Add(Hole hole)
    {
        hole.Transform.Position = hole.Transform.Position.WithZ(HoleDepth);
        hole.RenderOrder = _holes.Count;
        hole.DisappearEvent.Add(OnHoleDisappeared);
        hole.Appear();
        _holes.Add(hole);
    }

    private void GiveTrail(Shape shape)
    {
        if (mTrails?.CreateTrail(shape.FormId) is not { } trail)
            return;
        trail.Transform.Position = shape.Transform.Position;
        trail.Transform.Scale = shape.Transform.Scale;
        trail.Source = shape.Transform;
        shape.Trail = trail;
    }

    private protected virtual void OnShapeFixing(Shape shape, Hole hole)
    {
        hole.IsTaken = true;
        _fitted.Raise(shape);
    }

    private void OnShapeFixed(Shape shape)
    {
        shape.Disappear();
        shape.Hole?.Disappear();
    }

    private void OnShapeMissed(Shape shape) => _missed.Raise();

    private void OnShapeTapped(Shape shape)
    {
        foreach (var hole in _holes)
            if (shape.Matches(hole))
                hole.Beckon();
    }

    private protected virtual void OnShapeDisappear(Shape shape) => Free(shape);

    private protected virtual void OnHoleDisappeared(Hole hole) => Free(hole);

    private protected void FreeAll()
    {
        while (_shapes.Count > 0)
            Free(_shapes[^1]);
        while (_holes.Count > 0)
            Free(_holes[^1]);
    }

    private protected void Free(Shape shape)
    {
        _shapes.Remove(shape);
        shape.Trail?.Stop();
        shape.Trail?.Source = null;
        mShapePool?.Free(shape.SceneObject);
    }

    private protected void Free(Hole hole)
    {
        _holes.Remove(hole);
        mHolePool?.Free(hole.SceneObject);
    }
}
