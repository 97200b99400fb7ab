namespace Stage;

/// <summary>
/// Pictures, figures, sounds and texts by name. "meadow/cloud" is the one of that pack; "cloud" is looked for in the active
/// scene's pack, then in "shared". What is missing shows as a crossed box or stays silent, with one line in the log.
/// Names have versions for languages: while the app speaks German, "hello" is "hello.de", where there is one.
/// </summary>
public static class Content
{
    private static ContentLoader Loader => Host.Current.Content;
    private static ContentLookup Names => Loader.Names;

    /// <summary>
    /// Brings drawings to the graphics card, with the packs that they lie in: all of a pack ("meadow"), of a folder and those below
    /// it ("cars/winter"), or of the folder of a single thing ("back_garden/swing"). They stay until the load is released.
    /// </summary>
    public static ContentLoad Load(params IReadOnlyList<string> names) => Loader.Load([], names);

    /// <summary>Reads packs and unpacks none of their drawings: their sounds and texts are there, and a later load is quick.</summary>
    public static ContentLoad LoadPacks(params IReadOnlyList<string> packs) => Loader.Load(packs, []);

    /// <summary>Whether this pack is on the device.</summary>
    public static bool Has(string pack) => Loader.Has(pack);

    /// <summary>A drawing as one picture.</summary>
    public static Sprite Art(string name) => Use(Names.Find(name, ContentKinds.Picture)) ?? Names.Placeholders.Sprite;

    /// <summary>A series drawn as name + number; "@2x" drawings come first. Pictures that are missing leave their place empty.</summary>
    public static Sprite?[] Series(string name, int first, int last)
    {
        var pictures = new Sprite?[Math.Max(0, last - first + 1)];
        for (var i = 0; i < pictures.Length; i++)
        {
            var own = $"{name}{first + i}";
            pictures[i] = Use(Names.FindSilently(own + "@2x", ContentKinds.Picture) ?? Names.Find(own, ContentKinds.Picture));
        }
        return pictures;
    }

    public static SoundClip Sound(string name) => FindSound(name) ?? Names.Placeholders.Silence;

    /// <summary>Null when it is missing, for those who must not take silence for a sound that was heard.</summary>
    public static SoundClip? FindSound(string name) => Names.Sound(name);

    /// <summary>A new object with the drawing's parts below it.</summary>
    public static SceneObject Figure(string name, float scale = 1) => Stage.Figure.Make(FigureData(name), scale);

    public static FigureData FigureData(string name)
    {
        var figure = Names.Find(name, ContentKinds.Figure) ?? Names.Placeholders.Figure;
        Loader.Stalls.ReportUse(ArtFolder.Of(figure), figure.Name);
        return figure;
    }

    /// <summary>A text file without its extension; null when it is missing.</summary>
    public static string? Text(string name) => Names.Find(name, ContentKinds.File)?.ToText();

    /// <summary>A text file's versions by language, such as "words.en" and "words.de" for "words".</summary>
    public static List<(string Language, string Text)> Versions(string name) => Names.Versions(name);

    /// <summary>Any other file without its extension; null when it is missing.</summary>
    public static ReadOnlyMemory<byte>? Bytes(string name) => Names.Find(name, ContentKinds.File)?.Bytes;

    private static Sprite? Use(Sprite? picture)
    {
        if (picture != null)
            Loader.Stalls.ReportUse(ArtFolder.Of(picture), picture.Name);
        return picture;
    }
}
