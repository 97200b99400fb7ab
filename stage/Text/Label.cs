namespace Stage;

/// <summary>
/// A text, on a canvas or in the world. It draws its letters at the size at which they are seen. Hebrew and Arabic are given
/// as they are typed, and run from right to left by themselves.
/// </summary>
public sealed class Label : UiElement
{
    // Accents and slanted ends reach this far out of their lines, as a share of the text's height.
    private const float Overhang = 0.25f;

    private readonly TextBlock _block = new();
    private readonly TextLetters _letters = new();
    private readonly TextMesh _mesh = new();
    private readonly TextMesh _outline = new();
    private readonly TextBlock _measured = new();
    private ShapedText? _shaped;
    private bool _hasLines;
    private bool _hasPicture;
    private bool _areLettersMoved;
    private Rect _area;
    private float _sharpness;

    // What the closest camera needs, in this picture and in the one before.
    private float _sharpest;
    private float _lastSharpest;
    private int _lastSeenIn;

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
    public bool ReadsMarkup { get; set { field = value; Reshape(); } } = true;

    /// <summary>One of <see cref="Fonts"/>; "" is the first.</summary>
    public string Font { get; set { field = value; Reshape(); } } = "";

    /// <summary>Height of the font, in pixels.</summary>
    public float FontSize { get; set { field = value; Resize(); } } = 40;

    /// <summary>
    /// Above 0 it goes before <see cref="FontSize"/>: the text takes the largest size up to this at which it fits its rectangle.
    /// </summary>
    public float MaxFontSize { get; set { field = value; Resize(); } }

    public Alignment Alignment { get; set { field = value; _hasLines = false; } } = Alignment.Center;

    /// <summary>1 is the font's own.</summary>
    public float LineSpacing { get; set { field = value; Resize(); } } = 1;

    /// <summary>Lines end at the rectangle's sides; otherwise only where the text says so.</summary>
    public bool Wraps { get; set { field = value; Resize(); } }

    /// <summary>Width of an outline around each letter, in pixels; it shrinks with the text. 0 for none.</summary>
    public float Outline { get; set { field = value; _hasPicture = false; } }

    /// <summary>Fades with the text.</summary>
    public Color OutlineColor { get; set; } = Color.Black;

    /// <summary>The lines from top to bottom. Each tells which <see cref="Letters"/> stand in it.</summary>
    public ReadOnlySpan<TextLine> Lines
    {
        get
        {
            SetLines();
            return _block.Lines;
        }
    }

    /// <summary>
    /// The letters in the order of reading, spaces included. What code makes of them lasts until there is another text:
    /// <c>foreach (ref var letter in label.Letters) letter.Angle = 10;</c>
    /// </summary>
    public Span<TextLetter> Letters
    {
        get
        {
            SetLines();
            _areLettersMoved = true;
            return _letters.All;
        }
    }

    /// <summary>The text's width at its full size, when lines end only where the text says so.</summary>
    public float PreferredWidth => Measure(float.PositiveInfinity).X;

    /// <summary>The text's height at its full size, in the rectangle's present width.</summary>
    public float PreferredHeight => Measure(WidthOf(Rect.Size)).Y;

    public override Vector2? OwnSize => Measure(float.PositiveInfinity);

    public override Bounds WorldBounds
    {
        get
        {
            SetLines();
            var margin = _block.Height * Overhang + Outline;
            if (_areLettersMoved)
                foreach (ref readonly var letter in _letters.All)
                    margin = MathF.Max(margin, letter.Reach + Outline);
            var text = _block.PlaceIn(_area, Alignment);
            return PixelSpace.BoundsOf(new Rect(text.X - margin, text.Y - margin, text.Width + margin * 2, text.Height + margin * 2));
        }
    }

    public override SizeRequest SizeRequestOn(Axis axis) => new(0, axis == Axis.X ? PreferredWidth : PreferredHeight);

