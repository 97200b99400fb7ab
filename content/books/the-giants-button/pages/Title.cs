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
        Tap(Button("english", Does.Nothing, at: (3.1f, -4.4f), scale: 0.8f), "button").With(Speak("en"));
        Tap(Button("german", Does.Nothing, at: (4.6f, -4.4f), scale: 0.8f), "button").With(Speak("de"));
    }
}
