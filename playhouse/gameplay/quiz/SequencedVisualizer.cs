namespace Playhouse.Gameplay;

/// <summary>Leads something through several values, each in its share of the time.</summary>
public abstract class SequencedVisualizer : Component, IVisualizer
{
    internal SequenceData _sequenceData = null!;

    /// <summary>Its own object when none is set.</summary>
    internal Transform? _targetTransform;

    private Tween? _step;
    private int _stops;

    protected Transform Target => _targetTransform ?? Transform;

    public async Task Visualize(CancellationToken cancellation)
    {
        var (data, stops) = (_sequenceData, _stops);
        foreach (var value in data.Vector3Values)
        {
            if (cancellation.IsCancellationRequested || IsGone || stops != _stops)
                return;
            _step = Begin(value, data.Duration / data.Vector3Values.Count)
                .Ease(data.EaseType)
                .Loops(data.LoopsCount, data.LoopingType)
                .KilledBy(cancellation)
                .BoundTo(this);
            await _step;
        }
    }

    /// <summary>Ends what runs, and leaves the thing where it is.</summary>
    protected void Stop()
    {
        _stops++;
        _step?.Kill();
    }

    protected abstract Tween Begin(Vector3 value, float seconds);
}
