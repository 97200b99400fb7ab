namespace Playhouse.Games.Cars;

/// <summary>Widens the view, and the sky with it, for what is too large to be seen otherwise.</summary>
public sealed class CameraScale : Component
{
    internal Camera virtualCamera = null!;
    internal Transform _skyTransform = null!;

    /// <summary>The camera's angle in the wide view, in degrees.</summary>
    internal float _fieldOfView = 115;

    /// <summary>The sky's scale in the wide view.</summary>
    internal float _skyWidth = 23000;
    internal float _skyHeight = 8000;

    private const float Seconds = 2;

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
        _cameraTween = Tweens.To(
            virtualCamera, static camera => camera.FieldOfView, static (camera, angle) => camera.FieldOfView = angle, fieldOfView, Seconds);
        _skyWidthTween = _skyTransform.ScaleXTo(sky.X, Seconds);
        _skyHeightTween = _skyTransform.ScaleYTo(sky.Y, Seconds);
    }
}
