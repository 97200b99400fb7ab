using System.Diagnostics.CodeAnalysis;

namespace Stage;

/// <summary>
/// A named thing of a scene: a transform, components, and further objects below it.
/// One made with <c>new</c> sleeps until it is added to a scene; then its whole tree wakes together.
/// </summary>
public sealed partial class SceneObject : SceneItem
{
    private bool _active = true;

    public SceneObject(string name, params ReadOnlySpan<SceneItem> parts)
    {
        Host = Host.Current;
        Name = name;
        Transform = new Transform();
        Transform.AttachTo(this);
        ComponentList.Add(Transform);
        foreach (var part in parts)
            Add(part);
    }

    public string Name { get; set; }

    public string Tag { get; set; } = "";

    /// <summary>0 to 31; cameras, pointers and queries choose by it. <see cref="ObjectLayers"/> knows the names.</summary>
    public int Layer { get; set; }

    public Transform Transform { get; private set; }

    /// <summary>Its transform as an interface rectangle, which replaces a plain transform when this is first asked for.</summary>
    public LayoutRect Rect
    {
        get
        {
            if (Transform is not LayoutRect)
                Add(new LayoutRect
                {
                    LocalPosition = Transform.LocalPosition,
                    LocalRotation = Transform.LocalRotation,
                    Scale = Transform.Scale,
                });
            return (LayoutRect)Transform;
        }
    }

    public SceneObject? Parent => Transform.Parent?.SceneObject;

    /// <summary>All components in the order in which they were added, the transform first.</summary>
    public IReadOnlyList<Component> Components => ComponentList;

    internal List<Component> ComponentList { get; } = [];

    internal Host Host { get; }

    /// <summary>The scene that it belongs to, or null while it sleeps outside of any.</summary>
    public Scene? Scene => Transform.Parent == null ? OwnScene : Parent!.Scene;

    /// <summary>Set on the root of a scene.</summary>
    internal Scene? OwnScene { get; set; }

    /// <summary>Its own switch; it counts only while those of all ancestors are on, see <see cref="ActiveInTree"/>.</summary>
    public bool Active
    {
        get => _active;
        set
        {
            if (_active == value || IsGone)
                return;
            _active = value;
            Host.Lifecycle.Refresh(this);
        }
    }

    /// <summary>Active, like all of its ancestors, in a scene that has woken.</summary>
    public bool ActiveInTree { get; internal set; }

    /// <summary>Its name behind those of its ancestors, for messages: "Shelf/Bear/head".</summary>
    public string Path => Parent is { OwnScene: null } parent ? $"{parent.Path}/{Name}" : Name;

    /// <summary>Adds an object below this one, made of these components and objects.</summary>
    public SceneObject Add(string name, Vector3 at, params ReadOnlySpan<SceneItem> parts)
    {
        var child = new SceneObject(name, parts);
        child.Transform.Place(at);
        return Add(child);
    }

    public SceneObject Add(string name, params ReadOnlySpan<SceneItem> parts) => Add(new SceneObject(name, parts));

    /// <summary>Adds an object below this one, at a place of its own.</summary>
    public SceneObject Add(SceneObject child, Vector3 at)
    {
        child.Transform.Place(at);
        return Add(child);
    }

    /// <summary>Adds a component to this object, or an object below it. What is active wakes inside this call.</summary>
    public T Add<T>(T item) where T : SceneItem
    {
        switch (item)
        {
            case SceneObject child:
                child.SetParent(this, Keep.Local);
                break;
            case Transform transform:
                transform.AttachTo(this);
                var old = Transform;
                ComponentList[0] = Transform = transform;
                transform.Replace(old);
                old.IsGone = true;
                Host.TreeVersion++;
                if (ActiveInTree)
                    Host.Lifecycle.Wake(transform);
                break;
            case Component component:
                component.AttachTo(this);
                ComponentList.Add(component);
                component.OnAdded();
                if (ActiveInTree)
                    Host.Lifecycle.Wake(component);
                break;
        }
        return item;
    }

    public T Add<T>() where T : Component, new() => Add(new T());

    /// <summary>Puts a whole tree, such as a figure with its parts, on a layer.</summary>
    public void SetLayerBelow(int layer)
    {
        Layer = layer;
        foreach (var child in Transform.ChildList)
            child.SceneObject.SetLayerBelow(layer);
    }

    /// <summary>Whether this mask of layers holds its own.</summary>
    internal bool IsOnAny(int layers) => (layers >> Layer & 1) != 0;

    /// <summary>Null puts it at the top of its scene.</summary>
    public void SetParent(SceneObject? parent, Keep keep = Keep.World)
    {
        parent = parent.Alive() ?? Scene?.Root;
        if (parent == Parent || parent == this || IsGoing)
            return;
        if (Transform.IsSelfOrAncestorOf(parent?.Transform))
            throw new InvalidOperationException($"\"{Path}\" can't move below itself, into \"{parent!.Path}\"");

        if (keep == Keep.Local)
            Transform.Link(parent?.Transform);
        else
            Transform.LinkInPlace(parent?.Transform);
        Host.TreeVersion++;
        Host.Lifecycle.Refresh(this);
    }

    /// <summary>The first component of this class or interface.</summary>
    public T? Get<T>() where T : class
    {
        foreach (var component in ComponentList)
            if (component is T found)
                return found;
        return null;
    }

    public bool TryGet<T>([NotNullWhen(true)] out T? component) where T : class => (component = Get<T>()) != null;

    /// <summary>Destroys it at the end of the frame; until then it stays whole, active and alive.</summary>
    public void Destroy() => Host.Destruction.Later(this);

    /// <summary>Destroys it after this many seconds of game time.</summary>
    public void Destroy(float delay) => Host.Destruction.Later(this, delay);

    /// <summary>Destroys it inside this call, with everything below it.</summary>
    public void DestroyNow() => Host.Destruction.Now(this);

    /// <summary>Moves it, with all below it, to the permanent scene, where scene changes don't reach it.</summary>
    public void MakePermanent() => SetParent(Host.Scenes.Permanent.Root);

    /// <summary>Makes a copy beside it, awake when this one is. See <see cref="Copier"/> for what a copy takes along.</summary>
    public SceneObject Copy() => Copy(Parent);

    public SceneObject Copy(SceneObject? parent)
    {
        var copy = new Copier().Copy(this);
        copy.SetParent(parent.Alive() ?? Host.Scenes.Active.Root, Keep.Local);
        return copy;
    }

    public override string ToString() => Path;
}
