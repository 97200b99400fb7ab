using Playhouse.Gameplay;

namespace Playhouse.Games.Shapes;

/// <summary>Plays the levels of one game: step after step, until every shape lies in its hole.</summary>
public sealed class GameField : PieceField
{
    // Level files count 6.67 from the middle to the right edge, whatever the width.
    private const float WidthShare = 0.15f;
    private const float Diagonal = 1.4142135f;
    private const float ShowVolume = 0.7f;

    internal ShapeColors? mShapeColors;
    internal ShapeSizes? mShapeSizes;
    internal ShapeSpeeds? mShapeSpeeds;
    internal SoundClip? mShowShapeClip;
    internal SoundClip? mShowHoleClip;

    /// <summary>The area in the corner where no piece may be.</summary>
    internal Collider? _corner;

    private readonly AnchorPositions _anchors = new();
    private readonly FreePlaces _places = new();
    private readonly Levels _levels = new();
    private ShapeAudio? _shapeAudio;
    private Prefs.Data? _userPreferences;
    private bool _isStepGeneration;
    private bool mTryNextStepFlag;

    /// <summary>The name of the level file; empty until one is loaded.</summary>
    public string FileName { get; private set; } = "";

    /// <summary>The name of a <see cref="LevelType"/>.</summary>
    public string GameType { get; private set; } = "";

    public int LevelId { get; set; }
    public int StepId { get; set; } = 1;

    /// <summary>Null when the file has none of this number.</summary>
    public Level? Level => _levels[LevelId];

    /// <inheritdoc cref="Level"/>
    public Step? Step => Level?[StepId];

    public int LevelCount => _levels.Count;

    internal override bool IsTalking => _shapeAudio is { IsPlay: true };

    /// <summary>The last piece is gone, and nothing is said any more.</summary>
    public EventHandlers<GameField> LevelCompleteEvent { get; } = new();

    protected override void OnExpose()
    {
        base.OnExpose();
        (FileName, GameType) = ("", "");
        _shapeAudio = Get<ShapeAudio>();
        _userPreferences = IoC.Resolve<Prefs.Data>();
        _levels.Expose();
    }

    protected override void OnDispose()
    {
        base.OnDispose();
        LevelCompleteEvent.Clear();
        _levels.Dispose();
        _userPreferences = null;
    }

    protected override void OnStart() => UpdateAnchorPositions();

    protected override void OnFrame()
    {
        OverlapSeparation.Part(_shapes, _holes);
        if (Paused || !mTryNextStepFlag)
            return;
        mTryNextStepFlag = false;
        TryNextStep();
    }

    /// <returns>False when the levels of this game are there already, or can't be read.</returns>
    public bool Load(string gameType)
    {
        GameType = gameType;
        return LoadData($"{gameType.ToLowerInvariant()}.xml");
    }

    /// <inheritdoc cref="Load"/>
    public bool LoadData(string fileName)
    {
        Log.Info($"Open File '{fileName}'");
        if (fileName == FileName)
        {
            Log.Info($"File already opened  '{fileName}'");
            return false;
        }
        FileName = fileName;
        if (!_levels.Load(PathEx.Combine(LevelDownloader.LevelsDir, fileName)))
            return false;
        UpdateAnchorPositions();
        return true;
    }

    /// <summary>Clears the field and plays a level from its first step; the last level instead of one that the file lacks.</summary>
    public bool StartLevel(int levelId)
    {
        StopCoroutines();
        (_isStepGeneration, mTryNextStepFlag) = (false, false);
        FreeAll();

        LevelId = _levels.ContainsKey(levelId) ? levelId : _levels.Select(level => level.Id).DefaultIfEmpty(1).Max();
        StepId = 1;
        GenerateStep();
        _userPreferences?.Set(GameType, LevelId);
        _userPreferences?.Save();
        Log.Info("StartLevel");
        return true;
    }

    /// <summary>Brings in the pieces of the present step, one after the other.</summary>
    /// <returns>False when there is no such step.</returns>
    public bool GenerateStep()
    {
        if (Step is not { } step)
            return false;
        StartCoroutine(BringIn(step));
        return true;
    }

    private IEnumerator<Wait> BringIn(Step step)
    {
        _isStepGeneration = true;
        for (var i = 0; i < step.Count; i++)
        {
            if (step[i].IsHole)
            {
                if (CreateHole(step[i]) is not { } hole)
                    continue;
                _sfxManager?.Play(mShowHoleClip, loop: false, ShowVolume);
                while (hole.Mode == HoleMode.Appear)
                    yield return Wait.NextFrame;
            }
            else if (CreateShape(step[i]) is { } shape)
            {
                _sfxManager?.Play(mShowShapeClip, loop: false, ShowVolume);
                while (shape.Mode == ShapeMode.Appear)
                    yield return Wait.NextFrame;
            }
        }
        foreach (var shape in _shapes)
            shape.Fly();
        foreach (var hole in _holes)
            hole.Fly();
        _isStepGeneration = false;
        // No piece may ever find a partner here: then no fit would lead on.
        mTryNextStepFlag = true;
    }

