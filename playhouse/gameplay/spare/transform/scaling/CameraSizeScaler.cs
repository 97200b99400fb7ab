/*
 * Waking takes hold of the camera and notes its size, which the other methods rely on. SetScale
 * then starts a tween towards the target size, and each later call kills the one before, so that
 * no two of them pull at the same camera.
 */
namespace Playhouse.Gameplay;

/// <summary>Zooms the main camera smoothly.</summary>
public sealed class CameraSizeScaler : Component, ISmoothScalingBehaviour, IResettableBehaviour
{
    internal float _targetSize;
    internal float _duration = 1;
    internal readonly SceneEvent _scaleCompleted = new();

    private float _initSize;
    private Camera _camera = null!;
    private Tween? _scaleTween;

    protected override void OnWake()
    {
        _camera = Camera.Main!;
        _initSize = _camera.Size;
    }

    public void SetScale()
    {
        _scaleTween?.Kill();
        _scaleTween = _camera.SizeTo(_targetSize, _duration).BoundTo(this).OnDone(_scaleCompleted.Raise);
    }

    /// <summary>Leaves the size where it is.</summary>
    public void EndScaling() => _scaleTween?.Kill();

    public void ResetToDefault()
    {
        // A tween still running would write its own size over the one restored here.
        _scaleTween?.Kill();
        _camera.Size = _initSize;
    }
}
