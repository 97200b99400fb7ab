namespace Playhouse.Shell;

/// <summary>Gives the main camera to a canvas that was made without knowing its scene.</summary>
public sealed class CanvasCameraSetter : Component
{
    internal Canvas _canvas = null!;

    protected override void OnStart() => _canvas.Camera = Camera.Main;
}
