namespace Playhouse.Games.Dressing;

/// <summary>Lets its canvas fill the view of the game's camera.</summary>
public sealed class CanvasSetCamera : Component
{
    private Canvas _canvas = null!;

    protected override void OnWake() => _canvas = Get<Canvas>()!;

    protected override void OnStart() => SetCanvasCamera();

    public void SetCanvasCamera() => _canvas.Camera = MainCamera.instance!.camera;
}
