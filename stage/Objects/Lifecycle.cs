namespace Stage;

/// <summary>Wakes, enables, starts and disables components, and calls their hooks, each in its order.</summary>
internal sealed class Lifecycle(Host host)
{
    private readonly Dictionary<Type, ComponentMetadata> _metadata = [];
    private readonly HookList[] _hooks = [new(FrameHook.Frame), new(FrameHook.LateFrame), new(FrameHook.Step)];
    private readonly List<Component> _toStart = [];
    private readonly List<Component> _starting = [];
    private readonly Stack<List<Component>> _spareLists = new();

    /// <summary>A component wakes, starts or the like, and what it binds now, its copy will bind by itself.</summary>
    public bool IsInHook { get; private set; }

    /// <summary>Runs a template's code, which makes settings, also when a hook asks for it.</summary>
    public SceneObject Build(Func<SceneObject> build)
    {
        var outer = IsInHook;
        IsInHook = false;
        try
        {
            return build();
        }
        finally
        {
            IsInHook = outer;
        }
    }

    public ComponentMetadata MetadataOf(Type type) =>
        _metadata.TryGetValue(type, out var metadata) ? metadata : _metadata[type] = new ComponentMetadata(type);

    public void Run(FrameHook hook) => _hooks[(int)hook].Run(host.Log);

    /// <summary>Brings a subtree in line with its switches and its place: in a live scene or not.</summary>
    public void Refresh(SceneObject root)
    {
        var active = root is { Active: true, IsGoing: false } && (root.Parent?.ActiveInTree ?? root.OwnScene is { IsAwake: true });
        if (active == root.ActiveInTree)
            return;
        var components = TakeList();
        Mark(root, active, components);
        InOrder(components);
        if (active)
        {
            WakeAndEnable(components);
        }
        else
        {
            // An earlier one may have switched the rest on again, or moved it to where it is active.
            foreach (var component in components)
                if (!component.SceneObject.ActiveInTree)
                    Disable(component);
            foreach (var component in components)
                if (!component.SceneObject.ActiveInTree)
                    Coroutines.Stop(component);
        }
        GiveBack(components);
    }

    /// <summary>A component that came to an object already awake.</summary>
    public void Wake(Component component)
    {
        WakeOnly(component);
        component.IsWaking = false;
        Refresh(component);
    }

    /// <summary>Brings one component in line with its own switch.</summary>
    public void Refresh(Component component)
    {
        if (component.IsWaking)
            return;
        if (component is { Enabled: true, IsAwake: true } && component.SceneObject.ActiveInTree)
            Enable(component);
        else
            Disable(component);
    }

    /// <summary>Starts all that wait for it, and in the same pass what their starts bring up.</summary>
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

    public void Tell(Action<Component> hook, string name)
    {
        var components = TakeList();
        foreach (var scene in host.Scenes.All)
            scene.Root.CollectBelow(components, Search.Active);
        InOrder(components);
        foreach (var component in components)
            if (component is { IsAwake: true, IsGone: false } && component.SceneObject.ActiveInTree)
                Call(component, hook, name);
        GiveBack(components);
    }

    public void Disable(Component component)
    {
        if (!component.IsRunning)
            return;
        component.IsRunning = false;
        foreach (var hooks in _hooks)
            hooks.Remove(component);
        Call(component, static c => c.CallOnDisable(), nameof(Component.OnDisable));
        Call(component, static c => c.Leave(), nameof(Component.OnDisable));
    }

    /// <summary>An error ends only this call.</summary>
    public void Call(Component component, Action<Component> hook, string name)
    {
        var outer = IsInHook;
        IsInHook = true;
        try
        {
            hook(component);
        }
        catch (Exception error)
        {
            host.Log.Failed(component, name, error);
        }
        IsInHook = outer;
    }

    /// <summary>Sorts by order number; equal ones stay in tree order.</summary>
    public static void InOrder(List<Component> components)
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

    /// <summary>An empty list to walk over while callbacks change the tree; to be given back.</summary>
    public List<Component> TakeList() => _spareLists.TryPop(out var list) ? list : [];

    public void GiveBack(List<Component> list)
    {
        list.Clear();
        _spareLists.Push(list);
    }

    private void Start(Component component)
    {
        if (!component.IsRunning || component.IsStarted)
            return;
        component.IsStarted = true;
        if (component.Metadata.Starts)
            Call(component, static c => c.OnStart(), nameof(Component.OnStart));
        if (component.IsRunning)
            Join(component);
    }

    /// <summary>Marks all objects that a change reaches, and collects their components.</summary>
    private static void Mark(SceneObject at, bool active, List<Component> components)
    {
        at.ActiveInTree = active;
        components.AddRange(at.ComponentList);
        foreach (var child in at.Transform.ChildList)
            if (child.SceneObject.Active && child.SceneObject.ActiveInTree != active)
                Mark(child.SceneObject, active, components);
    }

    private void WakeAndEnable(List<Component> components)
    {
        // Those that are waking are enabled by the call that woke them.
        components.RemoveAll(static c => c.IsWaking);
        foreach (var component in components)
            WakeOnly(component);
        foreach (var component in components)
        {
            component.IsWaking = false;
            Refresh(component);
        }
    }

    private void WakeOnly(Component component)
    {
        if (component.IsAwake || component.IsGoing || !component.SceneObject.ActiveInTree)
            return;
        component.IsAwake = component.IsWaking = true;
        Call(component, static c => c.OnWake(), nameof(Component.OnWake));
    }

    private void Enable(Component component)
    {
        if (component.IsRunning || component.IsGoing)
            return;
        component.IsRunning = true;
        Call(component, static c => c.Enter(), nameof(Component.OnEnable));
        Call(component, static c => c.OnEnable(), nameof(Component.OnEnable));
        if (!component.IsRunning)
            return;
        if (component.IsStarted)
            Join(component);
        else
            _toStart.Add(component);
    }

    private void Join(Component component)
    {
        for (var hook = FrameHook.Frame; hook <= FrameHook.Step; hook++)
            if (component.Metadata.Has(hook))
                _hooks[(int)hook].Add(component);
    }
}
