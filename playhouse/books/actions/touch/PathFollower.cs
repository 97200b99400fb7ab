namespace Playhouse.Books;

/// <summary>Keeps a thing that is pulled on its line.</summary>
internal sealed class PathFollower(DragPathAction action, SplineComponent spline)
{
    /// <summary>The share of the remaining way that a thing covers in a second at a speed of 1.</summary>
    private const float Pull = 10;

    /// <summary>Where the thing is, as a length from the beginning of the line.</summary>
    private float _currentLength;

    private float _targetLength;
    private Quaternion _currentRotation;

    /// <summary>Where the finger wants it. Null while none holds it.</summary>
    private Vector3? _wanted;

    /// <summary>Puts it where the line begins.</summary>
    public void Begin(Node thing)
    {
        _currentRotation = spline.GetRotationAt(0, Vector3.Up);
        if (action.local)
            Turn(thing);
        thing.Transform.Position = spline.GetPointAt(0);
    }

    public void PullTo(Vector3 place) => _wanted = place;

    public void LetGo() => _wanted = null;

    /// <summary>One frame on its way.</summary>
    public void Follow(Node thing)
    {
        Aim();
        var share = action.speed * Pull * Clock.FrameTime;
        if (action.pingpong || _currentLength < _targetLength)
            _currentLength = Calc.Lerp(_currentLength, _targetLength, share * 5);
        var index = spline.LengthToIndex(_currentLength);
        thing.Transform.Position = spline.GetPointAt(index);
        _currentRotation = Quaternion.Slerp(_currentRotation, spline.GetRotationAt(index, Vector3.Up), Calc.Clamp01(share));
        if (action.local && action.offset)
            Turn(thing);
    }

    /// <summary>
    /// What lies out of reach, such as the next bend, doesn't count. So a finger that strays from the line, or runs ahead, still pulls it.
    /// </summary>
    private void Aim()
    {
        if (_wanted is not { } place)
            return;
        var (from, to) = (_currentLength - action.minDistance, _currentLength + action.minDistance);
        spline.GetClosestPoint(place, from, to, out var index, out var length, out _);
        if (index < 0)
            return;
        _targetLength = length;
        if (!action.offset)
            _currentLength = action.pingpong ? length : MathF.Max(length, _currentLength);
    }

    /// <summary>Later turns go on from this angle. Only in depth does the line turn it about other axes too.</summary>
    private void Turn(Node thing)
    {
        thing.localRotation = (0, 0, _currentRotation.Angles.Z);
        thing.Transform.LocalRotation = _currentRotation;
    }
}
