namespace Stage;

/// <summary>A flat band along a row of points: a <see cref="LineRenderer"/> or a <see cref="TrailRenderer"/>.</summary>
public abstract class Stroke : Renderer
{
    private static readonly PerRun<RibbonBuilder> _ribbon = new(static () => new RibbonBuilder());

    private protected Stroke() { }

    /// <summary>In units; <see cref="Widths"/> varies it.</summary>
    public float Width { get; set; } = 0.1f;

    /// <summary>Factors of the width from start (0) to end (1), as in <c>Curve.Line((0, 1), (1, 0))</c>; null keeps it even.</summary>
    public Curve? Widths { get; set; }

    /// <summary>Colors from start (0) to end (1), each multiplied with <see cref="Renderer.Color"/>.</summary>
    public Gradient? Colors { get; set; }

    /// <summary>A picture that runs along, its upper edge on the left side; null for plain color.</summary>
    public Sprite? Sprite { get; set; }

    /// <summary>
    /// The picture keeps its proportions and comes again and again, instead of stretching over the whole length. It has to
    /// be one that repeats; the offset of the line's material scrolls it.
    /// </summary>
    public bool RepeatsSprite { get; set; }

    public bool HasRoundEnds { get; set; } = true;

    public override Bounds WorldBounds
    {
        get
        {
            if (PointCount == 0)
                return new Bounds(Transform.Position, Vector3.Zero);
            var space = Space;
            Vector3 min = space.Point(PointAt(0)), max = min;
            for (var i = 1; i < PointCount; i++)
            {
                var point = space.Point(PointAt(i));
                min = Vector3.Min(min, point);
                max = Vector3.Max(max, point);
            }
            var breadth = Width * WidestFactor * MathF.Max(space.XAxis.Length, space.YAxis.Length);
            return new Bounds((min + max) / 2, max - min + new Vector3(breadth, breadth));
        }
    }

    /// <summary>Where its points are counted from.</summary>
    private protected abstract Matrix Space { get; }

    private protected abstract int PointCount { get; }

    private protected abstract Vector3 PointAt(int index);

    /// <summary>Nothing changes between start and end.</summary>
    internal bool IsEven => Widths == null && Colors == null;

    internal float HalfWidthAt(float share) => Math.Max(0, Width * (Widths?.At(share) ?? 1)) / 2;

    internal Color32 TintAt(float share) => Colors == null ? Tint : Premultiply(Color * Colors.At(share));

    private float WidestFactor
    {
        get
        {
            var most = Widths == null ? 1f : 0;
            for (var i = 0; i < Widths?.Count; i++)
                most = Math.Max(most, Widths[i].Value);
            return most;
        }
    }

    protected internal sealed override void Paint(Painter painter)
    {
        if (Width <= 0 || Color.A <= 0)
            return;
        var ribbon = _ribbon.Value;
        Lay(ribbon, painter);
        ribbon.End();
    }

    /// <summary>Lays the ribbon along its points, from start to end.</summary>
    private protected abstract void Lay(RibbonBuilder ribbon, Painter painter);
}
