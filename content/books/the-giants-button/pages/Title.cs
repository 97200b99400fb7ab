namespace Books.TheGiantsButton;

/// <summary>Two ways to read. The giant's hand looks for the button everywhere but where it is.</summary>
internal sealed class Title : PrintedPage
{
    protected override void Direct()
    {
        Backdrop();
        WhenAnyOpened(Music("tiptoe", volume: 0.4f));
        ReadAloud(at: (3.68f, 2.54f), width: 5, size: 84, color: "#c9433f");
        Button("read-to-me", Does.ReadToMe, at: (2.3f, -1.7f));
        Button("read-myself", Does.ReadMyself, at: (5.4f, -1.7f));
        PutFlag("english", "en", x: 3.1f);
        PutFlag("german", "de", x: 4.6f);
    }

    /// <summary>Opens the title anew, since a page has one language.</summary>
    private void PutFlag(string drawing, string language, float x) =>
        Tap(Button(drawing, Does.Nothing, at: (x, -4.4f), scale: 0.8f), "button").With(Speak(language).Then(GoTo<Title>()));
}
