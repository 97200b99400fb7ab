namespace Playhouse.Games.ColoringBook;

/// <summary>A panel that slides between two anchored positions.</summary>
internal sealed record AnimationPanel(LayoutRect rectTransform, Vector2 startPosition, Vector2 endPosition);
