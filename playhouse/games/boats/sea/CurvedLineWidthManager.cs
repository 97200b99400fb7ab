/*
 * Widens its object's line at the start, and gives it back its first width when OnBoatsLoaded is
 * raised.
 */
using SceneTransition = Playhouse.Shell.SceneTransition;

namespace Playhouse.Games.Boats;

/// <summary>Draws a line in another width until the sea has loaded.</summary>
public sealed class CurvedLineWidthManager : Component
{
    internal float _targetWidth = 1.5f;

    private LineRenderer _lineRenderer = null!;
    private float _defaultwidth;

    protected override void OnStart()
    {
        _lineRenderer = Get<LineRenderer>()!;
        // Must be read before the line is widened, or the reset would keep the wide line.
        _defaultwidth = _lineRenderer.Width;
        IncreaseLineWidth();
        ListenUntilDestroyed(SceneTransition.OnBoatsLoaded, ResetLineWidth);
    }

    public void IncreaseLineWidth() => _lineRenderer.Width = _targetWidth;

    public void ResetLineWidth() => _lineRenderer.Width = _defaultwidth;
}
