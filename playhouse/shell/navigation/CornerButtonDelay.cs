namespace Playhouse.Shell;

/// <summary>
/// Beside a frame: its corner button answers only a moment after the scene can be seen. So a child who taps on and on doesn't fall
/// from one scene through the next. Then it switches itself off; switched on again, it does the same for another room of the scene.
/// </summary>
public sealed class CornerButtonDelay : Component
{
    private const float Seconds = 0.7f;

    private Button _corner = null!;
    private float _seen;

    protected override void OnEnable()
    {
        _corner = SceneObject.Child("Buttons")!.GetBelow<Button>(Search.All)!;
        _corner.Interactable = false;
        _seen = 0;
    }

    protected override void OnFrame()
    {
        if (GlobalSceneManager.IsChangingScenes)
            return;
        _seen += Clock.UnscaledFrameTime;
        if (_seen < Seconds)
            return;
        _corner.Interactable = true;
        Enabled = false;
    }
}
