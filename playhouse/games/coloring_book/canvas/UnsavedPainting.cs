namespace Playhouse.Games.ColoringBook;

/// <summary>A painting that the disk has yet to take. It doesn't change any more.</summary>
internal sealed class UnsavedPainting(Bitmap painting)
{
    public Bitmap Painting => painting;

    /// <summary>Whether the disk has refused it. It may have been full, so another try is worth it.</summary>
    public bool IsRefused { get; set; }
}
