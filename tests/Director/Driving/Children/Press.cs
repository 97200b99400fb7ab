using Stage;

namespace Director;

/// <summary>What a finger does from touching to lifting, as the hand shows it.</summary>
internal sealed class Press
{
    /// <summary>In pixels. A shorter way is none.</summary>
    private const float ShortestWay = 40;

    /// <summary>In pixels.</summary>
    private const float Near = 60;

    /// <summary>Seconds.</summary>
    private const float LongestTap = 2;

    private readonly List<(Vector2 Point, float Seconds)> _way = [];

    public Vector2 Start => _way[0].Point;

    public Vector2 End => _way[^1].Point;

    public bool IsDrag => _way.Exists(step => Distance(step.Point, Start) > ShortestWay);

    /// <summary>The finger stays down on one spot.</summary>
    public bool IsHeld => !IsDrag && Seconds > LongestTap;

    /// <summary>Points, and the seconds for which the finger was there.</summary>
    public IReadOnlyList<(Vector2 Point, float Seconds)> Way => _way;

    public float Seconds => _way.Sum(step => step.Seconds);

    /// <summary>A tap.</summary>
    public static Press At(Vector2 point)
    {
        var tap = new Press();
        tap.Add(point, 0.15f);
        return tap;
    }

    public void Add(Vector2 point, float seconds) => _way.Add((point, seconds));

    public bool BeginsAt(Vector2 point) => Distance(point, Start) < ShortestWay;

    /// <summary>Whether a child would call it the same: about the same way, in about the same place.</summary>
    public bool IsLike(Press other) => Distance(Start, other.Start) < Near && Distance(End, other.End) < Near;

    public override string ToString() => IsDrag ? $"drag {Start.X:0} {Start.Y:0} {End.X:0} {End.Y:0}" : $"tap {Start.X:0} {Start.Y:0}";

    private static float Distance(Vector2 one, Vector2 other) => Vector2.Distance(one, other);
}
