namespace Books.TheEggThatRolledAway;

/// <summary>Only the twin counts: whoever else is found may stay hidden.</summary>
internal sealed class FindBlue : TwinCards
{
    protected internal override string? Replay => "strip-blue";

    protected override void Direct()
    {
        Deal(columns: 3, "twin-blue");
        LookFor("card-twin-blue", found: "twin-giggle");
        Pair("card-stego", found: "stego-plates");
        Pair("card-egg", found: "egg-hop");
    }
}
