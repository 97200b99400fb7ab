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

    private static readonly Swarm _twinkle = new()
    {
        AtOnce = 1,
        Seconds = (0.7f, 0.9f),
        Turned = (-25, 25),
        Grows = (0.4f, 1.2f),
        Fades = (0.2f, 0.5f),
    };

    protected internal override PageKind Kind => PageKind.ReadPage;

    /// <summary>The picture, and the text in the sky of the right page.</summary>
    /// <param name="middle">How high the middle of the text is.</param>
    /// <param name="size">Of the letters.</param>
    /// <returns>How the text is read.</returns>
    protected Reading Open(float middle, float size = 46)
    {
        Backdrop();
        WhenAnyOpened(Music("tiptoe", volume: 0.4f));
        var reading = ReadAloud(at: (3.86f, middle), width: 6.5f, size);
        Tap(TapZone("Words", at: (3.86f, middle), width: 6.5f, height: 4.2f)).With(reading.FromTheStart());
        return reading;
    }

    /// <summary>Stars light up one after the other around a round button, which is printed and can't move.</summary>
    /// <param name="at">Nearer to the spine than the button: what flies above the paper is seen farther out.</param>
    protected Plain Invite(Spot at, float radius) => Together([.. Enumerable.Range(0, 12).Select(Order (i) =>
    {
        var (across, up) = MathF.SinCos(i * MathF.Tau / 12);
        return Wait(0.07f * i).Then(Pour(PutSwarm(Star, at.Beside(radius * across, radius * up), _twinkle)));
    })]);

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
