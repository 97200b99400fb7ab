namespace Playhouse.Shell;

/// <summary>Lets three pieces of scenery slide behind a scroll view without end. No camera may see more than two of them side by side.</summary>
public sealed class Parallax : Component
{
    private const int Pieces = 3;

    /// <summary>The share of the row for which the scenery moves by a piece at a <see cref="_speed"/> of 1.</summary>
    private const float X = 0.333f;

    internal float _speed = 1;

    /// <summary>The width of a piece, in world units.</summary>
    internal float _step;
    internal ScrollView _scrollRect = null!;
    internal Transform part1 = null!;
    internal Transform part2 = null!;
    internal Transform part3 = null!;

    private float _lastScrollPosition;

    /// <summary>From where the pieces stood at first.</summary>
    private float _way;

    protected override void OnWake() => Place();

    protected override void OnStart() => _lastScrollPosition = _scrollRect.HorizontalShare;

    // The row has moved by then.
    protected override void OnLateFrame()
    {
        var position = _scrollRect.HorizontalShare;
        if (position == _lastScrollPosition)
            return;
        _way = Calc.Repeat(_way + (_lastScrollPosition - position) * _speed * _step / X, Pieces * _step);
        _lastScrollPosition = position;
        Place();
    }

    private void Place()
    {
        Place(part1, -_step);
        Place(part2, 0);
        Place(part3, _step);
    }

    /// <summary>A piece that leaves at one side comes in at the other.</summary>
    private void Place(Transform part, float home)
    {
        var half = Pieces * _step / 2;
        part.LocalPosition = part.LocalPosition.WithX(Calc.Repeat(home + _way + half, 2 * half) - half);
    }
}
