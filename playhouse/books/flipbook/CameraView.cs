namespace Playhouse.Books.FlipBook;

/// <summary>From where a book on the table is seen.</summary>
public enum CameraView
{
    None,
    Initial,

    /// <summary>Straight down, to read and to turn pages.</summary>
    Top,

    /// <summary>From before the table, to see what stands on the book.</summary>
    Front,
}
