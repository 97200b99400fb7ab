namespace Playhouse.Games.Shapes;

/// <summary>Copies the levels that come with the game to where they are played from.</summary>
public static class LevelsRestorer
{
    private static IEnumerable<string> Files => new[] { "colors", "sizes", "names" }.Select(LevelFiles.Stored);

    /// <summary>In place of whatever is there.</summary>
    public static void RestoreFiles()
    {
        foreach (var file in Files)
            Restore(file);
    }

    /// <summary>Only where a file is missing or can't be played.</summary>
    public static void TryRestoreFiles()
    {
        foreach (var file in Files.Where(file => !LevelFiles.IsPlayable(file)))
        {
            Log.Info($"Try Restore {Path.GetFileName(file)}");
            Restore(file);
        }
    }

    private static void Restore(string file)
    {
        FileEx.Copy(LevelFiles.ReserveOf(file), file);
        Log.Info($"{file} Exist = {File.Exists(file)}");
    }
}
