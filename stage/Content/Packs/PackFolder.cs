namespace Stage;

/// <summary>Where packs lie, with the catalogue that lists them.</summary>
internal sealed class PackFolder(string path)
{
    private string? _toldFault;

    /// <summary>Read while the window opens; null after a failure, to be tried again.</summary>
    private Task<Catalogue>? _catalogue = Task.Run(() => Catalogue.Read(path));

    /// <summary>Null when the pack is not in this folder, or was cut short as the folder was copied.</summary>
    public CatalogueEntry? Find(string pack) => List(pack) is { } entry && entry.IsWholeIn(path) ? entry : null;

    /// <summary>
    /// What the catalogue says of a pack, wherever it lies. Null when it doesn't list it, or can't be read, which the log tells.
    /// </summary>
    public CatalogueEntry? List(string pack)
    {
        try
        {
            _catalogue ??= Task.Run(() => Catalogue.Read(path));
            return _catalogue.GetAwaiter().GetResult().Find(pack);
        }
        catch (Exception error) when (IsDamage(error))
        {
            if (_toldFault != error.Message)
                Log.Error($"The catalogue in {path} can't be read: {error.Message}");
            _toldFault = error.Message;
            _catalogue = null;
            return null;
        }
    }

    public string PathOf(CatalogueEntry pack) => Path.Combine(path, pack.FileName);

    /// <summary>
    /// True for errors of damaged or unreadable files. Their message says enough for the log, without a trace of the code.
    /// </summary>
    public static bool IsDamage(Exception error) => error is IOException or InvalidDataException or UnauthorizedAccessException;

    public override string ToString() => path;
}
