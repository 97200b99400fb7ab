namespace Stage;

/// <summary>Moves an object from where it is through given points.</summary>
internal sealed class PointsTween(Transform transform, ReadOnlySpan<Vector3> points, PathKind kind, bool isLocal, float seconds)
    : PathTween(transform, seconds)
{
    private readonly PathCurve _curve = new();

    // The first place is the object's own one, known when it begins.
    private readonly Vector3[] _points = [Vector3.Zero, .. points];

    private protected override bool IsLocal => isLocal;

    private protected override Vector3 At(float share) => _curve.At(share);

    private protected override void ReadStart(bool goesOn)
    {
        var start = isLocal ? Transform.LocalPosition : Transform.Position;
        if (!goesOn && !Settings.IsRelative)
            _points[0] = start;
        _curve.Lay(BezierSegments.From(_points, kind, isClosed: false), Matrix.Identity with { Origin = start - _points[0] });
    }
}
