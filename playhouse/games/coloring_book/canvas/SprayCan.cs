namespace Playhouse.Games.ColoringBook;

/// <summary>Speckles over all areas, denser the longer it is held.</summary>
internal sealed class SprayCan : PaintBrush;
