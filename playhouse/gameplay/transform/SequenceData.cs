namespace Playhouse.Gameplay;

/// <summary>A way through several places, scales or angles, perhaps again and again.</summary>
public class SequenceData : DurationlyVector3Array
{
    internal Ease _easeType = Ease.Linear;
    internal Loop _loopingType = Loop.Restart;

    /// <summary>Each step is a way from where the last one ended.</summary>
    internal bool _isRelative;

    /// <summary>A negative number never ends.</summary>
    internal int _loopsCount = 1;

    public Ease EaseType => _easeType;
    public Loop LoopingType => _loopingType;
    public bool IsRelative => _isRelative;
    public int LoopsCount => _loopsCount;
}
