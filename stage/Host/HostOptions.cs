using System.Diagnostics.CodeAnalysis;
using System.Security.Cryptography.X509Certificates;

namespace Stage;

/// <summary>How a host differs from the game in its window: tests seed chance and go without picture and sound.</summary>
public sealed record HostOptions
{
    /// <summary>Starts chance with a fixed row of numbers.</summary>
    public int? Seed { get; init; }

    /// <summary>The game's name and folders.</summary>
    public DeviceOptions Device { get; init; } = new();

    /// <summary>Keeps the log; null for the console alone.</summary>
    public LogFile? LogFile { get; init; }

    /// <summary>Where the picture is drawn; null draws nothing.</summary>
    internal SdlWindow? Window { get; init; }

    /// <summary>Draws only the pictures that are asked for, which lets scripts run many times faster.</summary>
    internal bool DrawsOnlyShots { get; init; }

    /// <summary>The folder of the content packs.</summary>
    public string Packs { get; init; } = Path.Combine(AppContext.BaseDirectory, "packs");

    /// <summary>A second folder of packs, with its own catalogue, for scenes that are no part of the game.</summary>
    public string? ExtraPacks { get; init; }

    /// <summary>The address of a folder with the packs that are listed in <see cref="Packs"/> but don't lie there; "" for none.</summary>
    public string PackSource { get; init; } = "";

    /// <summary>Each frame waits for the content that was asked for, so that scripts run alike on every machine.</summary>
    public bool WaitForContent { get; init; }

    /// <summary>Vouches for servers in place of the system's roots, for those that tests start. Null asks the system.</summary>
    public X509Certificate2? TrustedRoot { get; init; }

    /// <summary>What the time limits of web requests go by.</summary>
    [SuppressMessage("ApiDesign", "RS0030", Justification = "The default, which tests replace")]
    public TimeProvider WebTime { get; init; } = TimeProvider.System;
}
