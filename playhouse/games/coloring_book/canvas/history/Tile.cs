namespace Playhouse.Games.ColoringBook;

/// <summary>A small part of a picture, in pixels from its lower left.</summary>
internal readonly record struct Tile(int X, int Y, int Width, int Height)
{
    public int Top => Y + Height;
}
