namespace Playhouse.Games.ColoringBook;

/// <summary>The layout for screens that are wider than its <see cref="Aspect"/>. Offsets are in pixels.</summary>
internal sealed record AspectParameters
{
    internal float _aspect;
    internal float _verticalLayoutGroupSpacing;
    internal Vector2 _toolsOffset;
    internal Vector2 _paletteToolsOffsetMin;
    internal Vector2 _paletteToolsOffsetMax;
    internal Vector2 _paletteDefaultScale;
    internal List<PaletteParameters> _parametersList = [];

    public float Aspect => _aspect;

    public float VerticalLayoutGroupSpacing => _verticalLayoutGroupSpacing;

    public Vector2 ToolsOffset => _toolsOffset;

    public Vector2 PaletteToolsOffsetMin => _paletteToolsOffsetMin;

    public Vector2 PaletteToolsOffsetMax => _paletteToolsOffsetMax;

    public Vector2 PaletteDefaultScale => _paletteDefaultScale;

    public IReadOnlyList<PaletteParameters> ParametersList => _parametersList;
}
