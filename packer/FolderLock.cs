namespace Packer;

/// <summary>Lets one build at a time write into an output folder: two at once would write the same files.</summary>
internal static class FolderLock
{
    /// <summary>Waits up to ten minutes until no other build holds the folder. Disposing what it returns lets the next one in.</summary>
    public static IDisposable Take(string folder)
    {
        Directory.CreateDirectory(folder);
        var deadline = DateTime.UtcNow.AddMinutes(10);
        while (true)
        {
            try
            {
                return new FileStream(Path.Combine(folder, ".turn"), FileMode.OpenOrCreate, FileAccess.ReadWrite, FileShare.None);
            }
            catch (IOException) when (DateTime.UtcNow < deadline)
            {
                Thread.Sleep(50);
            }
        }
    }
}
