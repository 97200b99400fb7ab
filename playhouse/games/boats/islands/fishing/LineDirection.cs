namespace Playhouse.Games.Boats;

/// <summary>The side to which the things in a lane swim.</summary>
internal enum LineDirection
{
    Left,
    Right,
}
