namespace Playhouse.Books;

/// <summary>Finds out in which direction its node has moved since the action's last start.</summary>
public sealed class CheckDirectionAction : BaseAction
{
    /// <summary>Null until the first start.</summary>
    internal Vector3? position;

    public override void Start()
    {
        if (targetNode.Alive() is not { } node)
        {
            base.Start();
            return;
        }
        var (before, now) = (position, node.Transform.Position);
        position = now;
        if (before == null)
            return;
        Tell(now - before.Value);
        base.Start();
    }

    public override void StopPlaying() => position = null;

    private void Tell(Vector3 way)
    {
        if (way.X != 0)
            InvokeRelations(way.X > 0 ? "Right" : "Left");
        if (way.Y != 0)
            InvokeRelations(way.Y > 0 ? "Up" : "Down");
        if (way.X == 0 && way.Y == 0)
            InvokeRelations("None");
    }
}
