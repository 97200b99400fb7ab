namespace Playhouse.Gameplay;

/// <summary>A pause in a reaction.</summary>
public sealed class WaiterAsync : Component, IVisualizer
{
    internal DurationData _durationData = null!;
    internal readonly SceneEvent _visualizeBegin = new();

    public async Task Visualize(CancellationToken cancellation)
    {
        _visualizeBegin.Raise();
        // Unlike a plain wait it ends with its object.
        await Tweens.Interval(_durationData.Duration).BoundTo(this).KilledBy(cancellation);
        cancellation.ThrowIfCancellationRequested();
    }
}
