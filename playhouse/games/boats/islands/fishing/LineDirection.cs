namespace Playhouse.Games.Boats;

/// <summary>Where the things in a lane swim to.</summary>
internal enum LineDirection
{
    Left,
    Right,
}
