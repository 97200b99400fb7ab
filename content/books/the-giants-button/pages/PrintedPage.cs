namespace Books.TheGiantsButton;

/// <summary>Two printed pages, on which the button's way goes on. Whoever is touched there makes a sound and lets joy rise.</summary>
internal abstract class PrintedPage : Page
{
    protected const string Star = "joy-star";
    protected const string Heart = "joy-heart";
    protected const string Note = "joy-note";

    private static readonly Swarm _joy = new()
    {
        AtOnce = 7,
        Area = (1.6f, 0.8f),
        Seconds = (0.9f, 1.4f),
        Speed = 0.7f,
        Moves = (0, 2.2f),
        Trembles = 0.6f,
        Turned = (-25, 25),
        Grows = (0.75f, 1.05f),
        Fades = (0, 0.4f),
    };

    protected internal override PageKind Kind => PageKind.ReadPage;

    /// <summary>The picture, and the text in the sky of the right page.</summary>
    /// <param name="middle">How high the middle of the text is.</param>
    /// <param name="size">Of the letters.</param>
    protected void Open(float middle, float size = 46)
    {
        Backdrop();
        WhenAnyOpened(Music("tiptoe", volume: 0.4f));
        var reading = ReadAloud(at: (3.86f, middle), width: 6.5f, size);
        Tap(TapZone("Words", at: (3.86f, middle), width: 6.5f, height: 4.2f)).With(reading.FromTheStart());
    }

    /// <summary>A picture that also lights up when it is touched.</summary>
    protected Thing PutLively(string drawing, string sound, Spot at, float scale = 1, Does? does = null, string gives = Star)
    {
        var picture = Button(drawing, does ?? Does.Nothing, at, scale: scale);
        Wake(picture, sound, at, gives);
        return picture;
    }

    /// <summary>Somebody in the backdrop. Whoever is put first is in front.</summary>
    protected void Wake(string name, string sound, (float X, float Y) at, float width, float height, string gives = Star) =>
        Wake(TapZone(name, at, width, height), sound, at, gives);

    private void Wake(Thing friend, string sound, Spot at, string gives) =>
        Tap(friend, sound).With(Pour(PutSwarm(gives, at.Beside(0, 0.5f), _joy, scale: 1.2f)));
}
