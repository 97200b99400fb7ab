namespace Playhouse.Games.ColoringBook;

/// <summary>Lays bare a pattern that is fixed to the page, within the area where it began.</summary>
internal sealed class PatternRoller : PaintBrush;
