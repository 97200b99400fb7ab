namespace Bookmaker;

/// <summary>Cues that start in the same moment. It is over when the last of them is, and can be stopped as a whole.</summary>
public sealed class AllOf : Passage
{
    internal AllOf(Page page, ReadOnlySpan<Cue> cues) : base(page)
    {
        var done = page.Counter();
        var areAllDone = page.Is(done, cues.Length).Yes(End);
        Begin.Connect("Start", [Take(done).Zero]);
        done.Connect("Complete", [Take(areAllDone)]);
        foreach (var cue in cues)
        {
            Begin.Connect("Start", [Take(cue)]);
            cue.Connect("Complete", [done]);
        }
    }
}
