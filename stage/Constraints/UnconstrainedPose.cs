namespace Stage;

/// <summary>
/// Where an object would be without its constraints, which all share this. They begin from there in every frame, so that what
/// nobody else moves doesn't drift.
/// </summary>
internal sealed class UnconstrainedPose
{
    private int _frame = -1;
    private Vector3 _freePosition;
    private Quaternion _freeRotation;

    // Where constraints left it. What differs by the next frame was moved by others.
    private Vector3 _leftPosition = new(float.NaN, 0, 0);
    private Quaternion _leftRotation = new(float.NaN, 0, 0, 0);

    /// <summary>Relative to the parent, after the constraints that had their turn in this frame.</summary>
    public Vector3 Position { get; private set; }

    /// <inheritdoc cref="Position"/>
    public Quaternion Rotation { get; private set; }

    public void Begin(Transform transform, int frame)
    {
        if (_frame == frame)
            return;
        _frame = frame;
        if (transform.LocalPosition != _leftPosition)
            _freePosition = transform.LocalPosition;
        if (transform.LocalRotation != _leftRotation)
            _freeRotation = transform.LocalRotation;
        (Position, Rotation) = (_freePosition, _freeRotation);
    }

    public void Move(Transform transform, Vector3 position)
    {
        Position = transform.LocalPosition = position;
        _leftPosition = transform.LocalPosition;
    }

    public void Turn(Transform transform, Quaternion rotation) =>
        Rotation = _leftRotation = transform.LocalRotation = rotation;

    /// <summary>Puts it back, unless others moved it since.</summary>
    public void Return(Transform transform)
    {
        if (transform.LocalPosition == _leftPosition)
            transform.LocalPosition = _freePosition;
        if (transform.LocalRotation == _leftRotation)
            transform.LocalRotation = _freeRotation;
    }

    public void CopyFrom(UnconstrainedPose other)
    {
        (_freePosition, _freeRotation) = (other._freePosition, other._freeRotation);
        (_leftPosition, _leftRotation) = (other._leftPosition, other._leftRotation);
    }
}
