namespace Playhouse.Games.ColoringBook;

/// <summary>A thin line, over all areas.</summary>
internal sealed class Pencil : PaintBrush;
