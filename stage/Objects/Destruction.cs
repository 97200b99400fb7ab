namespace Stage;

/// <summary>Takes objects and components out of the game, now or at the end of a frame.</summary>
internal sealed class Destruction(Host host)
{
    private readonly List<(SceneItem Item, double Due)> _waiting = [];
    private readonly List<SceneObject> _released = [];

    /// <summary>Something has gone since this was last set to false.</summary>
    public bool HasDestroyed { get; set; }

    /// <summary>Destroys it at the end of this frame, or of the one in which the delay is over.</summary>
    public void Later(SceneItem item, float delay = 0)
    {
        RefuseTransform(item);
        _waiting.Add((item, delay <= 0 ? double.NegativeInfinity : host.Clock.GameTime + delay));
    }

    /// <summary>As <see cref="Later"/>, but before a new object is delivered, which takes over what this one has published.</summary>
    public void Release(SceneObject item) => _released.Add(item);

    public void RunReleased()
    {
        for (var i = 0; i < _released.Count; i++)
            Now(_released[i]);
        _released.Clear();
    }

    public void Run()
    {
        RunReleased();
        // What is asked for by an OnDestroy still goes in this pass.
        var kept = 0;
        for (var i = 0; i < _waiting.Count; i++)
        {
            var waiting = _waiting[i];
            if (host.Clock.HasReached(waiting.Due))
                Now(waiting.Item);
            else if (!waiting.Item.IsGone)
                _waiting[kept++] = waiting;
        }
        _waiting.RemoveRange(kept, _waiting.Count - kept);
    }

    public void Now(SceneItem item)
    {
        RefuseTransform(item);
        if (item.IsGoing)
            return;
        HasDestroyed = true;
        if (item is SceneObject root)
            DestroyTree(root);
        else
            DestroyComponent((Component)item);
    }

    private static void RefuseTransform(SceneItem item)
    {
        if (item is Transform)
            throw new InvalidOperationException($"{item} can only go with its object");
    }

    private void DestroyTree(SceneObject root)
    {
        root.IsGoing = true;
        host.Lifecycle.Refresh(root);
        var components = host.Lifecycle.TakeList();
        // Once more for what an OnDestroy has put into the tree.
        for (CollectGoing(root, components); components.Count > 0; CollectGoing(root, components))
        {
            Lifecycle.InOrder(components);
            foreach (var component in components)
                host.Lifecycle.Disable(component);
            foreach (var component in components)
                End(component);
            components.Clear();
        }
        host.Lifecycle.GiveBack(components);
        MarkGone(root);
        root.Transform.Link(null);
        host.TreeVersion++;
    }

    private void DestroyComponent(Component component)
    {
        component.IsGoing = true;
        host.Lifecycle.Disable(component);
        End(component);
        component.IsGone = true;
        component.SceneObject.ComponentList.Remove(component);
        host.TreeVersion++;
    }

    private void End(Component component)
    {
        Coroutines.Stop(component);
        if (component.IsAwake)
            host.Lifecycle.Call(component, static c => c.CallOnDestroy(), nameof(Component.OnDestroy));
    }

    private static void CollectGoing(SceneObject at, List<Component> components)
    {
        at.IsGoing = true;
        foreach (var component in at.ComponentList)
        {
            if (component.IsGoing)
                continue;
            component.IsGoing = true;
            components.Add(component);
        }
        foreach (var child in at.Transform.ChildList)
            CollectGoing(child.SceneObject, components);
    }

    private static void MarkGone(SceneObject at)
    {
        at.IsGone = true;
        at.ActiveInTree = false;
        foreach (var component in at.ComponentList)
            component.IsGone = true;
        foreach (var child in at.Transform.ChildList)
            MarkGone(child.SceneObject);
    }
}
