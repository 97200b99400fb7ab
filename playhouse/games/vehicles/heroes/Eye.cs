namespace Playhouse.Games.Vehicles;

/// <summary>An eye whose pupil moves about its middle.</summary>
/// <param name="radiusOfMovement">In the eye's own units.</param>
public sealed record Eye(Transform eyeParent, Transform eye, float radiusOfMovement)
{
    /// <param name="share">Of the way to there, 1 for at once.</param>
    public void LookAt(Vector3 target, float share = 1)
    {
        // From the middle: a pupil that counts from itself would swing to and fro before a thing that is near.
        var way = Calc.ClampLength((Vector2)eyeParent.ToLocal(target), radiusOfMovement);
        eye.LocalPosition = Calc.Lerp(eye.LocalPosition, (Vector3)way, share);
    }
}
