namespace Stage;

/// <summary>How the window opens.</summary>
public sealed record WindowOptions
{
    public string Title { get; init; } = "";

    /// <summary>A PNG file, for the title bar and the task bar.</summary>
    public string? Icon { get; init; }

    /// <summary>Its first size, in units that are larger than pixels on dense displays. It is less where the display is smaller.</summary>
    public int Width { get; init; } = 1280;
    public int Height { get; init; } = 720;

    /// <summary>Fills the window from its first moment until there is a picture.</summary>
    public Color Background { get; init; } = Color.Black;

    /// <summary>Draws without any display, for tests and machines that have none.</summary>
    public bool Offscreen { get; init; }

    /// <summary>What players read in a small window of the system's when this one can't open; null for the reason itself.</summary>
    public string? FailureNotice { get; init; }

    /// <summary>
    /// What they read there when files are missing or cut short, as with a copy that was taken out of its folder or unpacked in part.
    /// </summary>
    public string? IncompleteNotice { get; init; }

    /// <summary>What they read there while another program lets nobody read one of the files: to start again later helps.</summary>
    public string? InUseNotice { get; init; }

    /// <summary>The packs that no start can do without. All others may come later, from <see cref="HostOptions.PackSource"/>.</summary>
    public IReadOnlyList<string> NeededPacks { get; init; } = [];

    /// <summary>Other files that every copy has, by their paths in <see cref="DeviceOptions.ProgramFolder"/>.</summary>
    public IReadOnlyList<string> NeededFiles { get; init; } = [];
}
