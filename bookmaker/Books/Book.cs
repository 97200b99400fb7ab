namespace Bookmaker;

/// <summary>
/// A picture book. One called <c>PostForMole</c> has its sources in <c>content/books/post-for-mole</c>. Each language that has a story
/// there is a language of the book.
/// </summary>
public abstract partial class Book
{
    public string Name => Names.Dashed(GetType().Name);

    /// <summary>Decides the folder of the finished book, and never changes.</summary>
    public abstract int Number { get; }

    /// <summary>The day of its last change, by which the app tells a new version from an old one.</summary>
    public abstract DateOnly Edition { get; }

    /// <summary>How its cover is lettered.</summary>
    public virtual CoverTitle CoverTitle => new();

    /// <summary>New pages, in the order in which they are turned; the HUD and the main menu come first.</summary>
    public abstract IEnumerable<Page> Pages { get; }
}
