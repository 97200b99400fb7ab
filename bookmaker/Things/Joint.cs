namespace Bookmaker;

/// <summary>A node around a thing that only motions use which come back, so that none of them disturbs another.</summary>
internal sealed class Joint
{
    public int Id { get; set; }

    /// <summary>Each kind of motion that it has, as in "rotation".</summary>
    public HashSet<string> Kinds { get; } = [];
}
