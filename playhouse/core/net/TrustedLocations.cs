namespace Playhouse.Core;

/// <summary>Decides which file paths and addresses that come from servers are safe to use.</summary>
internal static class TrustedLocations
{
    /// <summary>It lies below the folders that the game writes to.</summary>
    public static bool IsOwnFile(string path) => IsBelow(Folders.Data, path) || IsBelow(Folders.Cache, path);

    /// <summary>Nobody on the way can have changed what comes from there.</summary>
    public static bool IsTrusted(string address) =>
        Uri.TryCreate(address, UriKind.Absolute, out var place)
        && (place.Scheme == Uri.UriSchemeHttps || (place.IsFile && IsOwnFile(place.LocalPath)));

    /// <summary>A trusted place that isn't on this device.</summary>
    public static bool IsSecure(string address) =>
        Uri.TryCreate(address, UriKind.Absolute, out var place) && place.Scheme == Uri.UriSchemeHttps;

    // Code puts paths together with "/", also where the system writes "\".
    private static bool IsBelow(string folder, string path)
    {
        var ownPath = path.Replace(Path.AltDirectorySeparatorChar, Path.DirectorySeparatorChar);
        return ownPath.StartsWith(folder + Path.DirectorySeparatorChar, StringComparison.Ordinal)
            && Folders.Below(folder, path[(folder.Length + 1)..]) != null;
    }
}
