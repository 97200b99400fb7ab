namespace Stage;

/// <summary>
/// All places where packs can be: beside the program, in the cache, and at a location that has those which don't come with it. The
/// program's own catalogue lists them all: a pack counts only with the sum given there.
/// </summary>
internal sealed class PackStore(HostOptions options)
{
    /// <summary>A connection that stays silent for so many seconds is lost.</summary>
    private const float IdleTimeout = 20;

    private readonly PackFolder _shipped = new(options.Packs);
    private readonly PackFolder? _extra = options.ExtraPacks == null ? null : new(options.ExtraPacks);
    private readonly Dictionary<string, IReadOnlyList<string>> _labels = [];
    private PackCache? _fetched;

    public PackCache Fetched => _fetched ??= new PackCache(IsOutdated);

    public Func<string, string>? Redirect { get; set; }

    public void Label(string label, IReadOnlyList<string> packs) => _labels[label] = packs;

    /// <summary>The packs of a label; a name that is no label is that of a pack.</summary>
    public IReadOnlyList<string> PacksOf(string label) => _labels.GetValueOrDefault(label) ?? [label];

    public bool IsShipped(string pack) => (_shipped.Find(pack) ?? _extra?.Find(pack)) != null;

    public bool Has(string pack) => IsShipped(pack) || FindFetched(pack) != null;

    /// <exception cref="IOException">No catalogue lists it.</exception>
    public CatalogueEntry Describe(string pack) =>
        _shipped.List(pack) ?? _extra?.List(pack) ?? throw new IOException($"The catalogue in {_shipped} doesn't list pack \"{pack}\"");

    /// <summary>A worker reads the file and takes the pack apart.</summary>
    public Task<LoadedPack> Read(string pack)
    {
        if (_shipped.Find(pack) is { } shipped)
            return Read(_shipped.PathOf(shipped), shipped, static path => new PackFile(path));
        if (_extra?.Find(pack) is { } extra)
            return Read(_extra.PathOf(extra), extra, static path => new PackFile(path));
        if (FindFetched(pack) is { } fetched)
            return Read(Fetched.PathOf(fetched), fetched, static path => new PackFile(File.ReadAllBytes(path)));
        return Task.FromException<LoadedPack>(new FileNotFoundException($"it is not in {_shipped}, or not whole, and was not downloaded"));
    }

    /// <summary>Asks the location for a pack, which goes to the cache when it is what the catalogue lists.</summary>
    public WebRequest Request(CatalogueEntry pack)
    {
        var location = $"{options.PackSource.TrimEnd('/')}/{pack.FileName}";
        return new WebRequest(Redirect?.Invoke(location) ?? location)
        {
            File = Fetched.PathOf(pack),
            SizeLimit = pack.Size,
            Check = file => pack.Fits(file) ? null : "it is not what the catalogue lists",
            IdleTimeout = IdleTimeout,
        }.Send();
    }

    /// <summary>A pack in the cache; one of an earlier version of the game doesn't count.</summary>
    private CatalogueEntry? FindFetched(string pack) =>
        Fetched.Find(pack) is { } fetched && fetched.Checksum == _shipped.List(pack)?.Checksum ? fetched : null;

    /// <summary>The program lists another version of it, or comes with it by now. What a damaged catalogue doesn't tell is kept.</summary>
    private bool IsOutdated(CatalogueEntry fetched) =>
        _shipped.List(fetched.Name) is { } listed && (listed.Checksum != fetched.Checksum || _shipped.Find(fetched.Name) != null);

    private Task<LoadedPack> Read(string path, CatalogueEntry pack, Func<string, PackFile> open) => Task.Run(() =>
    {
        var file = open(path);
        try
        {
            return new PackReader(file, pack, decodesSounds: !options.WaitForContent).Read();
        }
        catch
        {
            // A good one may take its place, which Windows refuses while this one is open.
            file.Dispose();
            throw;
        }
    });
}
