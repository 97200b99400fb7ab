namespace Stage;

/// <summary>What a share of a way below 0 or above 1 means.</summary>
public enum PathEnd
{
    /// <summary>The nearer end.</summary>
    Stop,

    /// <summary>Round again from the other end.</summary>
    Loop,
}
