namespace Playhouse.Painting;

/// <summary>
/// Paints on a picture where a finger or the mouse moves over it, in one of ten ways. Its object has a <see cref="MeshRenderer"/>,
/// which shows the picture, and a <see cref="MeshCollider"/>, which feels the finger. What is clear in the picture stays clear.
/// </summary>
public sealed partial class MagicPaint : Component, IPointerHandler
{
    internal Color32 _PaintColor = new(255, 0, 0);

    /// <summary>May come later, by <see cref="SetPaintTexture"/>.</summary>
    internal Bitmap? _PaintTexture;

    internal bool _CanParticle = true;
    internal bool _CanAudio = true;

    /// <summary>
    /// In pixels: how far a finger may move in a frame before a line fills the gap. Stamps on a line are half as far apart.
    /// </summary>
    internal int _BrushSize = 5;

    private static readonly Shader _shader = new(
        "Vizav Erazo", "vec4 shade() { return _PaintTexAt(uv) * tint; }", new ShaderProperty("_PaintTex", ShaderPropertyKind.Texture));

    private static readonly NameId _paintTex = "_PaintTex";

    private PaintFeedback? _feedback;
    private Color32[] _clean = [];
    private bool _isPaused;

    public DrawMode _DrawMode { get; set; }

    public bool _CanPaint => !_isPaused;

    private PaintFeedback Feedback => _feedback ??= new PaintFeedback(SceneObject);

    protected override void OnWake()
    {
        if (_PaintTexture != null)
            SetPaintTexture(_PaintTexture);
        UsePencil(_PaintColor, _BrushSize);
    }

    protected override void OnFrame()
    {
        if (!_isPaused && _PaintTexture != null)
            FollowFinger();
    }

    protected override void OnDisable() => EndStroke();

    /// <summary>Shapes its object as the picture: 100 pixels are a unit, around the object's origin.</summary>
    public void CreatePaint()
    {
        if (_PaintTexture == null)
            return;
        var quad = Mesh.Rectangle("Mesh Filter", new Vector2(_PaintTexture.Width, _PaintTexture.Height) / Screen.PixelsPerUnit);
        var renderer = Get<MeshRenderer>()!;
        renderer.Mesh = quad;
        renderer.Material = new Material(_shader);
        renderer.Material.SetTexture(_paintTex, _PaintTexture);
        Get<MeshCollider>()!.Mesh = quad;
    }

    /// <summary>
    /// Paints on another picture from now on, or on the same one after it was changed: <see cref="Clear()"/> leads back to how it is now.
    /// </summary>
    public void SetPaintTexture(Bitmap texture)
    {
        _PaintTexture = texture;
        CreatePaint();
        _clean = texture.Pixels.ToArray();
        if (_patternTile != null && !HasPattern)
            _pattern = PreReadTex(_patternTile);
    }

    public Bitmap? GetPaintTexture() => _PaintTexture;

    /// <summary>
    /// Nothing can be painted any more on what lies outside of a drawing: on what is clear in it and connected to its edges.
    /// </summary>
    /// <param name="mask">The drawing, as large as the picture that is painted on.</param>
    public void SetOutAreaFromTex(Bitmap mask)
    {
        if (mask.Width != _PaintTexture?.Width || mask.Height != _PaintTexture.Height)
        {
            Log.Warn("The texture's rect must be the same with the paint texture!");
            return;
        }
        var pixels = _PaintTexture.Edit();
        foreach (var place in OutsideArea.Find(mask))
            pixels[place].A = 0;
    }

    /// <summary>Paints everything in one color.</summary>
    public void Clear(Color32 color)
    {
        if (_PaintTexture == null)
            return;
        foreach (ref var pixel in _PaintTexture.Edit())
            if (pixel.A != 0)
                pixel = color with { A = pixel.A };
    }

    /// <summary>Takes away all that was painted.</summary>
    public void Clear()
    {
        if (_PaintTexture == null)
            return;
        var pixels = _PaintTexture.Edit();
        for (var i = 0; i < pixels.Length; i++)
            if (pixels[i].A != 0)
                pixels[i] = _clean[i] with { A = pixels[i].A };
    }

    public Color32 GetColor() => _PaintColor;

    /// <summary>Changes the color of the paint. Stickers keep their own colors.</summary>
    public void SetColor(Color32 color)
    {
        if (_DrawMode != DrawMode.Paster)
            ColorBrush(color);
    }

    /// <param name="colors">From which scattered shapes pick, if their mode was chosen with several colors.</param>
    public void SetColor(Color32 color, Color32[] colors)
    {
        _customColors = colors;
        ColorBrush(color);
    }

    /// <summary>Sets the particles that fly off while it paints; null for those that belong to the mode.</summary>
    public void SetParticle(Template? particles) => Feedback.SetEffect(particles ?? DefaultParticles, _PaintColor);

    /// <summary>Sets the loop that plays while it paints; null for the one that belongs to the mode.</summary>
    public void SetAudio(SoundClip? clip) => Feedback.SetSound(clip ?? DefaultClip);

    public void Pause()
    {
        _isPaused = true;
        EndStroke();
    }

    public void Resume() => _isPaused = false;

    private void ColorBrush(Color32 color)
    {
        _PaintColor = color;
        _brushColor = color;
        _rainbow = new RainbowCycle(color);
        Feedback.SetColor(color);
    }
}
