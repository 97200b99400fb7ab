namespace Stage;

/// <summary>What a part shows over the time of a clip. Null stands for what it shows without the clip.</summary>
internal sealed class DiscreteTrack(string part, DiscretePropertyKind kind, float[] times, object?[] values) : ClipItem
{
    public string Part => part;
    public DiscretePropertyKind Kind => kind;

    public object? At(float time)
    {
        var i = times.Length - 1;
        while (i >= 0 && time < times[i])
            i--;
        return i < 0 ? null : values[i];
    }
}
