namespace Playhouse.Books;

/// <summary>Puts its node into another one, with which it moves from then on. It stays where it is on the page.</summary>
public sealed class SetParentAction : BaseAction
{
    /// <summary>-1 for the page itself.</summary>
    internal int object2id = -1;

    protected override void ReadSettings(Table data)
    {
        object2id = data.Get("object2", -1);
    }

    public override void Start()
    {
        base.Start();
        if (targetNode.Alive() is { } node)
            Move(node, (object2id >= 0 ? project.Find<BaseBehaviour>(object2id).Alive() : null) ?? scene);
        Complete();
    }

    private void Move(Node node, BaseBehaviour parent)
    {
        if (node.parent == parent)
            return;
        for (BaseBehaviour? above = parent; above != null; above = above.parent)
            if (above == node)
            {
                Log.Error($"\"{node.SceneObject.Path}\" can't go into \"{parent.SceneObject.Path}\", which it holds");
                return;
            }
        node.MoveInto(parent);
        node.UpdateVisibility();
        scene.UpdateOrder();
    }
}
