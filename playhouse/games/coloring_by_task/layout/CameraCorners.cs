namespace Playhouse.Games.ColoringByTask;

/// <summary>The corners of something that a camera sees, in the world.</summary>
internal record struct CameraCorners(Vector2 LeftBottom, Vector2 LeftTop, Vector2 RightBottom, Vector2 RightTop);
