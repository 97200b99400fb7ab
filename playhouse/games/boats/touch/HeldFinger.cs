namespace Playhouse.Games.Boats;

/// <summary>A finger since it came down. Places are pixels of the screen.</summary>
internal class HeldFinger(int fingerId, Vector2 startPos)
{
    // A longer touch, or one that goes farther, is no click.
    public const float ClickDelayMax = 0.15f;

    /// <summary>Seconds of a tap on what can also be dragged: a small child's tap takes its time.</summary>
    public const float SlowClickDelayMax = 0.4f;
    private const float ClickWay = Screen.Height * 0.1f;

    private readonly float _startTime = Clock.Time;
    private readonly Vector2 _startPos = startPos;

    /// <summary>It was too far from where it came down for a click, and may be back there.</summary>
    private bool _hasGoneFar;

    public int FingerId => fingerId;

    public Vector2 Pos
    {
        get;
        set
        {
            field = value;
            _hasGoneFar |= Vector2.Distance(_startPos, value) >= ClickWay;
        }
    } = startPos;

    public bool IsClickWithin(float seconds) => !_hasGoneFar && Clock.Time - _startTime < seconds;

    /// <summary>Asked in every frame of a touch, so without garbage.</summary>
    public static T? Find<T>(List<T> fingers, int finger) where T : HeldFinger
    {
        foreach (var held in fingers)
            if (held.FingerId == finger)
                return held;
        return null;
    }
}
