namespace Playhouse.Games.Shapes;

/// <summary>Where the level files lie.</summary>
internal static class LevelFiles
{
    /// <summary>Where the levels lie that were fetched, or restored.</summary>
    public static string Folder => PathEx.Combine(Folders.Data, LevelDownloader.LevelsDir);

    /// <param name="set">Such as "colors".</param>
    public static string Stored(string set) => PathEx.Combine(Folder, $"{set}.xml");

    /// <summary>The levels that come with the game, for a file that is missing or can't be read.</summary>
    public static string ReserveOf(string file) => $"Reserve/{Path.GetFileNameWithoutExtension(file)}.bytes";

    /// <inheritdoc cref="Levels.IsPlayable"/>
    public static bool IsPlayable(string file)
    {
        using var stream = FileEx.OpenRead(file);
        return Levels.IsPlayable(stream);
    }
}
