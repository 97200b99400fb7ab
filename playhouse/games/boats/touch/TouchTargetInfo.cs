namespace Playhouse.Games.Boats;

/// <summary>A target with the fingers that it holds.</summary>
internal sealed class TouchTargetInfo(ITouchTarget target, int touchPriority, bool swallowsTouches)
{
    private const int MaxFingers = 10;

    private readonly List<HeldFinger> _fingers = [];

    public ITouchTarget Target => target;

    public int TouchPriority => touchPriority;

    /// <summary>Keeps a finger that it takes from the targets after it, below the same collider.</summary>
    public bool SwallowsTouches => swallowsTouches;

    public HeldFinger? Find(int finger) => HeldFinger.Find(_fingers, finger);

    public void Take(int finger, Vector2 position)
    {
        if (_fingers.Count < MaxFingers)
            _fingers.Add(new HeldFinger(finger, position));
    }

    /// <returns>The finger, if it held it.</returns>
    public HeldFinger? Release(int finger)
    {
        var held = Find(finger);
        if (held != null)
            _fingers.Remove(held);
        return held;
    }
}
