namespace Stage;

/// <summary>
/// Looks before the start for what a copy lacks that was unpacked or copied only in part. It reads the heads of files, never the rest.
/// </summary>
internal static class CopyCheck
{
    /// <param name="folder">That of the packs.</param>
    /// <param name="needed">The packs that must lie there; a server may have the others.</param>
    /// <returns>The first fault, with the name of its file; null for a whole copy.</returns>
    public static string? FindFault(string folder, IReadOnlyList<string> needed)
    {
        try
        {
            var catalogue = Catalogue.Read(folder);
            if (needed.FirstOrDefault(pack => catalogue.Find(pack)?.IsWholeIn(folder) != true) is { } missing)
                return $"The pack \"{missing}\" in {folder} is missing or cut short";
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
