namespace Stage;

/// <summary>A text, on a canvas or in the world. Its sizes are pixels in both; 100 of them are a unit of the world.</summary>
public sealed class Label : InterfaceElement
{
    private readonly TextBlock _block = new();
    private readonly TextPicture _picture = new();
    private ShapedText? _shaped;
    private bool _isSet;
    private Rect _area;
    private float _sharpness;
    private float _lastSharpness;

    /// <summary>May hold the marks <c>&lt;color=#rrggbb&gt;</c> and <c>&lt;size=N&gt;</c>, each up to its end mark.</summary>
    public string Text
    {
        get;
        set
        {
            if (field == value)
                return;
            field = value;
            Reshape();
        }
    } = "";

    /// <summary>False shows marks as they are written.</summary>
    public bool ReadsMarks { get; set { field = value; Reshape(); } } = true;

    /// <summary>One of <see cref="Fonts"/>; "" is the first.</summary>
    public string Font { get; set { field = value; Reshape(); } } = "";

    /// <summary>In pixels.</summary>
    public float FontSize { get; set { field = value; Reset(); } } = 40;

    /// <summary>When above 0, the text takes the largest size up to this at which it fits its rectangle, instead of <see cref="FontSize"/>.</summary>
    public float LargestSize { get; set { field = value; Reset(); } }

    public Alignment Alignment { get; set { field = value; Reset(); } } = Alignment.Center;

    /// <summary>1 is the font's own.</summary>
    public float LineSpacing { get; set { field = value; Reset(); } } = 1;

    /// <summary>Lines end at the rectangle's width. Otherwise only where the text says so.</summary>
    public bool Wraps { get; set { field = value; Reset(); } }

    /// <summary>Of the text in one go, without wrapping and shrinking.</summary>
    public float PreferredWidth => Measure(float.PositiveInfinity).X;

    /// <summary>At the rectangle's present width, without shrinking.</summary>
    public float PreferredHeight => Measure(Wraps ? Area.Width : float.PositiveInfinity).Y;

    public override Bounds WorldBounds
    {
        get
        {
            Renew();
            return default;
        }
    }

    protected internal override void Paint(Painter painter)
    {
        if (Text == "" || Color.A <= 0)
            return;
        Sharpen(1);
        Renew();
        _picture.Paint(painter, Material, Transform.World, Color);
    }

    private ShapedText Shaped => _shaped ??= new ShapedText(Text, ReadsMarks, Fonts.Get(Font));

    private Rect Area => default;

    private float FullSize => LargestSize > 0 ? LargestSize : FontSize;

    private void Reshape()
    {
        _shaped = null;
        Reset();
    }

    private void Reset() => _isSet = false;

    private Vector2 Measure(float width)
    {
        // The picture is set anew afterwards, since it shares the lines.
        Reset();
        _block.Fill(Shaped, FullSize, 1, width, LineSpacing);
        return new Vector2(_block.Width, _block.Height);
    }

    /// <summary>Letters are drawn at the size at which they are seen, but not anew for each frame in which that changes.</summary>
    private void Sharpen(float sharpness)
    {
        var isSteady = MathF.Abs(sharpness - _lastSharpness) < 0.001f * sharpness;
        _lastSharpness = sharpness;
        if (sharpness != _sharpness && (isSteady || sharpness > _sharpness * 1.3f))
        {
            _sharpness = sharpness;
            Reset();
        }
    }

    private void Renew()
    {
        var area = Area;
        if (_isSet && area == _area)
            return;
        (_isSet, _area) = (true, area);
        if (LargestSize > 0)
            _block.FillLargest(Shaped, LargestSize, area.Size, Wraps, LineSpacing);
        else
            _block.Fill(Shaped, FontSize, 1, Wraps ? area.Width : float.PositiveInfinity, LineSpacing);
        _picture.Fill(Shaped, _block, area, Alignment, LineSpacing, 1, _sharpness);
    }
}
