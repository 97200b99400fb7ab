/*
 * Two signals, heard while this is enabled, change the camera's size through one shared tween, so
 * a new zoom replaces the one still running.
 */
namespace Playhouse.Shell;

/// <summary>Dives into the island in front, and draws back from it.</summary>
public sealed class MenuCamera : Component
{
    internal Camera _camera = null!;
    internal float _zoomDuration = 0.5f;
    internal float _zoomInSize = 3;
    internal float _zoomInDelay = 0.5f;
    internal float _zoomOutSize = 5;
    internal float _zoomOutDelay = 0.25f;

    private Tween? _zoom;

    protected override void OnEnable()
    {
        ListenUntilDisabled(Signals.Get<MenuCameraZoomInSignal>(), ZoomIn);
        ListenUntilDisabled(Signals.Get<MenuCameraZoomOutSignal>(), ZoomOut);
    }

    public void ZoomIn(Action? onComplete) => Zoom(_zoomInSize, _zoomInDelay, Ease.InSine, onComplete);

    public void ZoomOut(Action? onStarted, Action? onComplete)
    {
        onStarted?.Invoke();
        // Jumps to the near size, whatever the size was, and holds it through the delay; by
        // default the end comes after 0.25 + 0.5 = 0.75 seconds.
        _camera.Size = _zoomInSize;
        Zoom(_zoomOutSize, _zoomOutDelay, Ease.OutSine, onComplete);
    }

    private void Zoom(float size, float delay, Ease ease, Action? onComplete)
    {
        // Otherwise two tweens would set the size at once.
        _zoom?.Kill();
        _zoom = _camera.SizeTo(size, _zoomDuration).Delay(delay).Ease(ease).OnDone(onComplete);
    }
}
