namespace Playhouse.Gameplay;

/// <summary>Lets a canvas fill the view of the main camera.</summary>
public sealed class CameraSetterToCanvas : Component
{
    /// <summary>The one on its own object when none is set.</summary>
    internal Canvas? _canvas;

    public void SetMainCamera()
    {
        if (Camera.Main is { } camera)
            (_canvas ?? Get<Canvas>()!).Camera = camera;
        else
            Log.Warn("Can't find camera component in CameraSetterToCanvas");
    }
}
