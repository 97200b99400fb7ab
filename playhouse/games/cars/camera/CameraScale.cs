namespace Playhouse.Games.Cars;

/// <summary>Widens the view, and the sky with it, for what is too large to be seen otherwise.</summary>
public sealed class CameraScale : Component
{
    private const float Seconds = 2;

    internal Camera virtualCamera = null!;
    internal Transform _skyTransform = null!;

    /// <summary>Of the wide view, in degrees.</summary>
    internal float _fieldOfView = 115;

    /// <summary>The sky's scale in the wide view.</summary>
    internal float _skyWidth = 23000;
    internal float _skyHeight = 8000;

    private Tween? _cameraTween;
    private Tween? _skyWidthTween;
    private Tween? _skyHeightTween;
    private float _initFieldOfView;
    private Vector2 _initSky;

    protected override void OnStart() => (_initFieldOfView, _initSky) = (virtualCamera.FieldOfView, _skyTransform.Scale);

    public void ZoomIn() => CameraZoom(_fieldOfView, (_skyWidth, _skyHeight));

    public void ZoomOut() => CameraZoom(_initFieldOfView, _initSky);

    private void CameraZoom(float fieldOfView, Vector2 sky)
    {
        _cameraTween?.Kill();
        _skyWidthTween?.Kill();
        _skyHeightTween?.Kill();
        _cameraTween = Tweens.To(virtualCamera, static c => c.FieldOfView, static (c, angle) => c.FieldOfView = angle, fieldOfView, Seconds);
        _skyWidthTween = _skyTransform.ScaleXTo(sky.X, Seconds);
        _skyHeightTween = _skyTransform.ScaleYTo(sky.Y, Seconds);
    }
}
