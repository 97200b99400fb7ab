namespace Playhouse.Painting;

// The ways in which it paints. A mode has particles and a loop of its own, unless it is given others.
public partial class MagicPaint
{
    /// <summary>
    /// The <see cref="_BrushSize"/> of modes with soft brushes: their stamps lie close together, however large the brush is.
    /// </summary>
    private const int StrokeSpacing = 5;

    private readonly Dictionary<Sprite, PixelsData> _read = [];
    private PixelsData _brush = new();

    /// <summary>The color of the brush; null for its own colors.</summary>
    private Color32? _brushColor;

    /// <summary>The brushes from which each stamp of <see cref="DrawMode.ScatterPro"/> picks one.</summary>
    private PixelsData[] _brushes = [];

    private Color32[] _customColors = [];
    private bool _picksColors;
    private float _rotateValue;
    private float _scaleValue;
    private Color32[] _pattern = [];
    private Sprite? _patternTile;
    private bool _pastesByTouch = true;
    private RainbowCycle _rainbow;

    private string? DefaultParticlesKey => _DrawMode switch
    {
        DrawMode.Pencil => PaintEffects.Pencil,
        DrawMode.Brush or DrawMode.Sand or DrawMode.Rainbow => PaintEffects.Brush,
        DrawMode.Spray => PaintEffects.Spray,
        DrawMode.Scatter or DrawMode.ScatterPro => PaintEffects.Scatter,
        DrawMode.Rail => PaintEffects.Wipe,
        _ => null,
    };

    private string? DefaultClipName => _DrawMode switch
    {
        DrawMode.Pencil => "pencil",
        DrawMode.Spray or DrawMode.Scatter or DrawMode.ScatterPro or DrawMode.Rail => "spray",
        DrawMode.Brush or DrawMode.Sand or DrawMode.Rainbow => "brush",
        _ => null,
    };

    private Template? DefaultParticles => DefaultParticlesKey is { } key ? Templates.Find(key) : null;
    private SoundClip? DefaultClip => DefaultClipName is { } name ? Content.FindSound(name) : null;

    /// <param name="brushSize">The radius of the line, in pixels of the picture.</param>
    public void UsePencil(int brushSize) => UsePencil(_PaintColor, brushSize);

    public void UsePencil(Color32 color, int brushSize, Template? particles = null, SoundClip? clip = null)
    {
        Begin(DrawMode.Pencil, brushSize, particles, clip);
        _brush = PixelsData.Disc(brushSize, color);
        SetColor(color);
    }

    /// <param name="color">Null for the one that is chosen already, here and below.</param>
    public void UseBrush(Sprite tex, Color32? color = null, Template? particles = null, SoundClip? clip = null)
    {
        Begin(DrawMode.Brush, StrokeSpacing, particles, clip);
        _brush = Read(tex);
        SetColor(color ?? _PaintColor);
    }

    public void UseSpray(Sprite tex, Color32? color = null, Template? particles = null, SoundClip? clip = null)
    {
        Begin(DrawMode.Spray, _BrushSize, particles, clip);
        _brush = Read(tex);
        SetColor(color ?? _PaintColor);
    }

    public void UseScatter(Sprite tex, Color32? color = null, Template? particles = null, SoundClip? clip = null)
    {
        _picksColors = false;
        Begin(DrawMode.Scatter, _BrushSize, particles, clip);
        _brush = Read(tex);
        SetColor(color ?? _PaintColor);
    }

    /// <param name="colors">Each stamp has one of them.</param>
    public void UseScatter(Sprite tex, Color32[] colors, Template? particles = null, SoundClip? clip = null)
    {
        _picksColors = true;
        _customColors = colors;
        Begin(DrawMode.Scatter, _BrushSize, particles, clip);
        _brush = Read(tex);
        _brushColor = null;
    }

    /// <inheritdoc cref="UseScatterPro(Sprite[], Color32, float, float, Template?, SoundClip?)"/>
    public void UseScatterPro(
        Sprite tex, Color32 color, float rotateValue, float scaleValue, Template? particles = null, SoundClip? clip = null) =>
        UseScatterPro([tex], color, rotateValue, scaleValue, particles, clip);

    /// <inheritdoc cref="UseScatterPro(Sprite[], Color32, float, float, Template?, SoundClip?)"/>
    public void UseScatterPro(
        Sprite tex, Color32[] colors, float rotateValue, float scaleValue, Template? particles = null, SoundClip? clip = null) =>
        UseScatterPro([tex], colors, rotateValue, scaleValue, particles, clip);

    /// <param name="texes">Each stamp is one of them.</param>
    /// <param name="rotateValue">At 1, stamps are turned any way; at 0, not at all.</param>
    /// <param name="scaleValue">At 1, stamps have between a fifth of their size and all of it; at 0, always all.</param>
    public void UseScatterPro(
        Sprite[] texes, Color32 color, float rotateValue, float scaleValue, Template? particles = null, SoundClip? clip = null)
    {
        _picksColors = false;
        BeginScatterPro(texes, rotateValue, scaleValue, particles, clip);
        SetColor(color);
    }

