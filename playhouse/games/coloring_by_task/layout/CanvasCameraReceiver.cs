using Playhouse.Gameplay;

namespace Playhouse.Games.ColoringByTask;

/// <summary>Lets canvases fill the view of the camera that it gets.</summary>
internal sealed class CanvasCameraReceiver : Component, IValueSetter<Camera>
{
    internal Canvas[] _canvas = [];

    public void SetValue(Camera value)
    {
        foreach (var canvas in _canvas)
            canvas.Camera = value;
    }
}
