namespace Playhouse.Painting;

/// <summary>A button that chooses a painting tool. Of all tools beside it, the chosen one leans.</summary>
public sealed class MPBrush : Component, IPointerClick
{
    /// <summary>With <see cref="DrawMode.ScatterPro"/> it only leans: that mode needs more than a brush.</summary>
    internal DrawMode _DrawMode;

    /// <summary>The brush, the pattern or the sticker. A pencil needs none.</summary>
    internal Sprite? _Brush;

    private const float Lean = 30;
    private const int PencilSize = 5;
    private const int RollerSize = 20;

    private MagicPaint? _paint;
    private Color32[] _pattern = [];

    private bool HasPattern => _DrawMode is DrawMode.Rail or DrawMode.Sand or DrawMode.Pattern;

    protected override void OnStart()
    {
        _paint = Scenes.Find<MagicPaint>();
        if (HasPattern)
            ReadPattern();
    }

    public void OnPointerClick(PointerEvent pointer)
    {
        Transform.Angle = Lean;
        foreach (var tool in SceneObject.Parent!.GetAllBelow<MPBrush>())
            tool.Reset(_DrawMode, _Brush);
        if (_paint.Alive() != null)
            Use(_paint!);
    }

    /// <summary>Stands upright again unless this is the chosen tool. Several may have the same mode, such as stickers.</summary>
    public void Reset(DrawMode mode, Sprite? brush)
    {
        if (mode != _DrawMode || brush != _Brush)
            Transform.Angle = 0;
    }

    private void Use(MagicPaint paint)
    {
        if (HasPattern && _pattern.Length != paint.GetPaintTexture()?.Pixels.Length)
            ReadPattern();
        switch (_DrawMode)
        {
            case DrawMode.Pencil: paint.UsePencil(PencilSize); break;
            case DrawMode.Brush: paint.UseBrush(_Brush!); break;
            case DrawMode.Spray: paint.UseSpray(_Brush!); break;
            case DrawMode.Scatter: paint.UseScatter(_Brush!); break;
            case DrawMode.Rail: paint.UseRail(_pattern, RollerSize); break;
            case DrawMode.Sand: paint.UseSand(_pattern, RollerSize); break;
            case DrawMode.Pattern: paint.UsePattern(_pattern, RollerSize); break;
            case DrawMode.Paster: paint.UsePaster(_Brush!, autoPaster: true); break;
            case DrawMode.Rainbow: paint.UseRainbow(_Brush!); break;
        }
    }

    private void ReadPattern() => _pattern = _paint?.PreReadTex(_Brush!) ?? [];
}
