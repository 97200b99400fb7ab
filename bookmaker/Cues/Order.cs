namespace Bookmaker;

/// <summary>What one cue can tell another to do: a cue by itself means "start", <c>cue.Off</c> "stop".</summary>
public readonly record struct Order(Cue Cue, string Entry)
{
    public static implicit operator Order(Cue cue) => new(cue, "Start");
}