    /// <inheritdoc cref="UseScatterPro(Sprite[], Color32, float, float, Template?, SoundClip?)"/>
    public void UseScatterPro(
        Sprite[] texes, Color32[] colors, float rotateValue, float scaleValue, Template? particles = null, SoundClip? clip = null)
    {
        _picksColors = true;
        BeginScatterPro(texes, rotateValue, scaleValue, particles, clip);
        SetColor(_PaintColor, colors);
    }

    public void UseRail(Sprite tex, int brushSize, Color32? color = null, Template? particles = null, SoundClip? clip = null) =>
        UseTile(DrawMode.Rail, tex, brushSize, color, particles, clip);

    /// <param name="pixels">From <see cref="PreReadTex"/>.</param>
    public void UseRail(Color32[] pixels, int brushSize, Color32? color = null, Template? particles = null, SoundClip? clip = null) =>
        UsePixels(DrawMode.Rail, pixels, brushSize, color, particles, clip);

    public void UseSand(Sprite tex, int brushSize, Color32? color = null, Template? particles = null, SoundClip? clip = null) =>
        UseTile(DrawMode.Sand, tex, brushSize, color, particles, clip);

    /// <inheritdoc cref="UseRail(Color32[], int, Color32?, Template?, SoundClip?)"/>
    public void UseSand(Color32[] pixels, int brushSize, Color32? color = null, Template? particles = null, SoundClip? clip = null) =>
        UsePixels(DrawMode.Sand, pixels, brushSize, color, particles, clip);

    public void UsePattern(Sprite tex, int brushSize, Color32? color = null, Template? particles = null, SoundClip? clip = null) =>
        UseTile(DrawMode.Pattern, tex, brushSize, color, particles, clip);

    /// <inheritdoc cref="UseRail(Color32[], int, Color32?, Template?, SoundClip?)"/>
    public void UsePattern(Color32[] pixels, int brushSize, Color32? color = null, Template? particles = null, SoundClip? clip = null) =>
        UsePixels(DrawMode.Pattern, pixels, brushSize, color, particles, clip);

    /// <param name="autoPaster">Whether a touch stamps, or only <see cref="Paster"/>.</param>
    public void UsePaster(Sprite tex, bool autoPaster)
    {
        _DrawMode = DrawMode.Paster;
        _pastesByTouch = autoPaster;
        _brush = Read(tex);
        _brushColor = null;
    }

    public void UseRainbow(Sprite tex, Template? particles = null, SoundClip? clip = null) => UseRainbow(Read(tex), particles, clip);

    public void UseRainbow(int brushSize, Template? particles = null, SoundClip? clip = null) =>
        UseRainbow(PixelsData.Disc(brushSize, _PaintColor), particles, clip);

    /// <summary>
    /// The pixels of a pattern that fills the whole picture, from its lower left on. Whoever uses it again and again reads it once.
    /// </summary>
    public Color32[] PreReadTex(Sprite tex)
    {
        if (_PaintTexture == null)
            return [];
        var tile = Read(tex);
        int width = _PaintTexture.Width, height = _PaintTexture.Height;
        var pixels = new Color32[width * height];
        for (var y = 0; y < height; y++)
        {
            var row = tile.Row(y % tile.Height);
            for (var x = 0; x < width; x += row.Length)
                row[..Math.Min(row.Length, width - x)].CopyTo(pixels.AsSpan(y * width + x));
        }
        return pixels;
    }

    private void Begin(DrawMode mode, int brushSize, Template? particles, SoundClip? clip)
    {
        _DrawMode = mode;
        _BrushSize = brushSize;
        SetParticle(particles);
        SetAudio(clip);
    }

    private void BeginScatterPro(Sprite[] texes, float rotateValue, float scaleValue, Template? particles, SoundClip? clip)
    {
        _rotateValue = rotateValue;
        _scaleValue = scaleValue;
        Begin(DrawMode.ScatterPro, _BrushSize, particles, clip);
        _brushes = [.. texes.Select(Read)];
    }

    private void UseTile(DrawMode mode, Sprite tex, int brushSize, Color32? color, Template? particles, SoundClip? clip)
    {
        UsePixels(mode, PreReadTex(tex), brushSize, color, particles, clip);
        _patternTile = tex;
    }

    private void UsePixels(DrawMode mode, Color32[] pixels, int brushSize, Color32? color, Template? particles, SoundClip? clip)
    {
        _PaintColor = color ?? _PaintColor;
        Begin(mode, brushSize, particles, clip);
        _pattern = pixels;
        _patternTile = null;
        _brush = PixelsData.Disc(brushSize, new Color32(255, 255, 255));
    }

    private void UseRainbow(PixelsData brush, Template? particles, SoundClip? clip)
    {
        Begin(DrawMode.Rainbow, StrokeSpacing, particles, clip);
        _brush = brush;
        SetColor(_PaintColor);
    }

    /// <summary>Reading back from the graphics card takes long. A bitmap is at hand, and may change.</summary>
    private PixelsData Read(Sprite tex)
    {
        if (tex.Texture is Bitmap)
            return PixelsData.Of(tex);
        if (!_read.TryGetValue(tex, out var pixels))
            _read[tex] = pixels = PixelsData.Of(tex);
        return pixels;
    }
}
