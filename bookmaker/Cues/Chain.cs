namespace Bookmaker;

/// <summary>A scene within the page: cues of which each waits for the one before. It can be stopped as a whole.</summary>
public sealed class Chain : Cue
{
    internal Chain(Page page, ReadOnlySpan<Cue> cues) : base(page, "Component")
    {
        this.Set("stop_on_complete", true);
        Cue last = new Plain(page, "ComponentIn", "Start");
        Inner.Add(last);
        foreach (var cue in cues)
        {
            last.Connect(last.Kind == "ComponentIn" ? "Start" : "Complete", [cue]);
            Inner.Add(last = cue);
        }
        var end = new Plain(page, "ComponentOut", "Start");
        Inner.Add(end);
        last.Connect(last.Kind == "ComponentIn" ? "Start" : "Complete", [end]);
        foreach (var cue in Inner)
        {
            page.Cues.Remove(cue);
            cue.IsCalled = true;
        }
    }
}
