namespace Stage;

/// <summary>Wakes, enables, starts, disables and destroys, each in its order.</summary>
internal sealed class Lifecycle(Host host)
{
    private readonly Dictionary<Type, ComponentFacts> _facts = [];
    private readonly HookList[] _hooks = [new(FrameHook.Frame), new(FrameHook.LateFrame), new(FrameHook.Step)];
    private readonly List<Component> _toStart = [];
    private readonly List<Component> _starting = [];
    private readonly List<(SceneItem Item, double Due)> _toDestroy = [];
    private readonly Stack<List<Component>> _spareLists = new();

    public ComponentFacts FactsOf(Type type) =>
        _facts.TryGetValue(type, out var facts) ? facts : _facts[type] = new ComponentFacts(type);

    public void Run(FrameHook hook) => _hooks[(int)hook].Run(host.Log);

    /// <summary>Brings a subtree in line with its switches and its place: in a live scene or not.</summary>
    public void Refresh(SceneObject root)
    {
        var active = root.Active && (root.Parent?.ActiveInTree ?? root.OwnScene is { IsAwake: true });
        if (active == root.ActiveInTree)
            return;
        var components = TakeList();
        if (active)
        {
            Activate(root, components);
            WakeAndEnable(components);
        }
        else
        {
            Deactivate(root, components);
            InOrder(components);
            foreach (var component in components)
                Disable(component);
            foreach (var component in components)
                host.Routines.Stop(component);
        }
        GiveBack(components);
    }

    /// <summary>A component that came to an object already awake.</summary>
    public void Wake(Component component)
    {
        WakeOnly(component);
        Refresh(component);
    }

    /// <summary>Brings one component in line with its own switch.</summary>
    public void Refresh(Component component)
    {
        if (component is { Enabled: true, IsAwake: true, IsGone: false } && component.SceneObject.ActiveInTree)
            Enable(component);
        else
            Disable(component);
    }

    /// <summary>Until nothing waits: what one start shows, starts in the same pass.</summary>
    public void StartWaiting()
    {
        while (_toStart.Count > 0)
        {
            _starting.AddRange(_toStart);
            _toStart.Clear();
            InOrder(_starting);
            for (var i = 0; i < _starting.Count; i++)
                Start(_starting[i]);
            _starting.Clear();
        }
    }

    public void Destroy(SceneItem item, float delay) =>
        _toDestroy.Add((item, delay <= 0 ? double.NegativeInfinity : host.Clock.GameTime + delay));

    public void DestroyDue()
    {
        // What is asked for by an OnDestroy still goes in this pass.
        for (var i = 0; i < _toDestroy.Count; i++)
        {
            var (item, due) = _toDestroy[i];
            if (due > host.Clock.GameTime)
                continue;
            _toDestroy.RemoveAt(i--);
            DestroyNow(item);
        }
    }

    public void DestroyNow(SceneItem item)
    {
        if (item.IsGone)
            return;
        if (item is SceneObject root)
            DestroyTree(root);
        else
            DestroyComponent((Component)item);
    }

    public void Tell(Action<Component> hook, string name)
    {
        var components = TakeList();
        foreach (var scene in host.Scenes.All)
            scene.Root.CollectBelow(components, Search.Active);
        InOrder(components);
        foreach (var component in components)
            if (component.IsAwake && !component.IsGone)
                Call(component, hook, name);
        GiveBack(components);
    }

    private void Start(Component component)
    {
        if (!component.IsRunning || component.IsStarted)
            return;
        component.IsStarted = true;
        if (component.Facts.Starts)
            Call(component, static c => c.OnStart(), nameof(Component.OnStart));
        if (component.IsRunning)
            Join(component);
    }

    private void WakeAndEnable(List<Component> components)
    {
        InOrder(components);
        foreach (var component in components)
            WakeOnly(component);
        foreach (var component in components)
            if (component is { Enabled: true, IsAwake: true } && component.SceneObject.ActiveInTree)
                Enable(component);
    }

    private void WakeOnly(Component component)
    {
        if (component.IsAwake || component.IsGone || !component.SceneObject.ActiveInTree)
            return;
        component.IsAwake = true;
        Call(component, static c => c.OnWake(), nameof(Component.OnWake));
    }

    private void Enable(Component component)
    {
        if (component.IsRunning || component.IsGone)
            return;
        component.IsRunning = true;
        component.Enter();
        Call(component, static c => c.OnEnable(), nameof(Component.OnEnable));
        if (!component.IsRunning)
            return;
        if (component.IsStarted)
            Join(component);
        else
            _toStart.Add(component);
    }

    private void Disable(Component component)
    {
        if (!component.IsRunning)
            return;
        component.IsRunning = false;
        foreach (var hooks in _hooks)
            hooks.Remove(component);
        Call(component, static c => c.OnDisable(), nameof(Component.OnDisable));
        component.Leave();
    }

    private void Join(Component component)
    {
        for (var hook = FrameHook.Frame; hook <= FrameHook.Step; hook++)
            if (component.Facts.Has(hook))
                _hooks[(int)hook].Add(component);
    }

    private void DestroyTree(SceneObject root)
    {
        var components = TakeList();
        root.CollectBelow(components, Search.All);
        InOrder(components);
        foreach (var component in components)
            Disable(component);
        foreach (var component in components)
            End(component);
        GiveBack(components);
        MarkGone(root);
        root.Transform.Link(null);
        host.TreeVersion++;
    }

    private void DestroyComponent(Component component)
    {
        if (component is Transform)
            throw new InvalidOperationException($"{component} can only go with its object");
        Disable(component);
        End(component);
        component.IsGone = true;
        component.SceneObject.ComponentList.Remove(component);
    }

    private void End(Component component)
    {
        host.Routines.Stop(component);
        host.Delays.Cancel(component);
        if (component.IsAwake && !component.IsGone)
            Call(component, static c => c.OnDestroy(), nameof(Component.OnDestroy));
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

    private static void Activate(SceneObject at, List<Component> components)
    {
        at.ActiveInTree = true;
        components.AddRange(at.ComponentList);
        foreach (var child in at.Transform.ChildList)
            if (child.SceneObject.Active)
                Activate(child.SceneObject, components);
    }

    private static void Deactivate(SceneObject at, List<Component> components)
    {
        at.ActiveInTree = false;
        components.AddRange(at.ComponentList);
        foreach (var child in at.Transform.ChildList)
            if (child.SceneObject.ActiveInTree)
                Deactivate(child.SceneObject, components);
    }

    private void Call(Component component, Action<Component> hook, string name)
    {
        try
        {
            hook(component);
        }
        catch (Exception error)
        {
            host.Log.Failed(component, name, error);
        }
    }

    /// <summary>By order number; equal ones stay in tree order.</summary>
    private static void InOrder(List<Component> components)
    {
        var sorted = true;
        for (var i = 1; i < components.Count && sorted; i++)
            sorted = components[i - 1].HookOrder <= components[i].HookOrder;
        if (sorted)
            return;
        var inOrder = components.OrderBy(c => c.HookOrder).ToArray();
        components.Clear();
        components.AddRange(inOrder);
    }

    private List<Component> TakeList() => _spareLists.TryPop(out var list) ? list : [];

    private void GiveBack(List<Component> list)
    {
        list.Clear();
        _spareLists.Push(list);
    }
}
