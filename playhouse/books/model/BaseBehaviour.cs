namespace Playhouse.Books;

/// <summary>
/// An element of a book: the project, a scene or a node. Its record tells which components and child nodes it has, and how it stands
/// at the start.
/// </summary>
public abstract class BaseBehaviour : Component
{
    internal int id;
    internal Player player = null!;
    internal Project project = null!;

    /// <summary>The scene that it belongs to; a scene's own is itself.</summary>
    internal Scene scene = null!;

    internal BaseBehaviour? parent;

    /// <summary>The elements below this one, in the order of their records.</summary>
    internal BaseBehaviour[] children = [];

    /// <summary>Copies that actions have made below it; they go at the next reset.</summary>
    internal List<BaseBehaviour>? instantiatedChildren;

    internal MeshComponent? meshComponent;
    internal CameraComponent? cameraComponent;
    internal FrameAnimationComponent? frameAnimationComponent;
    internal ParticlesComponent? particlesComponent;
    internal AudioComponent? audioComponent;
    internal KaraokeComponent? karaokeComponent;
    internal TapZoneComponent? tapZoneComponent;
    internal ButtonComponent? buttonComponent;
    internal MaskComponent? maskComponent;
    internal MazeComponent? mazeComponent;
    internal BaseComponent[] components = [];

    internal Table data = [];

    private Vector3 _localRotation;

    /// <summary>In degrees, as the book's editor counts them.</summary>
    internal Vector3 localRotation
    {
        get => _localRotation;
        set
        {
            _localRotation = value;
            Transform.LocalAngles = QuaternionExtensions.EditorToEngineEuler(value);
        }
    }

    /// <summary>All elements below it, parents before their children.</summary>
    internal IEnumerable<BaseBehaviour> ChildrenEnumerator
    {
        get
        {
            foreach (var child in children)
            {
                yield return child;
                foreach (var further in child.ChildrenEnumerator)
                    yield return further;
            }
        }
    }

    /// <summary>Makes an element below this one, with everything that its record holds.</summary>
    public T CreateChild<T>(Table record) where T : BaseBehaviour, new()
    {
        var name = record.Get("name", "");
        var child = new T
        {
            id = record.GetId(),
            parent = this,
            player = player,
            project = project,
            data = record,
        };
        child.scene = child as Scene ?? this as Scene ?? scene;
        // Its components wake once they know their settings.
        var made = new SceneObject(name is "" ? typeof(T).Name : name, child) { Active = child is Project };
        SceneObject.Add(made);
        try
        {
            child.Initialize();
            made.Active |= child is Node;
        }
        catch
        {
            made.DestroyNow();
            throw;
        }
        if (project != null && project.references[child.id] == null)
            project.references[child.id] = child;
        return child;
    }

    /// <summary>Makes its components and child nodes.</summary>
    public virtual void Initialize()
    {
        if (data.Get<Table?>("components", null) is { } records)
        {
            CreateComponents(records);
            records.Remove("mesh");
        }
        if (data["nodes"] is List<object?> nodes)
            children = CreateNodes(nodes);
    }

    /// <summary>Puts it back to its record, with all below it.</summary>
    public virtual void Reset()
    {
        Transform.LocalPosition = data.Get("position", Vector3.Zero);
        Transform.Scale = data.Get("scale", Vector3.One);
        localRotation = data.Get("rotation", Vector3.Zero);
        foreach (var component in components)
            component.Reset();
        foreach (var child in children)
            child.Reset();
        if (meshComponent != null)
            player.renderOrderManager.UpdatePosition(meshComponent);
        foreach (var copy in instantiatedChildren ?? [])
            copy.Alive()?.SceneObject.Destroy();
        instantiatedChildren = null;
    }

    /// <summary>A record that can't be read costs only its own node.</summary>
    internal BaseBehaviour[] CreateNodes(List<object?> records)
    {
        var nodes = new List<BaseBehaviour>(records.Count);
        foreach (var record in records)
            if (record is Table table && Attempt("node", () => CreateChild<Node>(table)) is { } node)
                nodes.Add(node);
        return [.. nodes];
    }

    /// <summary>
    /// Runs a step of the book's building. What a broken record throws is logged, and the book goes on without that piece.
    /// </summary>
    internal T? Attempt<T>(string what, Func<T> make) where T : class
    {
        try
        {
            return make();
        }
        catch (Exception error)
        {
            Log.Error($"A {what} of \"{SceneObject.Path}\" can't be made: {error.Message}", error);
            return null;
        }
    }

    private void CreateComponents(Table records)
    {
        var made = new List<BaseComponent>(records.Count);
        foreach (var (key, record) in records.ToArray())
        {
            if (record == null)
                continue;
            if (ComponentKinds.Make((string)key) is not { } component)
            {
                Log.Error($"Unknown component: {key}");
                continue;
            }
            SceneObject.Add(component);
            component.node = this as Node;
            Remember(component);
            if (Attempt($"\"{key}\"", () => { component.Initialize(record as Table ?? []); return component; }) != null)
                made.Add(component);
        }
        components = [.. made];
    }

    private void Remember(BaseComponent component)
    {
        meshComponent = component as MeshComponent ?? meshComponent;
        cameraComponent = component as CameraComponent ?? cameraComponent;
        frameAnimationComponent = component as FrameAnimationComponent ?? frameAnimationComponent;
        particlesComponent = component as ParticlesComponent ?? particlesComponent;
        audioComponent = component as AudioComponent ?? audioComponent;
        karaokeComponent = component as KaraokeComponent ?? karaokeComponent;
        tapZoneComponent = component as TapZoneComponent ?? tapZoneComponent;
        buttonComponent = component as ButtonComponent ?? buttonComponent;
        maskComponent = component as MaskComponent ?? maskComponent;
        mazeComponent = component as MazeComponent ?? mazeComponent;
    }
}
