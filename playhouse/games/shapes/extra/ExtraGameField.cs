namespace Playhouse.Games.Shapes;

/// <summary>
/// The field of the endless game. Shapes fall towards its collider, and want into their holes before. The more of them have come, the
/// faster they are and the more they differ.
/// </summary>
public sealed class ExtraGameField : PieceField, IContactEnter
{
    /// <summary>The shortest time from one shape to the next, in seconds.</summary>
    private const float ShortestPeriod = 0.2f;

    /// <summary>Seconds from one hole to the next, as they vanish at the end.</summary>
    private const float HoleStep = 0.06f;

    /// <summary>The hand leads only shapes between these two heights.</summary>
    private const float HighestHelp = 4.2f;

    /// <inheritdoc cref="HighestHelp"/>
    private const float LowestHelp = -2.6f;

    private static readonly ExtraGameEvolution _steady = new();

    internal ExtraGameColors? mColors;
    internal ExtraGameForms? mFormIds;
    internal ExtraGameEvolution? mEvolution;
    internal float mShapeScale = 0.5f;

    /// <summary>Where shapes begin to fall.</summary>
    internal Vector2[] SpawnPoints = [];

    internal Vector2[] HolePoints = [];
    internal SoundClip? mShowAudioClip;
    internal SoundClip? mLostAudioClip;

    /// <summary>Raised when a shape has come down, and goes to sleep.</summary>
    internal readonly SceneEvent<Shape> _landed = new();

    /// <summary>Raised when the last life is lost.</summary>
    internal readonly SceneEvent _ended = new();

    /// <summary>The hole that stands at each of the hole points.</summary>
    private Hole?[] _holePoints = [];
    private float _spawnPeriod;
    private float _shapeSpeed;
    private int _shapeFormCount;
    private int _shapeColorCount;
    private int _holesCount;
    private int _shapeSpawnCount;

    /// <summary>How many forms are in play.</summary>
    public int ShapeFormCount
    {
        get => _shapeFormCount;
        private set
        {
            value = Clamp(value, mFormIds?.Count);
            if (value == _shapeFormCount)
                return;
            _shapeFormCount = value;
            FormCountChangeEvent.Raise(this);
        }
    }

    public EventHandlers<ExtraGameField> ShapeLostEvent { get; } = new();

    /// <summary>Raised when a shape has found its hole.</summary>
    public EventHandlers<ExtraGameField> ShapeFixedEvent { get; } = new();

    public EventHandlers<ExtraGameField> FormCountChangeEvent { get; } = new();

    protected override void OnExpose()
    {
        base.OnExpose();
        Paused = false;
        // A form may start a game before this field's first frame.
        _holePoints = new Hole?[HolePoints.Length];
    }

    protected override void OnDispose()
    {
        base.OnDispose();
        ShapeLostEvent.Clear();
        ShapeFixedEvent.Clear();
        FormCountChangeEvent.Clear();
    }

    protected override void OnStart() => StartGame();

    public void StartGame()
    {
        StopGame();
        var start = mEvolution ?? _steady;
        _spawnPeriod = MathF.Max(ShortestPeriod, start.StartSpawnPeriod);
        _shapeSpeed = start.StartSpeed;
        _shapeFormCount = Clamp(start.StartFormCount, mFormIds?.Count);
        _shapeColorCount = Clamp(start.StartColorCount, mColors?.Count);
        _holesCount = start.StartHolesCount;
        _shapeSpawnCount = 0;
        StartCoroutine(Play());
    }

    public void StopGame()
    {
        StopCoroutines();
        FreeAll();
        Array.Clear(_holePoints);
    }

    /// <summary>As <see cref="StopGame"/>, but what is left vanishes in its own time.</summary>
    internal void EndGame()
    {
        StopCoroutines();
        _holesCount = 0;
        StartCoroutine(ClearAway());
        _ended.Raise();
    }

    private IEnumerator<Wait> ClearAway()
    {
        foreach (var shape in _shapes)
            shape.Disappear();
        while (_holes.Find(static hole => hole.Mode != HoleMode.Disappear) is { } hole)
        {
            hole.Disappear();
            yield return Wait.Seconds(HoleStep);
        }
    }

    private IEnumerator<Wait> Play()
    {
        for (var holes = BringHoles(); holes.MoveNext();)
            yield return holes.Current;
        while (true)
        {
            if (!IsStill)
            {
                Spawn();
                Grow();
            }
            yield return Wait.RealSeconds(_spawnPeriod);
        }
    }

    private IEnumerator<Wait> BringHoles()
    {
        var failures = 0;
        while (_holes.Count < _holesCount)
        {
            if (Paused)
            {
                yield return Wait.RealSeconds(_spawnPeriod);
                continue;
            }
            var place = Array.IndexOf(_holePoints, null);
            if (place < 0)
            {
                Log.Info("No Free Hole Points");
                yield break;
            }
            var shape = _shapes.Find(static shape => shape.Hole == null);
            if (CreateHole(HolePoints[place], shape) is not { } hole)
            {
                Log.Info("Hole was not created");
                // Every form has had its chance.
                if (++failures > _shapeFormCount)
                    yield break;
                yield return Wait.NextFrame;
                continue;
            }
            _sfxManager?.Play(mShowAudioClip);
            _holePoints[place] = hole;
            while (hole.Mode == HoleMode.Appear)
                yield return Wait.NextFrame;
        }
    }

