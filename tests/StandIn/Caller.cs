namespace StandIn;

/// <summary>A device that has identified itself.</summary>
internal sealed class Caller(long id)
{
    public long Id => id;
    public Account? Account { get; set; }
}
