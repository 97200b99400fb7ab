namespace Playhouse.Games.Boats;

// The camera that follows it, and the two sizes of the picture.
public sealed partial class HelicopterDrag
{
    /// <summary>The share of its climb that the camera follows.</summary>
    internal float _cameraYParallax = 0.85f;
    internal Vector2 _cameraYLimitMinMax = (-6.5f, 15.6f);
    internal float _cameraDefaultZoomOrtho = 5.3f;
    internal float _cameraZoomedOutOrtho = 7;
    internal float _cameraZoomDuration = 0.5f;
    internal HelicopterBoundary _helicopterBoundary = null!;

    /// <summary>The camera's curve in flight: the sea's own is made for a boat, which is never as high.</summary>
    private static readonly Curve _evenly = Curve.Line((0, 0), (1, 1));

    private Action? _giveCameraBack;

    public bool _canZoomOut { get; private set; } = true;

    public bool _canZoomIn => !_canZoomOut;

    /// <summary>The camera goes with it up and down from where both are now, and stays at the island.</summary>
    public void LinkCamera()
    {
        if (_giveCameraBack != null || LinkPositionCamera.Instance is not { } camera)
            return;
        var (limits, parallax, curve) = (camera.yLimitMinMax, camera.yParallax, camera.yCurve);
        var rise = camera.Transform.Position.Y - Transform.Position.Y * _cameraYParallax - camera.yOffset;
        _giveCameraBack = () => Set(limits, parallax, curve, -rise, followsX: true);
        Set(_cameraYLimitMinMax, _cameraYParallax, _evenly, rise, followsX: false);
        camera.SetTargetHelicopter(Transform);

        void Set(Vector2 limits, float parallax, Curve curve, float rise, bool followsX)
        {
            camera.ResetYLimitMinMax(limits.X, limits.Y);
            camera.ResetYParallax(parallax);
            camera.yCurve = curve;
            camera.ChangeYOffset(rise);
            camera.ResetXEnabled(followsX);
        }
    }

    public void CameraZoomOut()
    {
        _canZoomOut = false;
        Zoom(_cameraZoomedOutOrtho);
        _helicopterBoundary.ResetBoundary(_cameraZoomedOutOrtho);
    }

    public void CameraZoomIn()
    {
        _canZoomOut = true;
        Zoom(_cameraDefaultZoomOrtho);
        _helicopterBoundary.ResetBoundaryWithDuration(_cameraDefaultZoomOrtho, _cameraZoomDuration);
    }

    private void UnlinkCamera()
    {
        _giveCameraBack?.Invoke();
        _giveCameraBack = null;
        _canZoomOut = true;
    }

    private void Zoom(float size) => LinkPositionCamera.Instance?.ZoomOut(Camera.Main!.Size, size, _cameraZoomDuration);
}
