namespace Playhouse.Games.ColoringBook;

/// <summary>A sheet of the book. A plain one is blank; its name is also that of its files.</summary>
internal record PageConfig(string Name)
{
    public const int Width = 1400;
    public const int Height = 1050;

    public const int IconWidth = 440;
    public const int IconHeight = 330;
}
