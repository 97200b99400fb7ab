namespace Playhouse.Core;

/// <summary>Decides which file paths and addresses that come from servers are safe to use.</summary>
internal static class TrustedLocations
{
    /// <summary>Whether a file lies below the folders that the game writes to.</summary>
    public static bool IsOwnFile(string path) => IsBelow(Folders.Data, path) || IsBelow(Folders.Cache, path);

    /// <summary>Whether an address is safe from changes on the way: https, or a file of the game's own.</summary>
    public static bool IsTrusted(string address) =>
        Uri.TryCreate(address, UriKind.Absolute, out var place)
        && (place.Scheme == Uri.UriSchemeHttps || (place.IsFile && IsOwnFile(place.LocalPath)));

    /// <summary>Whether an address is an https address.</summary>
    public static bool IsSecure(string address) =>
        Uri.TryCreate(address, UriKind.Absolute, out var place) && place.Scheme == Uri.UriSchemeHttps;

    /// <summary>Whether an address leads to a server on this device, as tests have one: no network comes between.</summary>
    public static bool IsOnThisDevice(string address) =>
        Uri.TryCreate(address, UriKind.Absolute, out var place) && place.Scheme == Uri.UriSchemeHttp && place.IsLoopback;

    // Code puts paths together with "/", also where the system writes "\".
    private static bool IsBelow(string folder, string path)
    {
        var ownPath = path.Replace(Path.AltDirectorySeparatorChar, Path.DirectorySeparatorChar);
        return ownPath.StartsWith(folder + Path.DirectorySeparatorChar, StringComparison.Ordinal)
            && Folders.Below(folder, path[(folder.Length + 1)..]) != null;
    }
}
