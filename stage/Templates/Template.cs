namespace Stage;

/// <summary>A recipe for objects: a function that builds a tree, run again for each one. Scenes and settings refer to it.</summary>
public sealed class Template : Asset
{
    private readonly Func<SceneObject> _build;

    public Template(string key, Func<SceneObject> build)
    {
        Key = key;
        Name = key[(key.LastIndexOf('/') + 1)..];
        _build = build;
    }

    public string Key { get; }

    /// <summary>Makes one at once, where the recipe places it. Without a parent it comes to the top of the active scene.</summary>
    public SceneObject Make(SceneObject? parent = null)
    {
        var made = MakeAsleep();
        made.SetParent(parent ?? Host.Current.Scenes.Active.Root, Keep.Local);
        return made;
    }

    public SceneObject Make(Vector3 at, Quaternion? rotation = null, SceneObject? parent = null)
    {
        var made = MakeAsleep();
        // Placed before it wakes: its OnWake sees where it stands.
        made.Transform.LocalPosition = parent == null ? at : parent.Transform.ToLocal(at);
        made.Transform.LocalRotation = rotation ?? made.Transform.LocalRotation;
        made.SetParent(parent ?? Host.Current.Scenes.Active.Root, Keep.Local);
        return made;
    }

    /// <summary>Makes one outside of every scene, to be filled first; it wakes when it gets a parent.</summary>
    public SceneObject MakeAsleep()
    {
        var made = _build();
        made.Name += "(copy)";
        return made;
    }
}
