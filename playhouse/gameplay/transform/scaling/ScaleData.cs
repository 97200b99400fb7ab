namespace Playhouse.Gameplay;

/// <summary>A way through several scales, perhaps again and again.</summary>
public class ScaleData : Asset
{
    internal Vector2[] _scales = [];

    /// <summary>Seconds for all scales together.</summary>
    internal float _duration;
    internal Ease _easeType = Ease.Linear;
    internal Loop loopType = Loop.Restart;

    /// <summary>A negative number never ends.</summary>
    internal int _loopCount = 1;

    /// <summary>Each scale is added to the one before.</summary>
    internal bool _isRelative;

    public IReadOnlyList<Vector2> Scales => _scales;
    public float Duration => _duration;
    public Ease EaseType => _easeType;
    public Loop LoopType => loopType;
    public int LoopCount => _loopCount;
    public bool IsRelative => _isRelative;
}
