namespace Playhouse.Books;

/// <summary>Why a book doesn't open.</summary>
public enum RedactorPlayerError
{
    FailedToLoad,
    InvalidProject,
    UnsupportedVersion,
}
