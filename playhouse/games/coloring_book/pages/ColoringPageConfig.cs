namespace Playhouse.Games.ColoringBook;

/// <summary>A sheet with lines to color between. The packer makes all that belongs to it from one drawing of its name.</summary>
internal sealed record ColoringPageConfig(string Name) : PageConfig(Name)
{
    /// <summary>
    /// The lines alone, at the size of the paper. They lie in a folder of their own, so loading them brings nothing else.
    /// </summary>
    public string OutlineAddress => $"{ColoringBookGame.Pack}/{Name}-lines";

    /// <summary>The file of its <see cref="PageAreas"/>.</summary>
    public string RegionsAddress => $"{ColoringBookGame.Pack}/{Name}-areas";

    /// <summary>The lines alone, at the size of an icon.</summary>
    public string IconAddress => $"{ColoringBookGame.Pack}/{Name}-icon";
}
