namespace Playhouse.Gameplay;

/// <summary>Plays all pieces of a reaction at once.</summary>
public sealed class ParallelPlaybackAsync : BasePlaybackAsync
{
    protected override Task PlayAll(CancellationToken cancellation) =>
        Task.WhenAll(_visualizers.Select(visualizer => visualizer.Visualize(cancellation)));
}
