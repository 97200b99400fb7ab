namespace StandIn;

/// <summary>The certificate that the server shows.</summary>
public enum Identity
{
    Good,

    /// <summary>From a root that nobody trusts.</summary>
    Foreign,
    Expired,

    /// <summary>For another host's name.</summary>
    Misnamed,

    /// <summary>For "localhost" alone, and not for the number that is the server's address.</summary>
    Neighbor,
}
