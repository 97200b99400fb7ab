namespace Bookmaker;

/// <summary>Is over after some seconds. A second start begins the wait anew.</summary>
public sealed class Wait : Cue
{
    internal Wait(Page page, float seconds) : base(page, "Timer") => this.Set("time", seconds);
}
