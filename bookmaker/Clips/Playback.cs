namespace Bookmaker;

/// <summary>Plays a clip.</summary>
public sealed class Playback : Cue
{
    internal Playback(Page page) : base(page, "TimeLine")
    {
    }

    internal override IEnumerable<string> Exits => Settings["loop"] is true ? ["Start", "Stop"] : ["Start", "Complete", "Stop"];

    /// <summary>Begins again and again.</summary>
    public Playback Forever() => this.Set("loop", true);

    /// <summary>Goes back the way it came.</summary>
    public Playback AndBack() => this.Set("pingpong", true);
}
