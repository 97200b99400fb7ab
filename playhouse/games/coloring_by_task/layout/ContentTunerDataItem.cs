namespace Playhouse.Games.ColoringByTask;

/// <summary>How long a row is on screens of one shape, and where it begins.</summary>
/// <param name="StartPosition">How far the row's origin is to the left of the world's middle.</param>
/// <param name="LeftBorder">In the world; it is as long as from here to <paramref name="RightBorder"/>.</param>
internal sealed record ContentTunerDataItem(RatioType ScreenType, Vector2 StartPosition, Vector2 LeftBorder, Vector2 RightBorder);
