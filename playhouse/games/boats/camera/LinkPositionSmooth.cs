namespace Playhouse.Games.Boats;

/// <summary>Eases after its target.</summary>
public sealed class LinkPositionSmooth : LinkPosition
{
    /// <summary>The share of the way that is still left after a frame.</summary>
    internal float xValue = 0.5f;
    internal float yValue = 0.5f;

    protected override void OnStart() => _offset = Transform.Position - (target?.Position ?? Vector3.Zero);

    public override void UpdatePosition()
    {
        if (target.Alive() is not { } leader)
            return;
        var goal = leader.Position + _offset;
        var own = Transform.Position;
        Place((
            Calc.Lerp(own.X, goal.X, FrameEasing.ShareOf(1 - xValue)),
            Calc.Lerp(own.Y, goal.Y, FrameEasing.ShareOf(1 - yValue)), 0));
    }
}
