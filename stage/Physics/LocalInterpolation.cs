namespace Stage;

/// <summary>
/// Interpolates a body between two physics steps relative to its parent, which is interpolated by itself. So a body that rests on a moving
/// one keeps exactly its place there, however long the journey.
/// </summary>
internal sealed class LocalInterpolation(Body body)
{
    private LocalPose _from;
    private LocalPose _to;
    private LocalPose _shown;

    private LocalPose Present => new(body.Transform.Parent, body.Transform.LocalPosition, body.Transform.LocalRotation);

    /// <summary>It is where it stands now, and on its way nowhere.</summary>
    public void Reset() => _from = _to = _shown = Present;

    /// <summary>Takes it to the end of the last step, unless code has put it elsewhere.</summary>
    public void BeginStep()
    {
        if (Present == _shown)
            Put(_to);
        Reset();
    }

    public void EndStep()
    {
        _to = _shown = Present;
        if (_from.Parent != _to.Parent)
            Reset();
    }

    /// <param name="share">Of the way from the last step but one to the last.</param>
    public void Show(float share)
    {
        if (Present != _shown)
            Reset();
        if (_from == _to)
            return;
        Put(_to with
        {
            Position = Calc.LerpUnclamped(_from.Position, _to.Position, share),
            Rotation = Quaternion.Slerp(_from.Rotation, _to.Rotation, share),
        });
        _shown = Present;
    }

    private void Put(in LocalPose pose)
    {
        if (pose != Present)
            (body.Transform.LocalPosition, body.Transform.LocalRotation) = (pose.Position, pose.Rotation);
    }

    private readonly record struct LocalPose(Transform? Parent, Vector3 Position, Quaternion Rotation);
}
