namespace Playhouse.Games.Boats;

/// <summary>A target with the fingers that it holds.</summary>
internal sealed class TouchTargetInfo(ITouchTarget target, int touchPriority, bool swallowsTouches)
{
    private const int MostFingers = 10;

    private readonly List<int> fingerId = new(MostFingers);
    private float _startTime;

    public ITouchTarget Target => target;

    public int TouchPriority => touchPriority;

    /// <summary>Keeps a finger that it takes from the targets after it, below the same collider.</summary>
    public bool SwallowsTouches => swallowsTouches;

    public Vector2 StartPos { get; private set; }

    public Vector2 Position { get; set; }

    public bool IsClick => Press.IsClick(_startTime, StartPos, Position);

    public bool Holds(int finger) => fingerId.Contains(finger);

    public void Take(int finger, Vector2 position)
    {
        StartPos = Position = position;
        _startTime = Clock.Time;
        if (fingerId.Count < MostFingers)
            fingerId.Add(finger);
    }

    public void Release(int finger) => fingerId.RemoveAll(held => held == finger);
}
