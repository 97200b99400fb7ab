namespace Stage;

internal static class ContentKinds
{
    public static readonly ContentKind<Sprite> Picture = new("Picture", static pack => pack.Pictures);
    public static readonly ContentKind<FigureData> Figure = new("Figure", static pack => pack.Figures);
    public static readonly ContentKind<Lazy<SoundClip>> Sound = new("Sound", static pack => pack.Sounds);
    public static readonly ContentKind<PackedFile> File = new("File", static pack => pack.Files);
}
