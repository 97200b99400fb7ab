namespace Playhouse.Games.ColoringBook;

/// <summary>Keeps the camera on its object half as wide as the screen, for two who paint side by side.</summary>
internal sealed class SplitScreenCameraAspectController : Component
{
    private Camera _camera = null!;

    protected override void OnWake() => _camera = Get<Camera>()!;

    protected override void OnFrame() => _camera.Area = _camera.Area with { Width = Screen.Width * 0.5f, Height = Screen.Height };
}
