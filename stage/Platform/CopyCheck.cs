namespace Stage;

/// <summary>
/// Looks before the start for what a copy lacks that was unpacked or copied only in part. It reads the heads of files, never the rest.
/// </summary>
internal static class CopyCheck
{
    /// <returns>The first fault, with the name of its file; null for a whole copy.</returns>
    public static CopyFault? FindFault(HostOptions host, WindowOptions window)
    {
        try
        {
            CheckPacks(host.Packs, window.NeededPacks);
            var program = new FolderPaths(host.Device).Program;
            foreach (var file in window.NeededFiles)
                if (LengthOf(Path.Combine(program, file)) == 0)
                    throw new InvalidDataException($"{file} is empty");
            foreach (var font in FontRegistry.ShippedFiles)
                CheckFont(font);
        }
        catch (Exception error) when (PackFolder.IsDamage(error))
        {
            return new CopyFault(error.Message, SharedFile.IsInUse(error));
        }
        return NativeLibraries.FindFault();
    }

    private static void CheckPacks(string folder, IReadOnlyList<string> needed)
    {
        var catalogue = Catalogue.Read(folder);
        foreach (var name in needed)
            if (catalogue.Find(name) is not { } pack || LengthOf(Path.Combine(folder, pack.FileName)) != pack.Size)
                throw new InvalidDataException($"The pack \"{name}\" in {folder} is missing or cut short");
    }

    /// <summary>Opens the file, as the game will: one that nobody may read has a length too.</summary>
    private static long LengthOf(string path)
    {
        using var file = FileRetry.Run(() => SharedFile.Open(path));
        return RandomAccess.GetLength(file);
    }

    private static void CheckFont(string path)
    {
        try
        {
            FileHead.Check(path);
        }
        catch (IOException error) when (SharedFile.IsInUse(error))
        {
            // Another font steps in.
        }
    }
}
