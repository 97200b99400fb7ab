using System.Security.Cryptography;
using System.Text;
using static System.Environment;

namespace Packer;

/// <summary>
/// Packs that any build of this user has made, in whichever clone or branch, each under the sum of all that it was made from.
/// Several builds may use it at once. Whatever goes wrong here only costs the time to make a pack anew.
/// </summary>
/// <param name="limit">In bytes; beyond it, the packs that were used least recently go.</param>
public sealed class BuildCache(string folder, long limit)
{
    /// <summary>Stays under a gigabyte even while several builds are adding a pack each.</summary>
    private const long UsersLimit = 800_000_000;

    /// <summary>The packs of this user, in the system's place for caches; null for an account without a home.</summary>
    public static BuildCache? OfUser() =>
        UsersCaches() is var caches && Path.IsPathRooted(caches) ? new(Path.Combine(caches, "playhouse-packer"), UsersLimit) : null;

    /// <summary>Null when it isn't there, or is damaged.</summary>
    internal byte[]? Find(string key)
    {
        var file = Path.Combine(folder, key);
        byte[] kept = [];
        Try(() => kept = Read(file));
        if (kept.Length < SHA256.HashSizeInBytes)
            return null;

        var pack = kept[SHA256.HashSizeInBytes..];
        if (!kept.AsSpan().StartsWith(Checksum(key, pack)))
            return null;
        Try(() => File.SetLastWriteTimeUtc(file, DateTime.UtcNow));
        return pack;
    }

    internal void Add(string key, byte[] pack)
    {
        var unfinished = Path.Combine(folder, $"{Guid.NewGuid():N}.new");
        Try(() =>
        {
            Directory.CreateDirectory(folder);
            File.WriteAllBytes(unfinished, [.. Checksum(key, pack), .. pack]);
            File.Move(unfinished, Path.Combine(folder, key), overwrite: true);
        });
        Try(() => File.Delete(unfinished));
        Try(Trim);
    }

    /// <summary>Lets another build delete it meanwhile, on Windows too.</summary>
    private static byte[] Read(string file)
    {
        using var stream = new FileStream(file, FileMode.Open, FileAccess.Read, FileShare.Read | FileShare.Delete);
        var bytes = new byte[stream.Length];
        stream.ReadExactly(bytes);
        return bytes;
    }

    private static string UsersCaches()
    {
        if (OperatingSystem.IsWindows())
            return GetFolderPath(SpecialFolder.LocalApplicationData);
        var home = GetFolderPath(SpecialFolder.UserProfile);
        if (OperatingSystem.IsMacOS())
            return Path.Combine(home, "Library", "Caches");
        return GetEnvironmentVariable("XDG_CACHE_HOME") is { } stated && Path.IsPathRooted(stated) ? stated : Path.Combine(home, ".cache");
    }

    private static byte[] Checksum(string key, byte[] pack) => HMACSHA256.HashData(Encoding.UTF8.GetBytes(key), pack);

    private void Trim()
    {
        var size = 0L;
        foreach (var file in new DirectoryInfo(folder).GetFiles().OrderByDescending(file => file.LastWriteTimeUtc))
            Try(() =>
            {
                size += file.Length;
                if (size > limit)
                    file.Delete();
            });
    }

    private static void Try(Action step)
    {
        try
        {
            step();
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            // A full or locked disk, or another build was quicker.
        }
    }
}
