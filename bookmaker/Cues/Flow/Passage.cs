namespace Bookmaker;

/// <summary>A passage of what happens, with cues of its own between its beginning and its end.</summary>
public abstract class Passage : Cue
{
    private protected Passage(Page page) : base(page, "Component")
    {
        Begin = Take<Cue>(new Plain(page, "ComponentIn", "Start"));
        End = Take<Cue>(new Plain(page, "ComponentOut", "Start"));
    }

    private protected Cue Begin { get; }

    private protected Cue End { get; }

    /// <summary>Moves a cue into this passage.</summary>
    private protected T Take<T>(T cue) where T : Cue
    {
        Page.Cues.Remove(cue);
        Inner.Add(cue);
        cue.IsCalled = true;
        return cue;
    }
}
