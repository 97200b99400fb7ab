namespace Playhouse.Games.Boats;

/// <summary>Shows the button that zooms out, and then the one that zooms in again.</summary>
public sealed class ZoomButtons : Component
{
    internal HelicopterDrag _helicopter = null!;
    internal Button _out = null!;
    internal Button _in = null!;

    protected override void OnWake()
    {
        _out.Clicked.Add(_helicopter.CameraZoomOut);
        _in.Clicked.Add(_helicopter.CameraZoomIn);
    }

    protected override void OnFrame()
    {
        _out.SceneObject.Active = _helicopter._canZoomOut;
        _in.SceneObject.Active = _helicopter._canZoomIn;
    }
}
