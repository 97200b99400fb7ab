namespace Playhouse.Games.Shapes;

/// <summary>Seam. The field of the games with levels.</summary>
public sealed class GameField : CascadingComponent
{
    internal ObjectPool? mShapePool;
    internal ObjectPool? mHolePool;
    internal TrailManager? mTrails;
    internal ShapeColors? mShapeColors;
    internal ShapeSizes? mShapeSizes;
    internal ShapeSpeeds? mShapeSpeeds;
    internal float mSnapRange = 0.1f;
    internal SoundClip? mShowShapeClip;
    internal SoundClip? mShowHoleClip;

    public string GameType { get; private set; } = "";
    public int LevelId { get; set; }
    public int StepId { get; set; } = 1;
    public Level? Level => null;
    public int LevelCount => 0;
    public bool Paused { get; private set; }
    public EventHandlers<GameField> LevelCompleteEvent { get; } = new();

    public bool Load(string gameType) => false;

    public bool StartLevel(int levelId) => true;

    public void Pause() { }

    public void Continue() { }
}