    /// <summary>Null without a template for its form.</summary>
    public Shape? CreateShape(ShapeEntity entity)
    {
        if (Make<Shape>(mShapePool, entity) is not { } shape)
            return null;
        Add(shape);
        shape.Appear();
        return shape;
    }

    /// <inheritdoc cref="CreateShape"/>
    public Hole? CreateHole(ShapeEntity entity)
    {
        if (Make<Hole>(mHolePool, entity) is not { } hole)
            return null;
        Add(hole);
        return hole;
    }

    private T? Make<T>(ObjectPool? pool, ShapeEntity entity) where T : DriftingPiece
    {
        if (Take<T>(pool, entity.FormId) is not { } piece)
            return null;
        (piece.SizeId, piece.ColorId) = (entity.SizeId, entity.ColorId);
        piece.Color = mShapeColors?.GetColor(entity.ColorId) ?? Color.White;
        piece.Scale = mShapeSizes?.GetScale(entity.SizeId) ?? 1;
        piece.Speed = mShapeSpeeds?.GetValue(entity.SpeedId) ?? 1;
        piece.Direction = GetDirection(entity.Direction);
        piece.Transform.Position = FindPlace(GetScaledPosition(entity.Position), piece.Radius);
        return piece;
    }

    private Vector2 FindPlace(Vector2 wanted, float radius)
    {
        _places.Clear(Rect.Between(_anchors[EntityAnchor.BottomLeft], _anchors[EntityAnchor.TopRight]), _corner);
        foreach (var shape in _shapes)
            _places.Take(shape);
        foreach (var hole in _holes)
            _places.Take(hole);
        return _places.Near(wanted, radius);
    }

    private protected override void OnShapeFixing(Shape shape, Hole hole)
    {
        _shapeAudio?.PlayShapeSound(shape, OnShapeAudioStop);
        base.OnShapeFixing(shape, hole);
    }

    private void OnShapeAudioStop() => mTryNextStepFlag = true;

    private protected override void OnShapeDisappear(Shape shape)
    {
        base.OnShapeDisappear(shape);
        mTryNextStepFlag = true;
    }

    private protected override void OnHoleDisappeared(Hole hole)
    {
        base.OnHoleDisappeared(hole);
        mTryNextStepFlag = true;
    }

    /// <summary>Whether nothing on the field can be fitted any more.</summary>
    public bool CheckNextStep() => !_isStepGeneration && FindPair() == null;

    /// <summary>A shape with its hole, those included that are on their way out.</summary>
    internal override (Shape Shape, Hole Hole)? FindPair(Predicate<Shape>? isMeant = null)
    {
        foreach (var hole in _holes)
            foreach (var shape in _shapes)
                if (shape.Matches(hole) && isMeant?.Invoke(shape) != false)
                    return (shape, hole);
        return null;
    }

    /// <summary>Goes on to the next step, or ends the level once the field is empty.</summary>
    /// <returns>False while something can still be fitted.</returns>
    public bool TryNextStep()
    {
        if (!CheckNextStep())
            return false;
        var step = Step;
        if (step == null || (!step.IsFinal && Level!.ContainsKey(StepId + 1)))
        {
            StepId++;
            GenerateStep();
            return true;
        }
        // What is left has no partner, and none will come.
        foreach (var shape in _shapes)
            shape.Disappear();
        foreach (var hole in _holes)
            hole.Disappear();
        if (_shapes.Count == 0 && _holes.Count == 0 && !IsTalking)
            LevelCompleteEvent.Raise(this);
        return true;
    }

    /// <summary>Diagonals have a length of 2: what moves along them is twice as fast.</summary>
    public Vector2 GetDirection(EntityDirection direction) => direction switch
    {
        EntityDirection.Up => (0, 1),
        EntityDirection.Down => (0, -1),
        EntityDirection.Left => (-1, 0),
        EntityDirection.Right => (1, 0),
        EntityDirection.UpLeft => (-Diagonal, Diagonal),
        EntityDirection.UpRight => (Diagonal, Diagonal),
        EntityDirection.DownLeft => (-Diagonal, -Diagonal),
        EntityDirection.DownRight => (Diagonal, -Diagonal),
        _ => Vector2.Zero,
    };

    /// <summary>Where a position of a level file lies in the world.</summary>
    public Vector2 GetScaledPosition(Vector2 position) =>
        (position.X * _anchors[EntityAnchor.MiddleRight].X * WidthShare, position.Y);

    public Vector2 GetAnchorPosition(EntityAnchor anchor, Vector2 position) => position + _anchors[anchor];

    public void UpdateAnchorPositions() => _anchors.Update();
}
