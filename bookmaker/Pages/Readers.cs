namespace Bookmaker;

/// <summary>Who gets to see a page.</summary>
public enum Readers
{
    All,
    ReadToMe,
    ReadMyself,

    /// <summary>Grown-ups who haven't rated the app yet.</summary>
    RateBefore,
    RateAfter,
}
