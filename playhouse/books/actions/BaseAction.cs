using Playhouse.Gameplay;

namespace Playhouse.Books;

/// <summary>
/// A piece of a scene's behavior, such as a tap, a movement or a counter. Each reaches named exits, and the relations from there call
/// the entries of others.
/// </summary>
public abstract class BaseAction
{
    /// <summary>Deliveries in one frame. Only actions that call each other in a circle come near it.</summary>
    private const int MAX_RECURSION_COUNT = 1000;

    private static readonly PerRun<int> _renderedFrameCount = new();
    private static readonly PerRun<int> _recursionCount = new();

    internal int id;
    internal Player player = null!;
    internal Project project = null!;
    internal Scene scene = null!;
    internal BaseAction? parent;
    internal BaseAction[] actions = [];

    /// <summary>Where its exits lead, in the order in which they are followed.</summary>
    internal Relation[] relations = [];

    /// <summary>Seconds; each kind of action says of what.</summary>
    internal float time;

    internal Node? targetNode;
    internal Node[] targetNodes = [];
    internal bool autoStart;
    internal int targetObjectId = -1;
    internal int[]? targetObjectIds;

    /// <summary>The action whose exit called this one, for as long as that call runs.</summary>
    internal BaseAction? callingAction;

    private Table? _settings;

    /// <summary>The frame in which <see cref="recursionCount"/> counts.</summary>
    private static int renderedFrameCount
    {
        get => _renderedFrameCount.Value;
        set => _renderedFrameCount.Value = value;
    }

    private static int recursionCount
    {
        get => _recursionCount.Value;
        set => _recursionCount.Value = value;
    }

    public virtual void Initialize(Table data)
    {
        relations = [.. data.GetTables("relations").Select(static record => new Relation(record))];
        time = data.GetFloat("time", 0);
        targetObjectId = data.Get("object", -1);
        targetObjectIds = data.GetArray<int>("objects");
        _settings = data;
        ReadSettings(data);
    }

    /// <summary>Copies the settings of another action. From one of another type it takes only those that every action has.</summary>
    public void Initialize(BaseAction source)
    {
        relations = source.relations;
        time = source.time;
        targetObjectId = source.targetObjectId;
        targetObjectIds = source.targetObjectIds;
        if (source.GetType() != GetType() || source._settings is not { } settings)
            return;
        _settings = settings;
        ReadSettings(settings);
    }

    /// <summary>Finds its nodes, once they exist.</summary>
    public virtual void Prepare()
    {
        if (targetObjectId >= 0)
            targetNode = project.Find<Node>(targetObjectId).Alive();
        targetNodes = [.. (targetObjectIds ?? []).Select(id => project.Find<Node>(id).Alive()).OfType<Node>()];
        foreach (var action in actions)
            action.Prepare();
    }

    /// <summary>Its scene is about to be seen.</summary>
    public virtual void Awake()
    {
        foreach (var action in actions)
            action.Awake();
    }

    /// <summary>Its scene begins to play.</summary>
    public virtual void AutoStart()
    {
        if (autoStart)
            Call("Start");
    }

    /// <summary>An entry is called.</summary>
    public virtual void InvokeMethod(string? name)
    {
        switch (name)
        {
            case "Start" or "On": Start(); break;
            case "Stop" or "Off": Stop(); break;
            case "In": In(); break;
        }
    }

    /// <summary>Ends what it does, and tells nobody.</summary>
    public virtual void StopPlaying() { }

    public virtual void In() { }

    public virtual void Start() => InvokeRelations("Start");

    public virtual void Stop()
    {
        StopPlaying();
        InvokeRelations("Stop");
    }

    /// <summary>Ends the action because its work is done, and follows the exit "Complete".</summary>
    public virtual void Complete()
    {
        StopPlaying();
        InvokeRelations("Complete");
    }

    /// <summary>Back to how it is before its scene plays.</summary>
    public virtual void ResetAction()
    {
        StopPlaying();
        foreach (var action in actions)
            action.ResetAction();
    }

    /// <summary>Something lies over its scene.</summary>
    public virtual void Pause() => TweenUI.Pause([scene.tweenSceneTag]);

    public virtual void Unpause() => TweenUI.Unpause([scene.tweenSceneTag]);

    /// <summary>Comes in every frame of its scene.</summary>
    public virtual void Update() { }

    /// <summary>An exit is reached: each relation from there is followed to its end before the next.</summary>
    public void InvokeRelations(string exit)
    {
        foreach (var relation in relations)
            if (relation.exitPoint == exit && relation.TargetIn(project) is { } target && !Deliver(relation.inPoint, target, caller: this))
                return;
    }

    public bool HasRelation(string exit) => Array.Exists(relations, relation => relation.exitPoint == exit);

    /// <summary>Calls an entry of another action. False when this frame has had too many calls.</summary>
    /// <param name="caller">What the other one is told as its <see cref="callingAction"/>.</param>
    private protected static bool Deliver(string? entry, BaseAction target, BaseAction? caller = null)
    {
        if (renderedFrameCount != Clock.FrameCount)
            (renderedFrameCount, recursionCount) = (Clock.FrameCount, 0);
        if (++recursionCount > MAX_RECURSION_COUNT)
        {
            Log.Error("Actions cycling detected");
            return false;
        }
        target.callingAction = caller;
        target.Call(entry);
        target.callingAction = null;
        return true;
    }

    /// <summary>Starts a tween that pauses and ends with the scene.</summary>
    /// <param name="target">What it belongs to; null for this action.</param>
    /// <param name="tags">Further names by which it can be found.</param>
    internal void Run(TweenUI.Base tween, object? target = null, params ReadOnlySpan<string> tags)
    {
        tween.Tags([.. tags, scene.tweenSceneTag]);
        if (scene.IsPaused)
            tween.Pause();
        tween.Start(target ?? this);
    }

    /// <summary>Reads the settings that only this type of action has. Copies read them again from the same record.</summary>
    protected virtual void ReadSettings(Table data) { }

    /// <summary>An error ends only what this action does: the scene goes on.</summary>
    private void Call(string? entry)
    {
        try
        {
            InvokeMethod(entry);
        }
        catch (Exception error)
        {
            Log.Error($"{GetType().Name} {id} of \"{scene.SceneObject.Name}\" failed: {error.Message}", error);
        }
    }
}
