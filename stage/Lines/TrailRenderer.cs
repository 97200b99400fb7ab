namespace Stage;

/// <summary>
/// A line that its object leaves behind in the world. It starts at the object; widths and colors run with its age, or
/// along its length when it stays for ever.
/// </summary>
[HookOrder(BehindAllThatMoves)]
public sealed partial class TrailRenderer : Stroke
{
    private const int BehindAllThatMoves = 10_000;

    // The oldest first. While it is drawn, the last one goes with the object.
    private readonly List<TrailPoint> _points = [];
    private bool _isDrawing;

    /// <summary>Seconds of game time until a place has faded; infinite for ever.</summary>
    public float Life { get; set; } = 1;

    /// <summary>Least distance between two of its points.</summary>
    public float PointDistance { get; set; } = 0.1f;

    /// <summary>Switched off, what is there fades. Switched on again, a new piece begins where the object is.</summary>
    public bool Emits { get; set; } = true;

    private protected override Matrix Space => Matrix.Identity;

    private protected override int PointCount => _points.Count;

    private protected override Vector3 PointAt(int index) => _points[index].Place;

    private double Now => SceneObject.Host.Clock.GameTime;

    /// <summary>Forgets all that is drawn; for an object that jumps to another place.</summary>
    public void Clear()
    {
        _points.Clear();
        _isDrawing = false;
        _reached = null;
    }

    internal override void Leave()
    {
        base.Leave();
        Clear();
    }

    protected internal override void OnLateFrame()
    {
        Forget();
        if (Emits)
            Follow();
        _isDrawing = Emits;
    }

    private protected override void Lay(RibbonBuilder ribbon, Painter painter)
    {
        for (var newest = _points.Count - 1; newest >= 0;)
        {
            var oldest = newest;
            while (!_points[oldest].Begins && oldest > 0)
                oldest--;
            if (float.IsInfinity(Life) && IsEven && (Sprite == null || RepeatsSprite))
            {
                LayWhereSeen(ribbon, painter, newest, oldest);
                newest = oldest - 1;
                continue;
            }
            ribbon.Begin(this);
            for (var i = newest; i >= oldest; i--)
                ribbon.Add(PlaceOf(i), Math.Min(1, AgeOf(i)));
            if (float.IsInfinity(Life))
                ribbon.ShareByLength();
            ribbon.Draw(painter, Space, -_points[newest].Way);
            newest = oldest - 1;
        }
    }

    /// <summary>A place that has faded already marks how far the piece to the next one is left.</summary>
    private Vector3 PlaceOf(int index)
    {
        var place = _points[index].Place;
        if (AgeOf(index) <= 1 || index + 1 == _points.Count)
            return place;
        var newer = AgeOf(index + 1);
        return Calc.Lerp(_points[index + 1].Place, place, (1 - newer) / (AgeOf(index) - newer));
    }

    /// <summary>As a share of its life.</summary>
    private float AgeOf(int index) => (float)(Now - _points[index].Time) / Math.Max(Life, 0.001f);

    private void Follow()
    {
        var place = Transform.Position;
        _reached = _reached?.With(place) ?? new Bounds(place, Vector3.Zero);
        if (!_isDrawing)
        {
            _points.Add(new TrailPoint(place, Now, Way: 0, Begins: true));
            _points.Add(new TrailPoint(place, Now, Way: 0, Begins: false));
            return;
        }
        var last = _points[^2];
        var distance = Vector3.Distance(last.Place, place);
        _points[^1] = new TrailPoint(place, Now, last.Way + distance, Begins: false);
        if (distance >= PointDistance)
            _points.Add(_points[^1]);
    }

    private void Forget()
    {
        // The last two belong to the piece that is being drawn.
        var most = _points.Count - (_isDrawing ? 2 : 0);
        var gone = 0;
        while (gone < most && AgeOf(gone) >= 1 && HasFadedBehind(gone))
            gone++;
        _points.RemoveRange(0, gone);
    }

    private bool HasFadedBehind(int index) =>
        index + 1 == _points.Count || _points[index + 1].Begins || AgeOf(index + 1) >= 1;
}
