/*
 * Plays once and reaches Complete, unless Forever sets the loop, which leaves only the exits Start
 * and Stop.
 */
namespace Bookmaker;

/// <summary>Plays a sound.</summary>
public sealed class Sound : Cue
{
    internal Sound(Page page) : base(page, "Audio")
    {
    }

    internal override IEnumerable<string> Exits => Settings["loop"] is true ? ["Start", "Stop"] : ["Start", "Complete", "Stop"];

    /// <summary>Until it is stopped.</summary>
    public Sound Forever() => this.Set("loop", true);
}
