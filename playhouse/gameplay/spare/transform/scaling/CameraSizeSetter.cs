/*
 * Waking must come first: it finds the camera and notes the size that ResetToDefault gives back,
 * however often SetScale has written the target since.
 */
namespace Playhouse.Gameplay;

/// <summary>Zooms the main camera at once.</summary>
public sealed class CameraSizeSetter : Component, IScalingBehaviour, IResettableBehaviour
{
    internal float _targetSize;

    private float _initSize;
    private Camera _camera = null!;

    protected override void OnWake()
    {
        _camera = Camera.Main!;
        _initSize = _camera.Size;
    }

    public void SetScale() => _camera.Size = _targetSize;

    public void ResetToDefault() => _camera.Size = _initSize;
}
