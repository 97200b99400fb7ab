namespace Books.TheGiantsButton;

/// <summary>Two ways to read. The giant's hand looks for the button everywhere but where it is.</summary>
internal sealed class Title : PrintedPage
{
    protected override void Direct()
    {
        Backdrop();
        WhenAnyOpened(Music("tiptoe", volume: 0.4f));
        ReadAloud(at: (3.82f, 2.8f), width: 5, size: 84, color: "#c9433f");
        Button("read-to-me", Does.ReadToMe, at: (2.3f, -1.7f));
        Button("read-myself", Does.ReadMyself, at: (5.4f, -1.7f));
    }
}
