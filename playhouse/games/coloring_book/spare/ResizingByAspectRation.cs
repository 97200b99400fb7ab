namespace Playhouse.Games.ColoringBook;

/// <summary>Fits the panel and the column of tools to the shape of the screen.</summary>
internal sealed class ResizingByAspectRation : Component
{
    internal LayoutRect toolsPanel = null!;

    /// <summary>The column of tools, which has a <see cref="ColumnLayout"/>.</summary>
    internal LayoutRect paletteTools = null!;
    internal AspectData _aspectData = null!;

    /// <summary>The tools, each with a <see cref="PaletteTool"/>.</summary>
    internal Transform[] palettes = [];

    private Camera? _camera;
    private ColumnLayout _verticalLayoutGroup = null!;

    protected override void OnWake()
    {
        _camera = Camera.Main;
        _verticalLayoutGroup = paletteTools.SceneObject.Get<ColumnLayout>()!;
        SetScreen();
    }

    /// <summary>Applies the first entry that is narrower than the screen. Without one, everything stays as it is.</summary>
    public void SetScreen()
    {
        foreach (var parameters in _aspectData.Parameters)
            if (parameters.Aspect < _camera?.Aspect)
            {
                Configure(parameters);
                return;
            }
    }

    public void Configure(AspectParameters parameters)
    {
        toolsPanel.LowerOffset = parameters.ToolsOffset;
        paletteTools.UpperOffset = parameters.PaletteToolsOffsetMax;
        paletteTools.LowerOffset = parameters.PaletteToolsOffsetMin;
        _verticalLayoutGroup.Spacing = parameters.VerticalLayoutGroupSpacing;
        foreach (var palette in palettes)
        {
            Resize(palette, parameters.PaletteDefaultScale);
            foreach (var own in parameters.ParametersList)
                if (own.ToolTypes == palette.SceneObject.Get<PaletteTool>()!.toolTypes)
                    ConfigureTools(palette, own);
        }
    }

    public void ConfigureTools(Transform palette, PaletteParameters parameters)
    {
        Resize(palette, parameters.PaletteLocalScale);
        ((LayoutRect)palette.Children[0]).LowerAnchor = parameters.PaletteAnchorMin;
    }

    private static void Resize(Transform palette, Vector2 scale) => palette.Scale = palette.Scale.WithX(scale.X).WithY(scale.Y);
}
