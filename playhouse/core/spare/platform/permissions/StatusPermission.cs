namespace Playhouse.Core;

/// <summary>How a request for a permission ended.</summary>
public enum StatusPermission
{
    Allow,

    /// <summary>Declined; the system lets the app ask again.</summary>
    Cancel,

    /// <summary>Declined for good: only the system's settings can change it.</summary>
    Deny,
}
