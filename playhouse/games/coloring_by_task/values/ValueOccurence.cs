namespace Playhouse.Games.ColoringByTask;

/// <summary>Counts how often a value has been that of the first paint.</summary>
internal sealed class ValueOccurence(int index, string value, int threshold = 1)
{
    private int _currentOccurenceCount;

    /// <summary>Index among all values.</summary>
    public int Index { get; } = index;

    public string Value { get; } = value;

    public bool IsThresholdReached => _currentOccurenceCount == threshold;

    public void IncrementOccurence() => _currentOccurenceCount++;

    public void Reset() => _currentOccurenceCount = 0;
}
