namespace Stage;

/// <summary>
/// Moves, turns and stretches all that a transform holds, without changing the transform's own pose. So animators hop and squash whole
/// figures while tweens, drags and code go on moving the object.
/// </summary>
internal sealed class AnimationOffset
{
    private Matrix _matrix = Matrix.Identity;

    public ref Matrix Matrix => ref _matrix;

    public Vector3 Undo(Vector3 point) => UndoDirection(point - _matrix.Origin);

    public Vector3 UndoDirection(Vector3 way)
    {
        var size = _matrix.XAxis.X * _matrix.YAxis.Y - _matrix.YAxis.X * _matrix.XAxis.Y;
        return size == 0 ? new(0, 0, way.Z) : new(
            (way.X * _matrix.YAxis.Y - way.Y * _matrix.YAxis.X) / size,
            (way.Y * _matrix.XAxis.X - way.X * _matrix.XAxis.Y) / size,
            way.Z);
    }
}
