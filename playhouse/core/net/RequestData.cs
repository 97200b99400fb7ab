namespace Playhouse.Core;

/// <summary>What the game posts to its services, once <c>JsonSerializer.Serialize</c> has made it text.</summary>
public sealed class RequestData(Table? hashtable)
{
    public string JsonRpc => "2.0";

    /// <summary>The moment at which it is written, in seconds since 1970.</summary>
    public long Id => Clock.UtcNow.UnixTime();

    public Table? Params { get; set; } = hashtable;
}
