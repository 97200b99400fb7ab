namespace Bookmaker;

/// <summary>Lets the glow of a thing swell.</summary>
public sealed class Glow : Cue
{
    internal Glow(Page page) : base(page, "Glow")
    {
    }

    internal override IEnumerable<string> Exits => Settings["loop"] is true ? ["Start", "Stop"] : ["Start", "Complete", "Stop"];

    /// <summary>Glows again and again, with a pause between.</summary>
    public Glow Forever(float pause = 0) => this.Set("loop", true).Set("interval", pause);

    /// <summary>Dims again in the same time.</summary>
    public Glow AndBack() => this.Set("ping_pong", true);
}
