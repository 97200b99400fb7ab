namespace Playhouse.Shell;

/// <summary>Lets three pieces of scenery slide behind a scroll view without end. A camera may see as much as two of them.</summary>
public sealed class Parallax : Component
{
    /// <summary>The share of the way through the view for which the scenery moves by a piece at a <see cref="_speed"/> of 1.</summary>
    internal const float X = 0.333f;

    private const int Pieces = 3;

    internal float _speed = 1;

    /// <summary>The width of a piece, in world units.</summary>
    internal float _step;
    internal ScrollView _scrollRect = null!;
    internal Transform part1 = null!;
    internal Transform part2 = null!;
    internal Transform part3 = null!;

    private float _lastScrollPosition;

    protected override void OnWake() => Place(0);

    // What it slides behind has moved by then.
    protected override void OnLateFrame()
    {
        var position = _scrollRect.HorizontalShare;
        if (position == _lastScrollPosition)
            return;
        _lastScrollPosition = position;
        Place(-position * _speed * _step / X);
    }

    private void Place(float way)
    {
        Place(part1, way - _step);
        Place(part2, way);
        Place(part3, way + _step);
    }

    /// <summary>A piece that leaves at one side comes in at the other.</summary>
    private void Place(Transform part, float x)
    {
        var round = Pieces * _step;
        part.LocalPosition = part.LocalPosition.WithX(Calc.Repeat(x + round / 2, round) - round / 2);
    }
}
