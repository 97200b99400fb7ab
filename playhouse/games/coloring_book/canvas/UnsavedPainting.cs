namespace Playhouse.Games.ColoringBook;

/// <summary>A painting that the disk has yet to take. It doesn't change any more.</summary>
internal sealed class UnsavedPainting(Bitmap painting)
{
    public Bitmap Painting => painting;

    /// <summary>The disk was full, or the like: it is worth another try.</summary>
    public bool IsRefused { get; set; }
}
