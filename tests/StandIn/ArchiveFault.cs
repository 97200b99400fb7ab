namespace StandIn;

/// <summary>What can be wrong with an archive, by accident or on purpose.</summary>
public enum ArchiveFault
{
    /// <summary>Its second half is missing, and with it the list of its entries.</summary>
    Cut,

    /// <summary>A file isn't what its checksum says.</summary>
    Altered,

    /// <summary>An entry is called "../culprit".</summary>
    Climbs,

    /// <summary>An entry is called "/tmp/culprit".</summary>
    Rooted,

    /// <summary>An entry is called "C:\culprit".</summary>
    OnDrive,

    /// <summary>An entry is a symbolic link out of the folder, and another one goes through it.</summary>
    Linked,

    /// <summary>A file of 600 MB in half a megabyte.</summary>
    Bomb,

    /// <summary>A file of 40 MB, which would be read into memory as a whole.</summary>
    Swollen,

    /// <summary>More than 5,000 entries.</summary>
    Crowded,
}
