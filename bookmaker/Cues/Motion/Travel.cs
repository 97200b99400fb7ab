namespace Bookmaker;

/// <summary>A thing that goes along paths.</summary>
public sealed class Travel : Cue
{
    internal Travel(Page page, Thing thing, Things along, float seconds) : base(page, "Move") =>
        this.Set("object", Reference.ToPlace(thing)).Set("objects", Reference.ToPlaces(along)).Set("time", seconds);

    internal override IEnumerable<string> Exits => Settings["loop"] is true ? ["Start", "Stop"] : ["Start", "Complete", "Stop"];

    /// <summary>From the end of the last path it goes back.</summary>
    public Travel AndBack() => this.Set("pingpong", true);

    /// <summary>It begins again and again.</summary>
    public Travel Forever() => this.Set("loop", true);

    /// <summary>It turns with the path, and round for the way back.</summary>
    public Travel Turning() => this.Set("local", true).Set("flip", true);
}
