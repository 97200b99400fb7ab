namespace Stage;

/// <summary>Moves objects along curved ways.</summary>
public static class PathTweens
{
    /// <summary>Moves from where it is through all these places in the world.</summary>
    public static PathTween MoveAlong(
        this Transform transform, ReadOnlySpan<Vector3> points, float seconds, PathKind kind = PathKind.Smooth) =>
        new PointsTween(transform, points, kind, isLocal: false, seconds);

    /// <summary>Moves from where it is through all these places, relative to its parent.</summary>
    public static PathTween MoveLocalAlong(
        this Transform transform, ReadOnlySpan<Vector3> points, float seconds, PathKind kind = PathKind.Smooth) =>
        new PointsTween(transform, points, kind, isLocal: true, seconds);

    /// <summary>Moves from the start of a path to its end.</summary>
    public static PathTween MoveAlong(this Transform transform, CurvedPath path, float seconds) =>
        new FollowPathTween(transform, path, seconds);
}
