namespace Books.TheEggThatRolledAway;

/// <summary>Everybody hides, two by two: the game ends when all are found.</summary>
internal sealed class FindPink : TwinCards
{
    protected internal override string? Replay => "strip-pink";

    protected override void Direct()
    {
        Deal(columns: 4, "twin-pink");
        Pair("card-twin-pink", found: "twin-giggle");
        Pair("card-ovi", found: "ovi-giggle");
        Pair("card-brahio", found: "brahio-hum");
        Pair("card-egg", found: "egg-hop");
    }
}
