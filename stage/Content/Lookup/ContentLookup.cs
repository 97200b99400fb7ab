namespace Stage;

/// <summary>Finds what loaded packs hold by name, and tells once of each name that isn't there.</summary>
internal sealed class ContentLookup(ContentLoader loader)
{
    /// <summary>What many scenes use; searched after a scene's own pack.</summary>
    public const string Shared = "shared";

    // Each is logged once.
    private readonly HashSet<string> _reportedNames = [];
    private readonly HashSet<string> _reportedPacks = [];

    /// <summary>The code of the language that the app speaks. Its version of a name is taken first.</summary>
    public string Language
    {
        get;
        set
        {
            field = value;
            loader.HasNewLanguage = true;
        }
    } = "en";

    /// <summary>Where names without a pack are looked for, one after the other; the active scene's own pack is the first.</summary>
    public string[] Packs { get; set; } = [Shared];

    public Placeholders Placeholders { get; } = new();

    /// <summary>Null for a missing name, which is logged once.</summary>
    public T? Find<T>(string name, ContentKind<T> kind) where T : class
    {
        if (FindSilently(name, kind) is { } found)
            return found;
        // One line for a pack that is away, not one for each thing in it.
        var pack = MissingPack(name);
        if (pack == null ? _reportedNames.Add(kind.Word + name) : _reportedPacks.Add(pack))
        {
            var reason = pack == null ? Reason(name, kind) : $"the pack \"{pack}\" is not loaded";
            Log.Error($"{kind.Word} \"{name}\" is missing: {reason}");
        }
        return null;
    }

    /// <summary>The log tells already why this pack can't be loaded, so its things get no lines of their own.</summary>
    public void MarkReported(string pack) => _reportedPacks.Add(pack);

    /// <summary>As <see cref="Find"/>, without a line in the log.</summary>
    public T? FindSilently<T>(string name, ContentKind<T> kind) where T : class
    {
        var (stated, own) = Split(name);
        if (stated != null)
            return FindIn(stated, own, kind);
        foreach (var pack in Packs)
            if (FindIn(pack, own, kind) is { } found)
                return found;
        return null;
    }

    /// <summary>The folders that a load means by the name of a pack, of a folder or of a drawing.</summary>
    public IEnumerable<ArtFolder> FoldersOf(string name)
    {
        if (loader.Pack(Split(name).Pack ?? name) is not { } pack)
            return [];
        var ofDrawing = name.Contains('/') ? ArtFolder.Of(FindSilently(name, ContentKinds.Figure)) : null;
        return pack.Folders.Values.Where(folder => folder == ofDrawing || folder.LiesIn(name));
    }

    /// <summary>Logs each name that is neither of a pack, nor of a folder, nor of any kind of thing.</summary>
    public bool HaveAll(ReadOnlySpan<string> names)
    {
        var all = true;
        foreach (var name in names)
        {
            if (!name.Contains('/') || FoldersOf(name).Any() || FindSilently(name, ContentKinds.Figure) != null
                || FindSilently(name, ContentKinds.Sound) != null || FindSilently(name, ContentKinds.File) != null)
                continue;
            all = false;
            Log.Error($"\"{name}\" can't be loaded: its pack has nothing of this name");
        }
        return all;
    }

    public List<(string Language, string Text)> Versions(string name)
    {
        var (stated, own) = Split(name);
        foreach (var pack in stated == null ? Packs : [stated])
            if (loader.Pack(pack)?.Files.Versions(own).ToList() is { Count: > 0 } versions)
                return versions.ConvertAll(v => (v.Language, v.Thing.ToText()));
        Log.Error($"Text \"{name}\" is missing in every language: {Reason(name, ContentKinds.File)}");
        return [];
    }

    public SoundClip? Sound(string name)
    {
        if (Find(name, ContentKinds.Sound) is not { Value: var clip })
            return null;
        clip.ReportFault();
        return clip;
    }

    /// <summary>"meadow/cloud" states its pack, "cloud" doesn't.</summary>
    private static (string? Pack, string Name) Split(string name)
    {
        var slash = name.IndexOf('/');
        return slash < 0 ? (null, name) : (name[..slash], name[(slash + 1)..]);
    }

    private T? FindIn<T>(string pack, string name, ContentKind<T> kind) where T : class =>
        loader.Pack(pack) is { } loaded && kind.Table(loaded).TryFind(name, Language, out var thing) ? thing : null;

    /// <summary>The pack that may have this name, but is not loaded. Not every scene has a pack of its own.</summary>
    private string? MissingPack(string name)
    {
        if (Split(name).Pack is { } pack)
            return loader.Pack(pack) == null ? pack : null;
        if (loader.Pack(Shared) == null)
            return Shared;
        return loader.Pack(Packs[0]) == null && loader.Has(Packs[0]) ? Packs[0] : null;
    }

    private string Reason<T>(string name, ContentKind<T> kind) where T : class
    {
        if (kind == (object)ContentKinds.Picture && FindSilently(name, ContentKinds.Figure) != null)
            return "it is packed in parts only; show it as a figure, or write \"whole\" and its name in the pack.txt of its folder";
        var (stated, own) = Split(name);
        var pack = stated ?? Packs[0];
        var languages = loader.Pack(pack) is { } loaded ? kind.Table(loaded).Versions(own).Select(static version => version.Language) : [];
        return languages.Any()
            ? $"the pack \"{pack}\" has it in {string.Join(" and ", languages)} only"
            : $"the pack \"{pack}\" has none of this name";
    }
}
