namespace Playhouse.Books;

/// <summary>
/// A piece of a scene's behaviour, such as a tap, a movement or a counter. Each reaches named exits, and the relations from there call
/// the entries of others.
/// </summary>
public abstract class BaseAction
{
    internal int id;
    internal Player player = null!;
    internal Project project = null!;
    internal Scene scene = null!;
    internal BaseAction? parent;
    internal BaseAction[]? actions;
    internal Relation[]? relations;

    /// <summary>Seconds; each kind of action says of what.</summary>
    internal float time;

    internal Node? targetNode;
    internal Node[] targetNodes = [];
    internal bool autoStart;
    internal int targetObjectId = -1;
    internal int[]? targetObjectIds;

    /// <summary>Whose exit led here, while it is being answered.</summary>
    internal BaseAction? callingAction;

    public virtual void Initialize(Table data) => throw new NotImplementedException();

    /// <summary>Takes over what another one was told.</summary>
    public virtual void Initialize(BaseAction source) => throw new NotImplementedException();

    public virtual void Prepare() => throw new NotImplementedException();
    public virtual void Awake() => throw new NotImplementedException();
    public virtual void AutoStart() => throw new NotImplementedException();
    public virtual void InvokeMethod(string? name) => throw new NotImplementedException();
    public virtual void StopPlaying() { }
    public virtual void In() { }
    public virtual void Start() => throw new NotImplementedException();
    public virtual void Stop() => throw new NotImplementedException();
    public virtual void Complete() => throw new NotImplementedException();
    public virtual void ResetAction() => throw new NotImplementedException();
    public virtual void Pause() => throw new NotImplementedException();
    public virtual void Unpause() => throw new NotImplementedException();
    public virtual void Update() { }
    public void InvokeRelations(string exit) => throw new NotImplementedException();
    public bool HasRelation(string exit) => throw new NotImplementedException();
}
