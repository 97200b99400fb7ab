namespace Playhouse.Games.ColoringBook;

/// <summary>Colors the whole touched area, spreading from the finger.</summary>
internal sealed class MagicStick : PaintBrush;
