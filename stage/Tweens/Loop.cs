namespace Stage;

/// <summary>How the next pass of a repeated tween follows the last one.</summary>
public enum Loop
{
    /// <summary>From the start values again.</summary>
    Restart,

    /// <summary>There and back; each way counts as a loop.</summary>
    BackAndForth,

    /// <summary>On from where the last pass ended, by the same way.</summary>
    Incremental,
}
