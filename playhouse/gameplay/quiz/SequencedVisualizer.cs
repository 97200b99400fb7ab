namespace Playhouse.Gameplay;

/// <summary>Leads something through several values, each in its share of the time.</summary>
public abstract class SequencedVisualizer : Component, IVisualizer
{
    internal SequenceData _sequenceData = null!;

    /// <summary>Its own object when none is set.</summary>
    internal Transform? _targetTransform;

    protected Transform Target => _targetTransform ?? Transform;

    public async Task Visualize(CancellationToken cancellation)
    {
        var data = _sequenceData;
        foreach (var value in data.Vector3Values)
        {
            if (cancellation.IsCancellationRequested || IsGone)
                return;
            await Begin(value, data.Duration / data.Vector3Values.Count)
                .Ease(data.EaseType)
                .Loops(data.LoopsCount, data.LoopingType)
                .KilledBy(cancellation)
                .BoundTo(this);
        }
    }

    protected abstract Tween Begin(Vector3 value, float seconds);
}
