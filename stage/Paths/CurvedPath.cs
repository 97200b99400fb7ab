namespace Stage;

/// <summary>
/// A curved path along which things can move. It moves, turns and grows with its object. Places on it are counted by their share of its
/// length, from 0 to 1.
/// </summary>
public sealed class CurvedPath : Component
{
    private readonly PathCurve _curve = new();
    private Vector3[] _points = [];
    private Vector3[]? _pieces;
    private int _version;

    /// <summary>Relative to its object. Read and written as a whole.</summary>
    public Vector3[] Points
    {
        get => [.. _points];
        set
        {
            _points = [.. value];
            _pieces = null;
        }
    }

    public PathKind Kind
    {
        get;
        set
        {
            field = value;
            _pieces = null;
        }
    }

    /// <summary>Leads on from the last point to the first one.</summary>
    public bool IsClosed
    {
        get;
        set
        {
            field = value;
            _pieces = null;
        }
    }

    /// <summary>In the world, in units.</summary>
    public float Length => Curve.Length;

    /// <summary>The place in the world.</summary>
    public Vector3 At(float share, PathEnd end = PathEnd.Stop) =>
        Curve.At(end == PathEnd.Loop ? Calc.Repeat(share, 1) : share);

    /// <summary>The share at which it comes nearest to a place in the world.</summary>
    public float ShareNear(Vector3 place) => Curve.ShareNear(place);

    private PathCurve Curve
    {
        get
        {
            if (Transform.ChangedSince(ref _version) || _pieces == null)
            {
                _pieces ??= _points.Length == 0 ? [Vector3.Zero] : BezierSegments.From(_points, Kind, IsClosed);
                _curve.Lay(_pieces, Transform.World);
            }
            return _curve;
        }
    }
}
