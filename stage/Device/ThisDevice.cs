using System.Diagnostics.CodeAnalysis;
using System.Globalization;
using System.Net.NetworkInformation;
using System.Reflection;
using System.Runtime.InteropServices;

namespace Stage;

/// <summary>Facts about the machine and the app on it, and the few things that it can be asked to do.</summary>
public static class ThisDevice
{
    private const int MiB = 1024 * 1024;

    private static DeviceOptions Options => Host.Current.Options.Device;

    public static string AppVersion => Options.AppVersion ?? Assembly.GetEntryAssembly()?.GetName().Version?.ToString(3) ?? "0.0.0";

    public static string PackageId => Options.PackageId;

    /// <summary>Where a rule differs between phones, a desktop follows this one.</summary>
    public static MobilePlatform MobilePlatform => OperatingSystem.IsIOS() ? MobilePlatform.Ios : MobilePlatform.Android;

    /// <summary>Name and version of the operating system.</summary>
    public static string SystemText => $"{RuntimeInformation.OSDescription} ({RuntimeInformation.OSArchitecture})";

    /// <summary>The kind of machine, like "Desktop X64". Never its name, which is often its owner's.</summary>
    public static string Model => $"Desktop {RuntimeInformation.OSArchitecture}";

    /// <summary>The name of the graphics card; "" while nothing is drawn.</summary>
    public static string GraphicsCard => Host.Current.Painter.Graphics.Name;

    public static int MemoryMiB => (int)(GC.GetGCMemoryInfo().TotalAvailableMemoryBytes / MiB);

    /// <summary>What is free on the disk with the game's data; if unknown, the largest number, so that nothing is refused.</summary>
    public static int FreeDiskMiB
    {
        get
        {
            if (Options.FreeDiskMiB is { } set)
                return set;
            try
            {
                return (int)Math.Min(int.MaxValue, new DriveInfo(ExistingFolder(Folders.Data)).AvailableFreeSpace / MiB);
            }
            catch (Exception error) when (error is IOException or UnauthorizedAccessException or ArgumentException)
            {
                Log.Warn($"The free disk space is unknown: {error.Message}");
                return int.MaxValue;
            }
        }
    }

    /// <summary>The system's language, like "en", whatever languages the game has.</summary>
    public static string Language => SystemLanguage.Split('-')[0] is { Length: 2 or 3 } code ? code : "en";

    /// <summary>The system's country, like "GB"; "" when it names none.</summary>
    public static string Region =>
        SystemLanguage.Split('-')[^1] is { Length: 2 } region && region == region.ToUpperInvariant() ? region : "";

    [SuppressMessage("ApiDesign", "RS0030", Justification = "The one place that reads the local time")]
    public static DateTime LocalTime => Options.LocalTime?.Invoke() ?? DateTime.Now;

    /// <summary>Whether a connection is up; if it leads anywhere, only a request can tell.</summary>
    public static bool HasNetwork => Options.HasNetwork ?? IsNetworkUp();

    /// <summary>The game's window is the one that the player uses.</summary>
    public static bool HasFocus => Host.Current.HasFocus;

    public static bool FullScreen
    {
        get => Host.Current.Window.FullScreen;
        set => Host.Current.Window.FullScreen = value;
    }

    /// <summary>The display stays lit while nobody touches anything.</summary>
    public static bool KeepsAwake
    {
        get => Host.Current.Window.KeepsAwake;
        set => Host.Current.Window.KeepsAwake = value;
    }

    /// <summary>
    /// Puts a picture, which must not change any more, into the user's pictures folder, as a PNG file that never replaces another one.
    /// Answers its path; null, and a line in the log, when it could not.
    /// </summary>
    public static Task<string?> SavePictureInBackground(string name, Bitmap picture) =>
        Folders.Below(Folders.Pictures, name + ".png") is { } path
            ? SafeFile.InBackground(() => SafeFile.WriteNew(path, PictureFile.ToPng(picture)))
            : Task.FromResult<string?>(null);

    /// <summary>Ends the app after this frame.</summary>
    public static void Quit() => Host.Current.End();

    private static bool IsNetworkUp()
    {
        try
        {
            return NetworkInterface.GetIsNetworkAvailable();
        }
        catch (NetworkInformationException)
        {
            // Some sandboxes let nobody look.
            return true;
        }
    }

    private static string SystemLanguage => Options.SystemLanguage ?? CultureInfo.CurrentUICulture.Name;

    /// <summary>The data folder is made late; until then the disk of what is above it counts.</summary>
    private static string ExistingFolder(string path)
    {
        while (!Directory.Exists(path) && Path.GetDirectoryName(path) is { } above)
            path = above;
        return path;
    }
}
