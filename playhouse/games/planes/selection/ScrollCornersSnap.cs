namespace Playhouse.Games.Planes;

/// <summary>Puts a decoration into each lower corner of the picture, however wide that is.</summary>
public sealed class ScrollCornersSnap : Component
{
    internal Transform? _leftDecorTransform;
    internal Transform? _rightDecorTransform;

    private Camera _camera = null!;

    protected override void OnWake() => _camera = Camera.Main!;

    public void SnapToCorners()
    {
        var (middle, halfWidth) = (_camera.Transform.Position, _camera.HalfWidth);
        var bottom = middle.Y - _camera.Size;
        ApplayTransform(_leftDecorTransform, (middle.X - halfWidth, bottom));
        ApplayTransform(_rightDecorTransform, (middle.X + halfWidth, bottom));
    }

    /// <summary>A corner may have none.</summary>
    public void ApplayTransform(Transform? transform, Vector3 position) => transform?.Position = position;
}
