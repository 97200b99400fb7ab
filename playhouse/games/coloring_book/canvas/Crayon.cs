namespace Playhouse.Games.ColoringBook;

/// <summary>Grainy like the paper, and denser with each stroke, within the area where it began.</summary>
internal sealed class Crayon : PaintBrush;
