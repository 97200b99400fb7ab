namespace Bookmaker;

/// <summary>Cues of which each waits for the one before. It can be stopped as a whole.</summary>
public sealed class Chain : Passage
{
    internal Chain(Page page, ReadOnlySpan<Cue> cues) : base(page)
    {
        var (last, exit) = (Begin, "Start");
        foreach (var cue in cues)
        {
            last.Connect(exit, [Take(cue)]);
            (last, exit) = (cue, "Complete");
        }
        last.Connect(exit, [End]);
    }

    /// <summary>
    /// Of those on its page that are alone, one is under way at a time, and none begins before the text has been read. A touch stops it,
    /// but for a child who keeps trying in vain.
    /// </summary>
    public Chain Alone()
    {
        Page.StopWithTouch(this);
        return this.Set("alone", true);
    }
}
