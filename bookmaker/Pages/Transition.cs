namespace Bookmaker;

/// <summary>How a page comes into view.</summary>
public enum Transition
{
    Default,
    Fade,

    /// <summary>The old page curls away.</summary>
    Curl,
}
