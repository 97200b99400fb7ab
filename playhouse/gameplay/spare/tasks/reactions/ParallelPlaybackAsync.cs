namespace Playhouse.Gameplay;

/// <summary>Plays all pieces of a reaction at once.</summary>
public sealed class ParallelPlaybackAsync : BasePlaybackAsync
{
    // Each in a task of its own: one that fails at once doesn't keep the others from beginning.
    protected override Task PlayAll(CancellationToken cancellation) =>
        Task.WhenAll(_visualizers.Select(async visualizer => await visualizer.Visualize(cancellation)));
}
