namespace Bookmaker;

/// <summary>Shows other frames of a thing that has several. Frames count from 1.</summary>
public sealed class Frames : Cue
{
    internal Frames(Page page) : base(page, "Animate")
    {
    }

    internal override IEnumerable<string> Exits =>
        Settings["loop"] is true && Settings["sequence"] is not true ? ["Start", "Stop"] : ["Start", "Complete", "Stop"];

    /// <summary>After the last frame it begins again, after a pause.</summary>
    public Frames Forever(float pause = 0.1f) => this.Set("loop", true).Set("interval", pause);

    /// <summary>Goes back to the first frame the way it came.</summary>
    public Frames AndBack() => this.Set("pingpong", true);
}
