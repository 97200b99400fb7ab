namespace Playhouse.Games.Boats;

/// <summary>Shows the one button of two that zooms the other way than the last one.</summary>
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
