/*
 * Carries the stage's horizontal scroll across a visit to the dressing room. KeepMenuPosition runs
 * while the old room is still the current one, ResetCamera once the new one is, so the same check
 * means "leaving the stage" in one and "back on it" in the other. The rooms manager must be
 * published before OnStart.
 */
using Playhouse.Gameplay;

namespace Playhouse.Games.Dressing;

/// <summary>Keeps the place of the stage's view while the child is in the dressing room.</summary>
public sealed class MainCamera : SoleComponent<MainCamera>
{
    private const float Distance = -10;

    private ScenesManagerDressing _scenesManager = null!;
    private Camera? _camera;
    private float _lastMenuPositionX;

    /// <summary>
    /// Looked up at first use, so CanvasSetCamera can ask for it at any point after Publish.
    /// </summary>
    public Camera camera => _camera ??= Camera.Main!;

    public Transform cameraTransform => camera.Transform;

    protected override void OnWake() => Publish();

    protected override void OnStart()
    {
        _lastMenuPositionX = cameraTransform.Position.X;
        _scenesManager = ScenesManagerDressing.instance!;
        ListenUntilDestroyed(_scenesManager.LoadSceneStart, KeepMenuPosition);
        ListenUntilDestroyed(_scenesManager.LoadSceneComplete, ResetCamera);
    }

    private void KeepMenuPosition()
    {
        if (_scenesManager.CurrentSceneName == SceneName.Menu)
            _lastMenuPositionX = cameraTransform.Position.X;
    }

    private void ResetCamera()
    {
        var x = _scenesManager.CurrentSceneName == SceneName.Menu ? _lastMenuPositionX : 0;
        // Only x differs between rooms; everything else is reset.
        cameraTransform.Position = (x, 0, Distance);
        cameraTransform.Rotation = Quaternion.Identity;
        cameraTransform.Scale = Vector3.One;
    }
}
