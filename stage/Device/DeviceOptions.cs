namespace Stage;

/// <summary>What the game is told of its device, and where it keeps its files. Tests give it a folder of their own.</summary>
public sealed record DeviceOptions
{
    /// <summary>The game's own id among all apps, like "org.example.game".</summary>
    public string PackageId { get; init; } = "";

    /// <summary>By default the version of the program.</summary>
    public string? AppVersion { get; init; }

    /// <summary>Null asks the system.</summary>
    public bool? HasNetwork { get; init; }

    /// <summary>Holds data and cache; null for the places that the system has for them.</summary>
    public string? HomeFolder { get; init; }

    /// <summary>Holds what comes with the game; null for the folder of the program.</summary>
    public string? ProgramFolder { get; init; }

    /// <summary>Like "en-GB"; null asks the system.</summary>
    public string? SystemLanguage { get; init; }

    /// <summary>The clock on the wall; null asks the system.</summary>
    public Func<DateTime>? LocalTime { get; init; }

    /// <summary>What the disk has left; null asks the system.</summary>
    public int? FreeDiskMiB { get; init; }
}
