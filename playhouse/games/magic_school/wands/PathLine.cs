namespace Playhouse.Games.MagicSchool;

/// <summary>
/// A shape that can be traced. It is switched off until it is shown, and it may grow and move with all that lies below it: its path, and
/// the picture on which its line is drawn.
/// </summary>
public sealed partial class PathLine : Component
{
    /// <summary>The color of the dots on all lines: a global value of the shader in <see cref="LineDrawer"/>.</summary>
    internal static readonly NameId _dotsTint = "_DotsTintColor";

    internal CurvedPath _path = null!;
    internal LineDrawer _drawer = null!;
    internal DrawTextureSizeConfigurator _size = null!;

    /// <summary>Its particles come from the drawn line.</summary>
    internal ParticleEmitter? _particleSystem;

    /// <summary>The time on the path at which the hand begins to show the way.</summary>
    internal float _tutorialBeginPoint = 0.1f;
    internal readonly SceneEvent _onIncreaseIn = new();
    internal readonly SceneEvent _onIncreaseOut = new();

    private Bitmap? _drawingTexture;
    private Texture? _guide;

    public CurvedPath Path => _path;

    public LineDrawer Drawer => _drawer;

    public DrawTextureSizeConfigurator Size => _size;

    public ParticleEmitter? Particles => _particleSystem;

    public float TutorialBeginPoint => _tutorialBeginPoint;

    /// <summary>The path's, in units, however small the shape is at the moment.</summary>
    public float FullLength => _path.Length / Transform.Scale.X;

    protected override void OnWake() => _initialPosition = Transform.Position;

    protected override void OnDestroy() => _guide?.Dispose();

    /// <summary>Draws the dots ahead of time, so that nobody waits for them.</summary>
    public void PrepareGuide() => _guide ??= DottedGuide.Make(_path, _drawer.Transform, _size.Width, _size.Height);

    public void SetUpDrawing(ColorSet brushColor, Bitmap brushTexture)
    {
        _drawingTexture = CreateNewDrawingTexture(_size);
        // Clear, but in the line's color: the rim of its first stamps would be dark otherwise.
        _drawingTexture.Fill(brushColor.LineColor.WithAlpha(0));
        _drawer.CreateDrawingArea(_drawingTexture, brushTexture, brushColor.LineColor);
        PrepareGuide();
        _drawer.ShowGuide(_guide!);
        Shaders.Global.SetColor(_dotsTint, brushColor.DotsColor);
        // It follows by itself what is painted.
        if (_particleSystem != null)
            _particleSystem.Shape = new PictureShape { Sprite = new Sprite(_drawingTexture) };
    }

    public static Bitmap CreateNewDrawingTexture(DrawTextureSizeConfigurator size) => new(size.Width, size.Height);

    public void StartDrag(Vector2 screenPathPosition) => _drawer.StartDrag(screenPathPosition);

    public void ProcessDrag(Vector2 screenPathPosition) => _drawer.ProcessDrag(screenPathPosition, _path);

    /// <summary>Takes away what was not kept.</summary>
    public void Clear() => _drawer.Clear();

    /// <summary>Keeps all that is drawn.</summary>
    public void UpdateClearPixels() => _drawer.UpdateClearPixels();
}
