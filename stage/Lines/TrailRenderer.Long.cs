namespace Stage;

// A trail that stays for ever may have thousands of points: only those that a camera sees are drawn.
public sealed partial class TrailRenderer
{
    private const int PointsASection = 32;

    /// <summary>Around all places where it has been.</summary>
    private Bounds? _reached;

    public override Bounds WorldBounds
    {
        get
        {
            if (!float.IsInfinity(Life) || _reached is not { } reached)
                return base.WorldBounds;
            reached.Size += new Vector3(Width, Width);
            return reached;
        }
    }

    private void LayWhereSeen(RibbonBuilder ribbon, Painter painter, int newest, int oldest)
    {
        int? start = null;
        for (var first = newest; first > oldest; first -= PointsASection)
        {
            var last = Math.Max(oldest, first - PointsASection);
            if (!painter.Sees(BoundsOf(first, last)))
            {
                Draw();
                continue;
            }
            if (start == null)
                ribbon.Begin(this);
            start ??= first;
            for (var i = first; i >= last; i--)
                ribbon.Add(_points[i].Place);
        }
        Draw();

        void Draw()
        {
            if (start is { } seen)
                ribbon.Draw(painter, Space, -_points[seen].Way);
            start = null;
        }
    }

    /// <summary>However it winds in between, no point lies farther from another than the way between them.</summary>
    private Bounds BoundsOf(int first, int last)
    {
        var reach = 2 * (_points[first].Way - _points[last].Way) + Width;
        return new Bounds(_points[first].Place, (reach, reach, 0));
    }
}