    /// <summary>Sets the text, and makes garbage only when it is another one: for numbers that are written in every frame.</summary>
    public void SetText(ReadOnlySpan<char> text)
    {
        if (!text.SequenceEqual(Text))
            Text = text.ToString();
    }

    /// <summary>Finds the places for a caret in a text of one line that keeps its <see cref="FontSize"/>.</summary>
    internal void FindCarets(CaretPlaces places) => places.Fill(Shaped, Text.Length, FontSize);

    protected internal override void Paint(Painter painter)
    {
        if (Text == "" || Color.A <= 0)
            return;
        var space = PixelSpace;
        var sharpness = painter.PixelsPerUnit(space);
        if (sharpness <= 0)
            return;
        Sharpen(sharpness);
        SetLines();
        if (!_hasPicture)
            DrawGlyphs();

        var letters = _letters.All;
        foreach (ref readonly var quad in _outline.Quads)
            Paint(painter, quad, space, letters[quad.Letter],
                OutlineColor.WithAlpha(OutlineColor.A * Color.A * letters[quad.Letter].Color.A));
        foreach (ref readonly var quad in _mesh.Quads)
        {
            var color = quad.Color is { } own ? own.WithAlpha(own.A * Color.A) : Color;
            Paint(painter, quad, space, letters[quad.Letter], color * letters[quad.Letter].Color);
        }
    }

    private void Paint(Painter painter, in TextQuad quad, in Matrix space, in TextLetter letter, Color color) =>
        painter.Quad(Material, quad.Texture, letter.Move(space), quad.Shape, quad.Source, Premultiply(color));

    private void DrawGlyphs()
    {
        _hasPicture = true;
        _mesh.Fill(_block, _letters.All, _sharpness);
        if (Outline > 0)
            _outline.Fill(_block, _letters.All, _sharpness, Outline * _block.Shrinkage);
        else
            _outline.Clear();
    }

    private ShapedText Shaped => _shaped ??= new ShapedText(Text, ReadsMarkup, Fonts.Get(Font));

    private void Reshape()
    {
        _shaped = null;
        _letters.Clear();
        _areLettersMoved = false;
        Resize();
    }

    private void Resize()
    {
        _hasLines = false;
        ContentChanged();
    }

    private Vector2 Measure(float width)
    {
        _measured.Fill(Shaped, MaxFontSize > 0 ? MaxFontSize : FontSize, 1, width, LineSpacing);
        return new Vector2(_measured.Width, _measured.Height);
    }

    private float WidthOf(Vector2 room) => Wraps ? room.X : float.PositiveInfinity;

    private void SetLines()
    {
        var area = Rect.Shape;
        if (_hasLines && area == _area)
            return;
        _area = area;
        _hasLines = true;
        _hasPicture = false;
        if (MaxFontSize > 0)
            _block.FillLargest(Shaped, MaxFontSize, area.Size, Wraps, LineSpacing);
        else
            _block.Fill(Shaped, FontSize, 1, WidthOf(area.Size), LineSpacing);
        _letters.Place(_block, area, Alignment);
    }

    /// <summary>While it grows, letters are drawn anew only at each doubling; at rest they get their exact size.</summary>
    private void Sharpen(float sharpness)
    {
        if (_lastSeenIn != SeenIn)
        {
            _lastSeenIn = SeenIn;
            _lastSharpest = _sharpest;
            _sharpest = 0;
        }
        if (sharpness <= _sharpest)
            return;
        _sharpest = sharpness;
        // A slow zoom is no rest: it would draw all letters anew at every size on its way.
        var isAtRest = IsClose(sharpness, _lastSharpest, 0.00001f);
        if (_sharpness == 0 || (isAtRest && !IsClose(sharpness, _sharpness, 0.001f)))
            _sharpness = sharpness;
        else if (!isAtRest && sharpness > _sharpness * 1.3f)
            _sharpness = MathF.Pow(2, MathF.Ceiling(MathF.Log2(sharpness)));
        else
            return;
        _hasPicture = false;
    }

    private static bool IsClose(float a, float b, float share) => MathF.Abs(a - b) <= b * share;
}
