namespace Playhouse.Shell;

/// <summary>Where grown-ups rate the app, and when they are asked to. A session is one start of the app.</summary>
public interface IRateConfiguration
{
    /// <summary>Empty while there is nothing to rate: then nobody is asked.</summary>
    string StoreUrl { get; }

    int ForStarMinSession { get; }

    /// <summary>The sessions that earn a ticket for a popup. The first three are also where its three stages begin.</summary>
    IReadOnlyList<int> ForPopupMinSession { get; }

    /// <summary>How often a system's own rating dialog may be shown.</summary>
    int MaxNativeRateShowCount { get; }

    /// <summary>Games that a child must enter in this run before any popup.</summary>
    int MinGameEnterForSession { get; }

    /// <summary>Games that a child must enter in all runs before the first popup.</summary>
    int ForPopupMinGameEnterAmount { get; }

    /// <summary>Games that a child must enter in all runs before the star.</summary>
    int ForStarMinGameEnterAmount { get; }
}
