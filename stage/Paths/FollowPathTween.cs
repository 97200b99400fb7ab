namespace Stage;

/// <summary>Moves an object along a path of the scene, which may move meanwhile.</summary>
internal sealed class FollowPathTween(Transform transform, CurvedPath path, float seconds) : PathTween(transform, seconds)
{
    private protected override bool IsClosed => path.IsClosed;

    private protected override Vector3 At(float share) => path.At(share, path.IsClosed ? PathEnd.Loop : PathEnd.Stop);

    private protected override void ReadStart(bool goesOn) { }
}
