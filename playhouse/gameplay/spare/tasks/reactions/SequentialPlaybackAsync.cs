namespace Playhouse.Gameplay;

/// <summary>Plays the pieces of a reaction one after the other.</summary>
public class SequentialPlaybackAsync : BasePlaybackAsync
{
    protected override async Task PlayAll(CancellationToken cancellation)
    {
        for (var i = 0; i < _visualizers.Length && !IsGone; i++)
            await _visualizers[i].Visualize(cancellation);
    }
}
