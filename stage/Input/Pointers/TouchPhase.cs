namespace Stage;

public enum TouchPhase
{
    Began,
    Moved,
    Still,
    Ended,

    /// <summary>The system took it away, or the game lost the focus.</summary>
    Cancelled,
}
