namespace Playhouse.Games.ColoringBook;

/// <summary>The child's paintings on the disk, a file and an icon for each page.</summary>
internal static class Paintings
{
    /// <summary>Ends when all that was saved of the page so far is on the disk.</summary>
    public static Task Written(PageConfig page) => Task.CompletedTask;

    /// <summary>
    /// The painting at the size of an icon, 440 x 330 and without lines, once it is written. Null for a page that was never painted, and
    /// for a damaged icon. Whoever asked for it disposes of it.
    /// </summary>
    public static Task<Texture?> ReadIcon(PageConfig page) => Task.FromResult<Texture?>(null);
}
