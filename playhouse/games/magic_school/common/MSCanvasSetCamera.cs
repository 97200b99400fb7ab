namespace Playhouse.Games.MagicSchool;

/// <summary>Lets its canvas fill the view of the school's camera.</summary>
public sealed class MSCanvasSetCamera : Component
{
    private Canvas _canvas = null!;

    protected override void OnWake() => _canvas = Get<Canvas>()!;

    protected override void OnStart() => SetCanvasCamera();

    public void SetCanvasCamera() => _canvas.Camera = MSMainCamera.instance!.camera;
}
