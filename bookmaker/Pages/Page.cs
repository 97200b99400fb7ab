using Packer;

namespace Bookmaker;

/// <summary>
/// A page of a book: who stands where, and what a touch sets off. A page called <c>Spring</c> has its drawings in the folder <c>spring</c>
/// and its text in the line <c>spring = ...</c> of the story.
/// </summary>
public abstract partial class Page
{
    /// <summary>A hundred pixels of the 1920 x 1080 picture, in the units of the finished book, whose pages are 29 high.</summary>
    internal const float Unit = 29 / 10.8f;

    private Book? _book;

    /// <summary>The name of its drawings' folder and of its text.</summary>
    public string Name => Names.Dashed(GetType().Name);

    protected internal virtual PageKind Kind => PageKind.Page;

    /// <summary>What the app knows it by, if it looks for it.</summary>
    protected internal virtual string Title => Name;

    /// <summary>How it comes into view.</summary>
    protected internal virtual Transition Transition => Transition.Curl;

    protected internal virtual Readers Readers => Readers.All;

    /// <summary>The languages in which the book has this page; none for all.</summary>
    protected internal virtual string[] Languages => [];

    /// <summary>What shows where nothing else does.</summary>
    protected internal virtual string Background => "#fff6e3";

    /// <summary>The text stands on dark paper, in light letters.</summary>
    protected internal virtual bool IsNight => false;

    /// <summary>How much larger the pictures are than they stand on the page; more for one that the camera comes close to.</summary>
    protected internal virtual float Sharpness => 1;

    internal Book Book => _book ?? throw new InvalidOperationException($"{GetType().Name} is in no book");

    internal int Id { get; set; }

    /// <summary>What stands on the page itself, from back to front.</summary>
    internal List<Thing> Things { get; } = [];

    /// <summary>What it has besides textures and sounds, by the names of the finished book.</summary>
    internal List<(string Name, Func<byte[]> File)> Files { get; } = [];

    /// <summary>Each with a texture of its own, for a game that lays them out itself.</summary>
    internal List<Shape> Pictures { get; } = [];

    /// <summary>The cues that belong to the page itself, and not to another cue.</summary>
    internal List<Cue> Cues { get; } = [];

    internal Table Record { get; } = new();

    /// <summary>
    /// Draws the small picture, best of 384 x 160 pixels, by which readers find it in the strip of pages; null for what isn't there.
    /// </summary>
    internal Func<Picture>? Thumbnail =>
        Kind is PageKind.Page or PageKind.Video or PageKind.ReadPage or PageKind.Page3D ? () => PagePainter.Draw(this, shrink: 5) : null;

    /// <summary>The stage direction.</summary>
    protected abstract void Direct();

    internal void DirectFor(Book book)
    {
        _book = book;
        try
        {
            Direct();
            Describe(Record);
        }
        catch (Exception error) when (error is not (BookError or PackError))
        {
            throw Fault($"its stage direction fails: {error.GetType().Name}: {error.Message}");
        }
        HoldScreenStill();
        HoldBannerStill();
        AddSwipe();
        WatchRest();
        foreach (var cue in AllCues().ToArray())
            cue.Settle();
        foreach (var cue in AllCues())
            cue.Check();
    }

    /// <summary>Fills in what its record holds beside what all pages have.</summary>
    internal virtual void Describe(Table scene)
    {
    }

    internal BookError Fault(string message) => new($"{_book?.Name}, page \"{Name}\": {message}");

    internal IEnumerable<Cue> AllCues() => AllCues(Cues);

    private static IEnumerable<Cue> AllCues(IEnumerable<Cue> cues) => cues.SelectMany(cue => AllCues(cue.Inner).Prepend(cue));
}
