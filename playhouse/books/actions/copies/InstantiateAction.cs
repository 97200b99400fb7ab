namespace Playhouse.Books;

/// <summary>Makes copies of its node wherever it is asked to, as a finger that draws stars does. The node itself is hidden then.</summary>
public sealed partial class InstantiateAction : BaseAction
{
    private const int MaxCopies = 10;

    internal bool isActive;

    /// <summary>Seconds that a copy stays after it was removed.</summary>
    internal float delay;

    /// <summary>The element below which the copies are added.</summary>
    internal BaseBehaviour? parentObject;

    /// <summary>The copies, the oldest first.</summary>
    internal readonly List<InstantiatedObject> objects = [];

    internal int parentObjectId = -1;

    /// <summary>The node is never seen, only its copies are.</summary>
    internal bool isUnique;

    protected override void ReadSettings(Table data)
    {
        parentObjectId = data.Get("parent", -1);
        isUnique = data.Get("unique", false);
    }

    public override void Prepare()
    {
        base.Prepare();
        parentObject = (parentObjectId >= 0 ? project.Find<BaseBehaviour>(parentObjectId).Alive() : null) ?? scene;
    }

    public override void Awake()
    {
        base.Awake();
        if (!isUnique || targetNode.Alive() is not { } node)
            return;
        node.Visible = false;
        foreach (var action in scene.allSceneActions)
            if (action != this && action.WorksOn(node))
                action.autoStart = false;
    }

    public override void Start()
    {
        base.Start();
        isActive = true;
    }

    public override void StopPlaying() => isActive = false;

    public override void ResetAction()
    {
        base.ResetAction();
        foreach (var copy in objects.ToArray())
            copy.InstantRemove();
        objects.Clear();
    }

    /// <summary>A copy at a place of the world, which does by itself what is done to the node. Null while the action is stopped.</summary>
    public InstantiatedObject? Instantiate(Vector3 position)
    {
        if (!isActive || parentObject.Alive() is not { } parent || targetNode.Alive() is not { } node)
            return null;
        node.Visible = false;
        var copy = node.CopyInto(parent);
        var made = copy.SceneObject.Add(new InstantiatedObject { node = copy, action = this });
        (copy.visible, copy.opacity) = (true, 1);
        copy.UpdateVisibility();
        made.SetPosition(position);
        scene.UpdateOrder();
        foreach (var source in scene.allSceneActions)
            if (source.WorksOn(node) && CopyFor(copy, source) is { } own)
                made.actions.Add(own);
        objects.Add(made);
        if (objects.Count > MaxCopies)
            objects[0].Remove();
        return made;
    }

    /// <summary>Null for what a copy doesn't do by itself.</summary>
    private static BaseAction? CopyFor(Node node, BaseAction source)
    {
        BaseAction? copy = source switch
        {
            ParticlesAction => new ParticlesAction(),
            TransformAction => new TransformAction(),
            HideShowAction => new HideShowAction(),
            _ => null,
        };
        copy?.TakeAfter(source);
        copy?.targetNode = node;
        copy?.targetNodes = [node];
        return copy;
    }
}
