namespace Stage;

/// <summary>Where the game's files lie. All are full paths; data and cache are made when they are first written to.</summary>
public static class Folders
{
    private static readonly PerRun<FolderPaths> _paths = new(() => new FolderPaths(Host.Current.Options.Device));

    /// <summary>What must not get lost: progress, settings, paintings.</summary>
    public static string Data => _paths.Value.Data;

    /// <summary>What can be fetched or made again.</summary>
    public static string Cache => _paths.Value.Cache;

    /// <summary>An album among the user's own pictures, for what a child wants to keep.</summary>
    public static string Pictures => _paths.Value.Pictures;

    /// <summary>Read-only files that come with the game.</summary>
    public static string Shipped => _paths.Value.Shipped;

    /// <summary>Read-only texts and pictures that code asks for by resource name.</summary>
    public static string Resources => _paths.Value.Resources;

    /// <summary>Errors tell paths, and those begin with what a family calls its folders: "~" takes their place.</summary>
    public static string Redact(string text) => _paths.Value.Redact(text);

    /// <summary>
    /// The path of a file below a folder, for names that come from books, packs or servers.
    /// Null, and a line in the log, when the name leads out of the folder.
    /// </summary>
    public static string? Below(string folder, string name)
    {
        if (RelativePath.IsSafe(name))
            return Path.Combine(folder, name.Replace('\\', '/'));
        Log.Warn($"\"{name}\" is no name of a file below {folder}: left out");
        return null;
    }
}
