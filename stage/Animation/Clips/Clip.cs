namespace Stage;

/// <summary>
/// An animation clip: what the named parts of a figure do over some seconds, counted from their rest pose. It fits every figure; parts that
/// one lacks are skipped, and <c>"ear*"</c> means all whose names begin so.
/// </summary>
public sealed partial class Clip : ICopiedByReference
{
    /// <param name="length">In seconds.</param>
    public Clip(string name, float length, params ReadOnlySpan<ClipItem> items)
    {
        Name = name;
        Length = MathF.Max(length, 0.001f);
        var all = new List<ClipItem>();
        foreach (var item in items)
            item.AddTo(all);
        Numbers = [.. all.OfType<NumberTrack>()];
        DiscreteTracks = [.. all.OfType<DiscreteTrack>()];
        Calls = [.. all.OfType<ClipCall>().OrderBy(c => c.Time)];
    }

    public string Name { get; }

    public float Length { get; }

    /// <summary>Whether it begins anew at its end. Otherwise it holds its last pose.</summary>
    public bool Loops { get; init; }

    /// <summary>
    /// Stays in its last pose until another state is played: <see cref="AnimatorMachine.Reactions"/> adds no way back from it.
    /// </summary>
    public bool StaysAtEnd { get; init; }

    /// <summary>Begins without a blend: what pops up out of nothing must not be seen before.</summary>
    public bool SkipsBlend { get; init; }

    /// <summary>
    /// For drawn figures of any size: ways are shares of the figure's height, and what hangs on the body goes along with it.
    /// </summary>
    public bool ForFigures { get; init; }

    /// <summary>As an entry state it starts at another place for each figure, so that a row of them doesn't move as one.</summary>
    public bool StaggersStart { get; init; }

    internal NumberTrack[] Numbers { get; }
    internal DiscreteTrack[] DiscreteTracks { get; }
    internal ClipCall[] Calls { get; }

    public override string ToString() => Name;
}
