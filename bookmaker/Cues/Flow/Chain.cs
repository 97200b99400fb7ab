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
}