    private void Spawn()
    {
        var hole = FindFreeHole();
        if (Make<Shape>(mShapePool, FindSpawnPoint(), hole) is not { } shape)
            return;
        shape.Speed = _shapeSpeed;
        shape.Direction = (0, -1);
        Pair(shape, hole);
        Add(shape);
        shape.Fly();
    }

    /// <summary>Any one, if there are several.</summary>
    private Hole? FindFreeHole()
    {
        var start = Chance.Range(0, _holes.Count);
        for (var i = 0; i < _holes.Count; i++)
            if (_holes[(start + i) % _holes.Count] is { Shape: null } hole)
                return hole;
        return null;
    }

    /// <summary>Any one from which the last shape has fallen far enough.</summary>
    private Vector2 FindSpawnPoint()
    {
        var start = Chance.Range(0, SpawnPoints.Length);
        for (var i = 0; i < SpawnPoints.Length; i++)
        {
            var point = SpawnPoints[(start + i) % SpawnPoints.Length];
            if (!_shapes.Exists(shape => Vector2.Distance(shape.Transform.Position, point) < 2 * shape.Radius))
                return point;
        }
        return SpawnPoints[start];
    }

    private void Grow()
    {
        _shapeSpawnCount++;
        if (mEvolution?.Get(_shapeSpawnCount) is not { } step)
            return;
        _spawnPeriod = MathF.Max(ShortestPeriod, _spawnPeriod + step.SpawnPeriodDelta);
        _shapeColorCount = Clamp(_shapeColorCount + step.ColorCountDelta, mColors?.Count);
        ShapeFormCount += step.FormCountDelta;
        _shapeSpeed += step.SpeedDelta;
        if (step.HoleCountDelta <= 0)
            return;
        _holesCount += step.HoleCountDelta;
        StartCoroutine(BringHoles());
    }

    private Hole? CreateHole(Vector2 at, Shape? shape)
    {
        if (Make<Hole>(mHolePool, at, shape) is not { } hole)
            return null;
        Pair(shape, hole);
        Add(hole);
        return hole;
    }

    /// <param name="pool">The pool of shapes or that of holes, whose templates are called after the forms.</param>
    /// <param name="at">The piece's place in the world.</param>
    /// <param name="partner">Which it is to match; without one, it is left to chance.</param>
    private T? Make<T>(ObjectPool? pool, Vector2 at, DriftingPiece? partner) where T : DriftingPiece
    {
        var form = partner?.FormId ?? mFormIds?[Chance.Range(0, _shapeFormCount)] ?? "";
        var color = partner?.Color ?? mColors?[Chance.Range(0, _shapeColorCount)] ?? Color.White;
        if (Take<T>(pool, form) is not { } piece)
            return null;
        piece.ColorId = partner?.ColorId ?? $"{color}";
        piece.Color = color;
        piece.Scale = mShapeScale;
        piece.Transform.Position = at;
        return piece;
    }

    private static void Pair(Shape? shape, Hole? hole)
    {
        shape?.Hole = hole;
        hole?.Shape = shape;
    }

    /// <summary>The lowest shape that can be seen whole.</summary>
    internal override (Shape Shape, Hole Hole)? FindPair(Predicate<Shape>? isMeant = null)
    {
        (Shape, Hole)? found = null;
        var lowest = HighestHelp;
        foreach (var shape in _shapes)
            if (shape.IsInPlace && shape.Transform.Position.Y is > LowestHelp and var height && height < lowest
                && isMeant?.Invoke(shape) != false && FindNearestHole(shape) is { } hole)
                (found, lowest) = ((shape, hole), height);
        return found;
    }

    /// <summary>The nearest hole that takes the shape, but none that is meant for a lower one: it would soon be gone with that.</summary>
    private Hole? FindNearestHole(Shape shape)
    {
        var from = shape.Transform.Position;
        Hole? nearest = null;
        var shortest = float.MaxValue;
        foreach (var hole in _holes)
        {
            if (hole is not { Mode: HoleMode.None, IsTaken: false } || !shape.Matches(hole) || hole.Shape?.Transform.Position.Y < from.Y)
                continue;
            var way = Vector2.Distance(from, hole.Transform.Position);
            if (way < shortest)
                (nearest, shortest) = (hole, way);
        }
        return nearest;
    }

    private protected override void OnShapeFixing(Shape shape, Hole hole)
    {
        // The shape knows only its new hole any more.
        var former = _holes.Find(own => own.Shape == shape);
        if (former != hole)
        {
            Pair(hole.Shape, former);
            Pair(shape, hole);
        }
        base.OnShapeFixing(shape, hole);
        ShapeFixedEvent.Raise(this);
    }

    private protected override void OnHoleDisappeared(Hole hole) => Remove(hole);

    private void Remove(Hole hole)
    {
        if (Array.IndexOf(_holePoints, hole) is >= 0 and var place)
            _holePoints[place] = null;
        Free(hole);
        StartCoroutine(BringHoles());
    }

    public void OnContactEnter(Contact contact)
    {
        if (contact.Other.SceneObject.Get<Shape>() is not { } shape || !_shapes.Remove(shape))
            return;
        if (shape.Hole is { } hole)
            Remove(hole);
        shape.FallAsleep();
        _landed.Raise(shape);
        ShapeLostEvent.Raise(this);
        _sfxManager?.Play(mLostAudioClip);
    }

    /// <summary>Limits a count to at least one, and to no more than there are.</summary>
    private static int Clamp(int count, int? available) => Math.Max(1, Math.Min(count, available ?? int.MaxValue));
}
