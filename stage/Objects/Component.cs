namespace Stage;

/// <summary>
/// A piece of behavior on a scene object. Its hooks run on the game's own thread; it pays only for those that it overrides.
/// </summary>
public abstract class Component : SceneItem
{
    private SceneObject? _sceneObject;
    private bool _enabled = true;
    private int? _hookOrder;
    private ComponentMetadata? _metadata;
    private List<Action>? _endsWhenDisabled;
    private List<Action>? _endsWhenDestroyed;

    /// <summary>The object that it sits on.</summary>
    public SceneObject SceneObject =>
        _sceneObject ?? throw new InvalidOperationException($"{GetType().Name} sits on no object yet");

    public Transform Transform => SceneObject.Transform;

    internal bool IsAttached => _sceneObject != null;

    /// <summary>Switched off, it gets no frame hooks; its coroutines, delays and event handlers go on.</summary>
    public bool Enabled
    {
        get => _enabled;
        set
        {
            if (_enabled == value)
                return;
            _enabled = value;
            if (_sceneObject is { ActiveInTree: true } && IsAwake)
                SceneObject.Host.Lifecycle.Refresh(this);
        }
    }

    /// <summary>Enabled, on an active object, between <see cref="OnEnable"/> and <see cref="OnDisable"/>.</summary>
    public bool IsRunning { get; internal set; }

    /// <summary>Lower ones get each hook first. The class's <see cref="HookOrderAttribute"/> holds unless the scene sets another.</summary>
    public int HookOrder
    {
        get => _hookOrder ?? Metadata.HookOrder;
        init => _hookOrder = value;
    }

    internal ComponentMetadata Metadata => _metadata ??= SceneObject.Host.Lifecycle.MetadataOf(GetType());

    internal bool IsAwake { get; set; }

    /// <summary>It woke, but others that wake together with it are not all awake yet; then it is enabled.</summary>
    internal bool IsWaking { get; set; }

    internal bool IsStarted { get; set; }
    internal HookSlots Slots = HookSlots.None;
    internal List<Coroutine>? CoroutineList { get; set; }

    /// <summary>The first component of this type on the same object.</summary>
    public T? Get<T>() where T : class => SceneObject.Get<T>();

    /// <summary>Once, when the object is first active.</summary>
    protected internal virtual void OnWake() { }

    protected internal virtual void OnEnable() { }

    /// <summary>Once, before the first frame; never inside the call that made the component.</summary>
    protected internal virtual void OnStart() { }

    protected internal virtual void OnFrame() { }

    /// <summary>After movements by tweens and animators, before drawing.</summary>
    protected internal virtual void OnLateFrame() { }

    /// <summary>Every 0.02 s, before the bodies move.</summary>
    protected internal virtual void OnStep() { }

    protected internal virtual void OnDisable() { }

    /// <summary>Called when it is destroyed, if it ever woke.</summary>
    protected internal virtual void OnDestroy() { }

    /// <summary>The window was minimized (true) or restored; also before the app ends.</summary>
    protected internal virtual void OnPause(bool paused) { }

    protected internal virtual void OnFocus(bool focused) { }

    /// <summary>The app ends; everything still stands.</summary>
    protected internal virtual void OnQuit() { }

    /// <summary>For the stage's own components: it sits on its object now, awake or not.</summary>
    internal virtual void OnAdded() { }

    /// <summary>For the stage's own components: called before <see cref="OnEnable"/>, so that subclasses need not call a base.</summary>
    internal virtual void Enter() { }

    /// <summary>Answers <see cref="Enter"/>, after <see cref="OnDisable"/>.</summary>
    internal virtual void Leave() { }

    /// <summary>Adds a listener, and takes it out again just before <see cref="OnDisable"/>.</summary>
    /// <param name="source">None has nothing to tell.</param>
    protected void ListenUntilDisabled<TCall>(IEventSource<TCall>? source, TCall listener) where TCall : Delegate =>
        Listen(source, listener, _endsWhenDisabled ??= []);

    /// <summary>Adds a listener, and takes it out again just before <see cref="OnDestroy"/>.</summary>
    /// <param name="source">None has nothing to tell.</param>
    protected void ListenUntilDestroyed<TCall>(IEventSource<TCall>? source, TCall listener) where TCall : Delegate =>
        Listen(source, listener, _endsWhenDestroyed ??= []);

    /// <summary>Runs until its first wait inside this call. Ends when the object is deactivated or destroyed.</summary>
    public Coroutine StartCoroutine(IEnumerator<Wait> steps) => Coroutines.Start(this, steps);

    /// <summary>Ends all coroutines that this method started on this component.</summary>
    public void StopCoroutines(Delegate method) => Coroutines.Stop(this, method);

    public void StopCoroutines() => Coroutines.Stop(this);

    /// <summary>Calls the action after this much game time; goes on while the object is inactive, ends with the component.</summary>
    public DelayedCall Delay(Action action, float seconds) => SceneObject.Host.DelayedCalls.Add(this, action, seconds);

    /// <summary>Calls the action after <paramref name="seconds"/>, then again and again.</summary>
    public DelayedCall Delay(Action action, float seconds, float interval) =>
        SceneObject.Host.DelayedCalls.Add(this, action, seconds, interval);

    public void CancelDelays(Action action) => SceneObject.Host.DelayedCalls.Cancel(this, action);

    public void CancelDelays() => SceneObject.Host.DelayedCalls.Cancel(this);

    /// <summary>Takes this component off its object at the end of the frame.</summary>
    public void DestroyComponent() => SceneObject.Host.Destruction.Later(this);

    /// <summary>Takes this component off its object inside this call.</summary>
    public void DestroyComponentNow() => SceneObject.Host.Destruction.Now(this);

    internal void CallOnDisable()
    {
        EndAll(_endsWhenDisabled);
        OnDisable();
    }

    internal void CallOnDestroy()
    {
        EndAll(_endsWhenDestroyed);
        OnDestroy();
    }

    internal virtual void CopyBasics(Component source)
    {
        _enabled = source._enabled;
        _hookOrder = source._hookOrder;
    }

    internal void AttachTo(SceneObject sceneObject)
    {
        if (_sceneObject != null)
            throw new InvalidOperationException($"{GetType().Name} already sits on \"{_sceneObject.Path}\"");
        _sceneObject = sceneObject;
    }

    private static void Listen<TCall>(IEventSource<TCall>? source, TCall listener, List<Action> ends) where TCall : Delegate
    {
        if (source == null)
            return;
        source.Add(listener);
        ends.Add(() => source.Remove(listener));
    }

    private static void EndAll(List<Action>? listening)
    {
        if (listening == null)
            return;
        foreach (var end in listening)
            end();
        listening.Clear();
    }

    public override string ToString() => $"{_sceneObject?.Path ?? "nowhere"}:{GetType().Name}";
}
