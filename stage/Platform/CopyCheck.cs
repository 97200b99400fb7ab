namespace Stage;

/// <summary>
/// Looks before the start for what a copy lacks that was unpacked or copied only in part. It reads the heads of files, never the rest.
/// </summary>
internal static class CopyCheck
{
    /// <returns>The first fault, with the name of its file; null for a whole copy.</returns>
    public static string? FindFault(HostOptions host, WindowOptions window)
    {
        try
        {
            var catalogue = Catalogue.Read(host.Packs);
            if (window.NeededPacks.FirstOrDefault(pack => catalogue.Find(pack)?.IsWholeIn(host.Packs) != true) is { } missing)
                return $"The pack \"{missing}\" in {host.Packs} is missing or cut short";
            var program = host.Device.ProgramFolder ?? AppContext.BaseDirectory;
            foreach (var file in window.NeededFiles)
                if (new FileInfo(Path.Combine(program, file)) is not { Exists: true, Length: > 0 })
                    return $"{file} is missing or empty";
            foreach (var font in FontRegistry.ShippedFiles)
                FileHead.Check(font);
        }
        catch (Exception error) when (PackFolder.IsDamage(error))
        {
            return error.Message;
        }
        return NativeLibraries.FindFault();
    }
}
