namespace Playhouse.Books;

/// <summary>Its nodes can be pulled along a line, the spline of its target node. It is never done by itself.</summary>
public sealed class DragPathAction : DragAction
{
    /// <summary>Null when the target node has no line: its nodes are then carried freely.</summary>
    internal SplineComponent? spline;

    /// <summary>Nodes turn with the line.</summary>
    internal bool local;

    /// <summary>They can also be pulled back.</summary>
    internal bool pingpong;

    /// <summary>Nodes run after the finger, instead of being where it is.</summary>
    internal bool offset;

    internal float speed = 1;

    protected override void ReadSettings(Table data)
    {
        base.ReadSettings(data);
        local = data.Get("local", false);
        pingpong = data.Get("pingpong", false);
        offset = data.Get("offset", false);
        speed = data.GetFloat("speed", 1);
    }

    public override void Start()
    {
        base.Start();
        spline = targetNode.Alive()?.Get<SplineComponent>();
        if (spline == null)
            return;
        foreach (var draggable in dragAndDrops ?? [])
            draggable?.follower ??= new PathFollower(this, spline);
    }

    /// <summary>It is good wherever it is let go.</summary>
    public override void DragComplete(DragAndDrop dragAndDrop, Node node, Vector3 startPosition, Vector3 currentPosition) =>
        SetShiftOrder(node, 0);
}
