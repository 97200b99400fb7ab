namespace Stage;

/// <summary>All places where packs can be: beside the program, in the cache, and at a location that offers more.</summary>
internal sealed class PackStore(HostOptions options)
{
    private readonly PackFolder _shipped = new(options.Packs);
    private PackCache? _fetched;
    private Catalogue? _offered;

    public PackCache Fetched => _fetched ??= new PackCache();

    public Func<string, string>? Redirect { get; set; }

    public bool IsShipped(string pack) => _shipped.Find(pack) != null;

    public bool Has(string pack) => IsShipped(pack) || Fetched.Find(pack) != null;

    /// <summary>A worker reads the file and takes the pack apart.</summary>
    public Task<LoadedPack> Read(string pack)
    {
        if (_shipped.Find(pack) is { } shipped)
            return Task.Run(() => new PackReader(_shipped.Read(shipped), shipped).Read());
        if (Fetched.Find(pack) is { } fetched)
        {
            var path = Fetched.PathOf(fetched);
            return Task.Run(() => new PackReader(File.ReadAllBytes(path), fetched).Read());
        }
        return Task.FromException<LoadedPack>(new FileNotFoundException($"the catalogue in {_shipped} doesn't list it, and it was not downloaded"));
    }

    public string AddressOf(string file)
    {
        var location = $"{options.PackSource.TrimEnd('/')}/{file}";
        return Redirect?.Invoke(location) ?? location;
    }

    /// <summary>Asks the location what it has, unless it has told already. Without a location there is nothing, and no fault.</summary>
    public async Task<(Catalogue? Catalogue, string? Fault)> Offer()
    {
        if (_offered != null || options.PackSource == "")
            return (_offered, null);
        var request = await Ask();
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

    public async Task<bool> Initialise()
    {
        _offered = null;
        var (_, fault) = await Offer();
        return fault == null ? true : throw new IOException($"No packs can be downloaded: {fault}");
    }

    public async Task<long> MissingBytes(string pack)
    {
        if (IsShipped(pack))
            return 0;
        var (catalogue, fault) = await Offer();
        if (catalogue?.Find(pack) is { } offered)
            return offered.Sum == Fetched.Find(pack)?.Sum ? 0 : offered.Size;
        return Fetched.Find(pack) != null ? 0 : throw new IOException($"The size of pack \"{pack}\" is unknown: {fault ?? "nobody has it"}");
    }

    private async Task<WebRequest> Ask()
    {
        var request = new WebRequest(AddressOf(Catalogue.FileName)).Send();
        await request;
        return request;
    }
}
