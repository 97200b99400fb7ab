namespace Playhouse.Games.Shapes;

/// <summary>Copies the levels that come with the game to where they are played from.</summary>
public static class LevelsRestorer
{
    private static readonly (string Set, string Notice)[] _sets =
        [("colors", "Try Restore colors.xml"), ("sizes", "Try Restore sizes.xml"), ("names", "Restore names.xml")];

    /// <summary>Restores all level files, in place of whatever is there.</summary>
    public static void RestoreFiles()
    {
        Log.Info($"Levels Directory '{LevelFiles.Folder}' Exist = {Directory.Exists(LevelFiles.Folder)}");
        foreach (var (set, _) in _sets)
            Restore(LevelFiles.Stored(set));
    }

    /// <summary>Restores only those level files that are missing or can't be played.</summary>
    public static void TryRestoreFiles()
    {
        foreach (var (set, notice) in _sets)
        {
            if (LevelFiles.IsPlayable(LevelFiles.Stored(set)))
                continue;
            Log.Info(notice);
            Restore(LevelFiles.Stored(set));
        }
    }

    private static void Restore(string file)
    {
        // A copy isn't on the disk yet.
        var exists = FileEx.Copy(LevelFiles.ReserveOf(file), file) || File.Exists(file);
        Log.Info($"{file} Exist = {exists}");
    }
}
