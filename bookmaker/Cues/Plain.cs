namespace Bookmaker;

/// <summary>A cue that needs no words of its own.</summary>
public sealed class Plain : Cue
{
    private readonly string[] _exits;

    internal Plain(Page page, string kind, params string[] exits) : base(page, kind) => _exits = exits;

    internal override IEnumerable<string> Exits => _exits;
}
