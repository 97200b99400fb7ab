/*
 * Raises the scene event for a right or a wrong answer, then awaits the matching player if there
 * is one.
 */
namespace Playhouse.Gameplay;

/// <summary>How an answer reacts when it was right, and when it was wrong.</summary>
public sealed class TaskActionVisualizer : Component
{
    internal readonly SceneEvent _correctAction = new();
    internal readonly SceneEvent _wrongAction = new();
    internal IVisualizationPlayer? _correctActionVisualizer;
    internal IVisualizationPlayer? _wrongActionVisualizer;

    /// <summary>
    /// A count, not a flag, since reactions can overlap: when the first of two ends, 1 is left and
    /// IsReacting stays true.
    /// </summary>
    private int _running;

    public bool IsReacting => _running > 0;

    public Task Correct(CancellationToken cancellation) => React(_correctAction, _correctActionVisualizer, cancellation);

    public Task Wrong(CancellationToken cancellation) => React(_wrongAction, _wrongActionVisualizer, cancellation);

    private async Task React(SceneEvent action, IVisualizationPlayer? player, CancellationToken cancellation)
    {
        if (IsGone)
            return;
        _running++;
        try
        {
            action.Raise();
            if (player != null)
                await player.Play(cancellation);
        }
        finally
        {
            // Runs after a cancellation or an error too; otherwise IsReacting would stay true for
            // good.
            _running--;
        }
    }
}
