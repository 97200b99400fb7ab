/*
 * Runs the visualizers in the way a subclass chooses, then raises _onComplete.
 */
namespace Playhouse.Gameplay;

public abstract class BasePlaybackAsync : Component, IVisualizationPlayer
{
    internal IVisualizer[] _visualizers = [];
    internal readonly SceneEvent _onComplete = new();

    public async Task Play(CancellationToken cancellation)
    {
        await PlayAll(cancellation);
        // A PlayAll that throws never gets here, and an object destroyed meanwhile stays silent.
        if (!IsGone)
            _onComplete.Raise();
    }

    protected abstract Task PlayAll(CancellationToken cancellation);
}
