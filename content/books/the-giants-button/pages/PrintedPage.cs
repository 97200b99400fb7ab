namespace Books.TheGiantsButton;

/// <summary>Two pages to read, on which the button's way goes on.</summary>
internal abstract class PrintedPage : Page
{
    protected internal override PageKind Kind => PageKind.ReadPage;

    /// <summary>The picture, and the text in the sky of the right page.</summary>
    /// <param name="middle">How high the middle of the text is.</param>
    /// <param name="size">Of the letters.</param>
    protected void Open(float middle, float size = 46)
    {
        Backdrop();
        WhenAnyOpened(Music("tiptoe", volume: 0.4f));
        ReadAloud(at: (3.86f, middle), width: 6.5f, size);
    }

    /// <summary>A picture that lights up when it is touched, and makes a sound.</summary>
    protected Thing PutLively(string drawing, string sound, Spot at, float scale = 1, Does? does = null)
    {
        var picture = Button(drawing, does ?? Does.Nothing, at, scale: scale);
        Tap(picture, sound);
        return picture;
    }
}
