/*
 * StartBounce shrinks all targets to zero and starts Visualize, which waits before each group and
 * then scales it up. The token source belongs to the run that StartBounce began; another start or
 * destruction cancels it. Visualize called directly shrinks nothing first and obeys only its
 * caller's token.
 */
using Playhouse.Gameplay;

namespace Playhouse.Games.ColoringByTask;

/// <summary>Lets the paint pots pop in, one group after the other.</summary>
internal sealed class PaintButtonsShowVisualizations : Component
{
    internal IReadOnlyList<BounceScalerGroup> _bounceScalerGroups = [];

    /// <summary>Seconds before each group, the first one too.</summary>
    internal float _duration;

    private CancellationTokenSource? _cancellationTokenSource;

    private IEnumerable<BounceScaler> Scalers => _bounceScalerGroups.SelectMany(static group => group.BounceScaler);

    protected override void OnDestroy()
    {
        Cancel();
        foreach (var scaler in Scalers)
            scaler.EndScaling();
    }

    public void StartBounce()
    {
        Cancel();
        foreach (var scaler in Scalers)
            scaler.Target.Scale = Vector3.Zero;
        _cancellationTokenSource = new CancellationTokenSource();
        Visualize(_cancellationTokenSource.Token).Forget();
    }

    public async Task Visualize(CancellationToken cancellation)
    {
        foreach (var group in _bounceScalerGroups)
        {
            // With 0.09 seconds, three groups start at about 0.09, 0.18 and 0.27.
            await Wait.Seconds(_duration).Or(cancellation);
            // A scaler may be destroyed during the wait, hence the check.
            foreach (var scaler in group.BounceScaler)
                scaler.Alive()?.SetScale();
        }
    }

    private void Cancel()
    {
        _cancellationTokenSource?.Cancel();
        _cancellationTokenSource?.Dispose();
        // Cleared because canceling a disposed source would throw.
        _cancellationTokenSource = null;
    }
}
