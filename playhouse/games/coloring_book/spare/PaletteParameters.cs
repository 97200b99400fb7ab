namespace Playhouse.Games.ColoringBook;

/// <summary>How the buttons of one kind of tool differ from the others.</summary>
internal sealed record PaletteParameters
{
    internal TypeOfTools.ToolTypes _toolTypes;
    internal Vector2 _paletteAnchorMin;
    internal Vector2 _paletteLocalScale;

    public TypeOfTools.ToolTypes ToolTypes => _toolTypes;

    public Vector2 PaletteAnchorMin => _paletteAnchorMin;

    public Vector2 PaletteLocalScale => _paletteLocalScale;
}
