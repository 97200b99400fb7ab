namespace Playhouse.Games.ColoringBook;

/// <summary>The edge of the picture beyond which a platform goes, or from which it comes.</summary>
internal enum AnimationOfDirection
{
    Left,
    Right,
    Up,
    Down,
}
