namespace Playhouse.Gameplay;

/// <summary>A <see cref="SequencedMover"/> whose data has ways instead of places.</summary>
public sealed class SequencedOffsetMover : SequencedMover
{
    protected override IMover MakeMover() => new OffsetMover(_sequenceData, Thing, _moved);
}
