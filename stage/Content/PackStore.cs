namespace Stage;

/// <summary>All places where packs can be: beside the program, in the cache, and at a location that offers more.</summary>
internal sealed class PackStore(HostOptions options)
{
    /// <summary>A connection that stays silent for so many seconds is lost.</summary>
    private const float Patience = 20;

    private readonly PackFolder _shipped = new(options.Packs);
    private readonly PackFolder? _extra = options.ExtraPacks == null ? null : new(options.ExtraPacks);
    private PackCache? _fetched;
    private Catalogue? _offered;

    public PackCache Fetched => _fetched ??= new PackCache();

    public Func<string, string>? Redirect { get; set; }

    public bool IsShipped(string pack) => (_shipped.Find(pack) ?? _extra?.Find(pack)) != null;

    public bool Has(string pack) => IsShipped(pack) || Fetched.Find(pack) != null;

    /// <summary>A worker reads the file and takes the pack apart.</summary>
    public Task<LoadedPack> Read(string pack)
    {
        if (_shipped.Find(pack) is { } shipped)
            return Read(_shipped.PathOf(shipped), shipped, static path => new PackFile(path));
        if (_extra?.Find(pack) is { } extra)
            return Read(_extra.PathOf(extra), extra, static path => new PackFile(path));
        if (Fetched.Find(pack) is { } fetched)
            return Read(Fetched.PathOf(fetched), fetched, static path => new PackFile(File.ReadAllBytes(path)));
        return Task.FromException<LoadedPack>(new FileNotFoundException($"the catalogue in {_shipped} doesn't list it, and it was not downloaded"));
    }

    private Task<LoadedPack> Read(string path, CatalogueEntry pack, Func<string, PackFile> open) =>
        Task.Run(() => new PackReader(open(path), pack, decodesAhead: !options.WaitForContent).Read());

    /// <summary>Asks the location for one of its files.</summary>
    /// <param name="path">Takes it, when <paramref name="check"/> finds no fault.</param>
    public WebRequest Request(string file, string? path = null, Func<Stream, string?>? check = null)
    {
        var location = $"{options.PackSource.TrimEnd('/')}/{file}";
        return new WebRequest(Redirect?.Invoke(location) ?? location) { File = path, Check = check, Patience = Patience }.Send();
    }

    /// <summary>What the location says of a pack, or why it says nothing.</summary>
    public async Task<(CatalogueEntry? Pack, string Fault)> Offer(string pack)
    {
        var (catalogue, fault) = await Offer();
        if (catalogue?.Find(pack) is { } offered)
            return (offered, "");
        // It may have it by the next time; or it was some other server that answered, as those of hotels do.
        ForgetOffer();
        return (null, fault ?? "nobody has it");
    }

    /// <summary>The location is asked anew next time.</summary>
    public void ForgetOffer() => _offered = null;

    public async Task<bool> Initialise()
    {
        ForgetOffer();
        var (_, fault) = await Offer();
        return fault == null ? true : throw new IOException($"No packs can be downloaded: {fault}");
    }

    public async Task<long> MissingBytes(string pack)
    {
        if (IsShipped(pack))
            return 0;
        var (offered, fault) = await Offer(pack);
        var fetched = Fetched.Find(pack);
        if (offered != null)
            return offered.Sum == fetched?.Sum ? 0 : offered.Size;
        return fetched != null ? 0 : throw new IOException($"The size of pack \"{pack}\" is unknown: {fault}");
    }

    /// <summary>Without a location there is nothing, and no fault.</summary>
    private async Task<(Catalogue? Catalogue, string? Fault)> Offer()
    {
        if (_offered != null || options.PackSource == "")
            return (_offered, null);
        var request = Request(Catalogue.FileName);
        await request;
        if (request.Error != null)
            return (null, request.Error);
        try
        {
            return (_offered = Catalogue.Parse(request.Text), null);
        }
        catch (InvalidDataException error)
        {
            return (null, $"the catalogue of {options.PackSource} can't be read: {error.Message}");
        }
    }
}
