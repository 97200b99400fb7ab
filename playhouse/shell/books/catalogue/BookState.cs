namespace Playhouse.Shell;

/// <summary>Where a book of the shelves is.</summary>
public enum BookState
{
    /// <summary>Its current version is not, or not wholly, on this device.</summary>
    Open = 1,

    /// <summary>It is being fetched, or waits for others.</summary>
    Loading = 2,
    Loaded = 3,
}
