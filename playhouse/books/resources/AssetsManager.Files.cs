namespace Playhouse.Books;

// What the folder of the book holds.
public sealed partial class AssetsManager
{
    private const int MaxDownloads = 5;

    /// <summary>In the order in which files are looked for.</summary>
    internal static readonly AssetType[] assetTypes =
    [
        new(".mp3", Type.Audio),
        new(".wav", Type.Audio),
        new(".ogg", Type.Audio),
        new(".png", Type.Image),
        new(".jpg", Type.Image),
        new(".webp", Type.ExternalImage),
        new(".opus", Type.ExternalAudio),
        new(".bor", Type.Binary),
        new(".borlzf", Type.LZFCompressedData),
    ];

    /// <summary>The folder of the book, or its web address.</summary>
    internal string? path;

    /// <summary>What its project file holds.</summary>
    internal Table? data;

    internal HashSet<string> files = [];

    /// <summary>By the names of the files in them.</summary>
    internal readonly Dictionary<string, Bundle> bundleResources = [];

    private ProjectRequest? _project;

    /// <summary>Reads the project file of a folder.</summary>
    /// <param name="folder">Or its web address.</param>
    public void Initialize(string folder, Action<Table> onComplete, Action onFail)
    {
        ForgetProject();
        path = folder;
        // The files of a folder are all read at once.
        _loads.MaxAtOnce = AssetRequest.IsWebAddress(folder) ? MaxDownloads : int.MaxValue;
        _project = new ProjectRequest(folder, onComplete, onFail);
    }

    public void SetResourceTag(string key, string? tag) => GetResource(key)?.tag = tag;

    public bool HasResource(string key) => GetResource(key) != null;

    public bool HasFileName(string filename) => files.Contains(filename);

    /// <summary>The path of a file of the book, or its web address.</summary>
    public string GetAssetPath(string filename) => AssetRequest.IsWebAddress(path!)
        ? $"{path}/{string.Join('/', filename.Split('/').Select(Uri.EscapeDataString))}"
        : Path.Combine(path!, filename);

    /// <summary>A file of its own comes before one in an archive. Null without either, or when its name leads out of the folder.</summary>
    internal Resource? GetResource(string key)
    {
        if (resources.TryGetValue(key, out var known))
            return known;
        foreach (var type in assetTypes)
        {
            var filename = key + type.extension;
            var bundle = files.Contains(filename) ? null : bundleResources.GetValueOrDefault(filename);
            if ((bundle != null || files.Contains(filename)) && Folders.Below("", filename) != null)
                return resources[key] = new Resource(key, type.type, filename, bundle);
        }
        return null;
    }

    /// <summary>Begins to read a file.</summary>
    private IResourceLoader Read(Resource resource)
    {
        if (resource.bundle is { } bundle)
            return bundle.Ask(resource.filename, file => Decode(resource, file));
        var address = GetAssetPath(resource.filename);
        switch (resource.type)
        {
            case Type.ExternalImage:
                var picture = imageLoader.Get(resource.key, address);
                picture.Load();
                return picture;
            case Type.ExternalAudio when !AssetRequest.IsWebAddress(path!):
                return new OpusAudioClip(address);
            default:
                return new AssetRequest(address, file => Decode(resource, file))
                {
                    TakesLong = resource.type == Type.Audio || resource.tag == PageTag,
                    IsKnownToFail = resource.hasFailed,
                };
        }
    }

    /// <summary>Runs on a worker.</summary>
    private static object? Decode(Resource resource, byte[] file) => resource.type switch
    {
        Type.Image or Type.ExternalImage => PictureFile.ReadTexture(resource.key, file),
        Type.Audio or Type.ExternalAudio => SoundFile.Read(resource.key, file),
        Type.LZFCompressedData => BOR.Decode(Lzf.Decompress(file)) as Table,
        _ => file,
    };

    private void AdvanceProject()
    {
        if (_project is not { } project)
            return;
        player.hud.LoadingProgress = project.Progress;
        if (!project.IsOver())
            return;
        _project = null;
        data = project.Data;
        if (data == null)
        {
            project.OnFail();
            return;
        }
        NDebug.Log($"path: {path}\n{string.Join('\n', data.Select(static entry => $"{entry.Key}:{entry.Value}"))}");
        files = data.GetArray<string>("files")?.ToHashSet() ?? [];
        foreach (var (key, filenames) in data.GetTable("groups") ?? [])
            AddBundle($"{key}", BookTables.ToArray<string>(filenames) ?? []);
        project.OnComplete(data);
    }

    private void AddBundle(string key, string[] filenames)
    {
        var bundle = new Bundle(key);
        if (Folders.Below("", bundle.resource.filename) == null)
            return;
        resources[key] = bundle.resource;
        foreach (var filename in filenames)
            bundleResources[filename] = bundle;
    }

    private void ForgetProject()
    {
        _project?.Abort();
        _project = null;
        path = null;
        data = null;
        files = [];
        bundleResources.Clear();
    }
}
