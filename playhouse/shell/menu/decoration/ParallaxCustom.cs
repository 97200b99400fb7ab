namespace Playhouse.Shell;

/// <summary>A strip of three parts that slides behind a scroll view without end: the part that leaves comes in at the other side.</summary>
public sealed class ParallaxCustom : Component
{
    /// <summary>The width of a part, in world units.</summary>
    internal float _step;

    internal ScrollView _scrollRect = null!;
    internal Part part1 = null!;
    internal Part part2 = null!;
    internal Part part3 = null!;

    /// <summary>How far the strip slides while the view is scrolled from one end to the other.</summary>
    private const float WholeWay = 5;

    private const float StepsUntilOut = 1.5f;

    private Part[] parts = [];
    private Vector2 _lastScrollPosition;

    public enum MoveDirection
    {
        MoveRight,
        None,
        MoveLeft,
    }

    protected override void OnWake()
    {
        parts = [part1, part2, part3];
        part1.X = -_step;
        part2.X = 0;
        part3.X = _step;
    }

    protected override void OnFrame()
    {
        var position = _scrollRect.Share;
        var way = (_lastScrollPosition.X - position.X) * WholeWay;
        _lastScrollPosition = position;
        if (way == 0)
            return;

        BringRound(way);
        foreach (var part in parts)
            part.X = Calc.Lerp(part.X + way, part.X, Clock.FrameTime);
    }

    /// <summary>Counted from the left, as they stand now.</summary>
    public Part GetPart(int i) => parts[i];

    /// <summary>Shifts them by one place, in the array itself; what falls out at one end comes in at the other.</summary>
    public static Part[] CycleParts(MoveDirection direction, Part[] parts)
    {
        if (direction == MoveDirection.MoveLeft)
            for (var i = 1; i < parts.Length; i++)
                (parts[i - 1], parts[i]) = (parts[i], parts[i - 1]);
        else
            for (var i = parts.Length - 1; i > 0; i--)
                (parts[i - 1], parts[i]) = (parts[i], parts[i - 1]);
        return parts;
    }

    private void BringRound(float way)
    {
        var (first, last) = (parts[0], parts[^1]);
        if (way > 0 && last.X > StepsUntilOut * _step)
        {
            last.X = first.X - _step;
            CycleParts(MoveDirection.MoveRight, parts);
        }
        else if (way < 0 && first.X < -StepsUntilOut * _step)
        {
            first.X = last.X + _step;
            CycleParts(MoveDirection.MoveLeft, parts);
        }
    }

    public sealed class Part
    {
        internal int _index;
        internal Transform _transform = null!;

        public int Index => _index;

        internal float X
        {
            get => _transform.Position.X;
            set => _transform.Position = (value, _transform.Position.Y);
        }
    }
}
