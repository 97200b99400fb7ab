using Playhouse.Gameplay;

namespace Playhouse.Books;

/// <summary>Copies nodes together with all that a <see cref="ComponentAction"/> does to them. Each start makes another group.</summary>
public sealed partial class InstantiateGroupAction : BaseAction
{
    internal int actionId = -1;

    /// <summary>Copies stand in the page itself, and not beside the nodes that they come from.</summary>
    internal bool spawnAtScane;

    /// <summary>Seconds until a group goes by itself; 0 or less for never.</summary>
    internal float delay;

    /// <summary>What is copied.</summary>
    internal ComponentAction? action;

    /// <summary>The outermost nodes that it works on; what they hold comes along. Null until the first start.</summary>
    internal Node[]? nodesToClone;

    internal readonly List<InstantiateGroup> groups = [];

    protected override void ReadSettings(Table data)
    {
        actionId = data.Get("action", -1);
        spawnAtScane = data.Get("spawn_at_scane", false);
        delay = data.GetFloat("delay", -1);
    }

    public override void Start()
    {
        action = project.Find<ComponentAction>(actionId);
        if (action != null)
        {
            nodesToClone ??= FindNodes(action);
            Instantiate(action, nodesToClone);
        }
        base.Start();
        InvokeRelations("Complete");
    }

    public override void StopPlaying()
    {
        foreach (var group in groups.ToArray())
            group.Destroy();
        groups.Clear();
    }

    public override void Pause()
    {
        base.Pause();
        TellCopies(static copy => copy.Pause());
    }

    public override void Unpause()
    {
        base.Unpause();
        TellCopies(static copy => copy.Unpause());
    }

    public override void Update() => TellCopies(static copy => copy.Update());

    public override void InvokeMethod(string? name)
    {
        if (name == "Destroy")
            Destroy();
        else
            base.InvokeMethod(name);
    }

    /// <summary>The scene knows nothing of them. Any of them may end its group.</summary>
    private void TellCopies(Action<BaseAction> tell)
    {
        for (var i = 0; i < groups.Count; i++)
        {
            var copies = groups[i].actions;
            for (var j = 0; j < copies.Count; j++)
                tell(copies[j]);
        }
    }

    /// <summary>The group whose own actions have led here.</summary>
    private void Destroy()
    {
        if (groups.Find(group => group.baseAction == callingAction) is { } group)
            Remove(group);
    }

    private void Remove(InstantiateGroup group)
    {
        group.Destroy();
        groups.Remove(group);
    }

    private static Node[] FindNodes(BaseAction outer)
    {
        var found = new HashSet<Node>();
        Collect(outer);
        return [.. found.Where(node => !IsInsideOther(node))];

        // Timelines move nodes of their own, and go on doing so.
        void Collect(BaseAction action)
        {
            if (action is TimelineAction)
                return;
            if (action.targetNode is { } target)
                found.Add(target);
            else
                found.UnionWith(action.targetNodes);
            foreach (var inner in action.actions)
                Collect(inner);
        }

        bool IsInsideOther(Node node)
        {
            for (var above = node.parent as Node; above != null; above = above.parent as Node)
                if (found.Contains(above))
                    return true;
            return false;
        }
    }

    private void Instantiate(ComponentAction source, Node[] nodes)
    {
        var group = new InstantiateGroup();
        groups.Add(group);
        foreach (var node in nodes)
            if (node.Alive() != null)
                group.Add(node, spawnAtScane ? scene : node.parent!);
        scene.UpdateOrder();
        group.Add(source);
        if (delay > 0)
            Run(group.destroyTimer = TweenUI.Delay(delay, () => Remove(group)));
        group.baseAction!.Start();
    }
}
