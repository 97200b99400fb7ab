using Stage;

namespace Director;

/// <summary>A folder that seems to hold only some of the app's packs.</summary>
public sealed class LinkedPacks : IDisposable
{
    /// <param name="comesWithApp">Asked for each pack's name.</param>
    public LinkedPacks(Func<string, bool> comesWithApp)
    {
        foreach (var file in Directory.GetFiles(new HostOptions().Packs))
            if (!file.EndsWith(PackFormat.Extension, StringComparison.Ordinal) || comesWithApp(Path.GetFileNameWithoutExtension(file)))
                Link(file, Path.Combine(Folder, Path.GetFileName(file)));
    }

    public string Folder { get; } = Directory.CreateTempSubdirectory("packs-").FullName;

    public void Dispose() => Directory.Delete(Folder, recursive: true);

    private static void Link(string file, string link)
    {
        // Windows lets only administrators make links.
        if (OperatingSystem.IsWindows())
            File.Copy(file, link);
        else
            File.CreateSymbolicLink(link, file);
    }
}
