using static System.Environment;

namespace Stage;

/// <summary>Chooses the folders of one run.</summary>
internal sealed class FolderPaths
{
    /// <summary>Those within others come first, so that nothing of their names stays.</summary>
    private readonly string[] _private;

    public FolderPaths(DeviceOptions options)
    {
        var name = System.Reflection.Assembly.GetEntryAssembly()?.GetName().Name ?? "Stage";
        var home = options.HomeFolder;
        Data = home == null ? Path.Combine(Place(SpecialFolder.LocalApplicationData), name) : Path.Combine(home, "data");
        Cache = home == null ? Path.Combine(CachePlace(), name, "cache") : Path.Combine(home, "cache");

        Pictures = home == null ? Path.Combine(Place(SpecialFolder.MyPictures), name) : Path.Combine(home, "pictures");

        Program = options.ProgramFolder ?? AppContext.BaseDirectory;
        Shipped = Path.Combine(Program, "shipped");
        Resources = Path.Combine(Program, "resources");
        _private =
        [
            .. new[] { GetFolderPath(SpecialFolder.UserProfile), Program, Data, Cache, Pictures }
                .Select(Path.TrimEndingDirectorySeparator).Where(static folder => folder.Length > 1)
                .OrderByDescending(static folder => folder.Length),
        ];
    }

    public string Data { get; }
    public string Cache { get; }
    public string Pictures { get; }
    public string Program { get; }
    public string Shipped { get; }
    public string Resources { get; }

    /// <inheritdoc cref="Folders.Redact"/>
    public string Redact(string text)
    {
        foreach (var folder in _private)
            text = text.Replace(folder, "~", StringComparison.OrdinalIgnoreCase);
        return text;
    }

    private static string CachePlace()
    {
        if (!OperatingSystem.IsLinux())
            return Place(SpecialFolder.LocalApplicationData);
        var stated = GetEnvironmentVariable("XDG_CACHE_HOME");
        return Path.IsPathRooted(stated) ? stated : Path.Combine(Place(SpecialFolder.UserProfile), ".cache");
    }

    /// <summary>A folder of the system's. Accounts without a home have only the temporary one.</summary>
    private static string Place(SpecialFolder folder) =>
        GetFolderPath(folder, SpecialFolderOption.DoNotVerify) is { Length: > 0 } path ? path : Path.GetTempPath();
}
