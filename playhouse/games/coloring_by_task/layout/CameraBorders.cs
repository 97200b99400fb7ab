namespace Playhouse.Games.ColoringByTask;

/// <summary>What the main camera saw of the world when this was made.</summary>
internal sealed class CameraBorders
{
    private readonly CameraCorners _cameraRect = CornersOf(Screen.All);
    private readonly CameraCorners _safeAreaRect = CornersOf(Screen.SafeArea);

    public CameraCorners GetCameraRect() => _cameraRect;

    /// <summary>The corners of the area that no notch or round corner covers.</summary>
    public CameraCorners GetSafeAreaRect() => _safeAreaRect;

    private static CameraCorners CornersOf(Rect pixels)
    {
        var camera = Camera.Main!;
        Vector2 lower = camera.ToWorld(pixels.Min);
        Vector2 upper = camera.ToWorld(pixels.Max);
        return new CameraCorners(LeftBottom: lower, LeftTop: (lower.X, upper.Y), RightBottom: (upper.X, lower.Y), RightTop: upper);
    }
}
