namespace Stage;

/// <summary>
/// A recipe for objects: a function that builds a tree, run again for each one, which is named after the recipe. Scenes and
/// settings refer to it.
/// </summary>
public sealed class Template : Asset
{
    private readonly Func<SceneObject> _build;

    public Template(string key, Func<SceneObject> build)
    {
        Key = key;
        NameAfter(key);
        _build = build;
    }

    public string Key { get; }

    /// <summary>
    /// The folders of its drawings, named as for <see cref="Content.Load"/>. A request waits for them, and they go with the object
    /// that it brings; who makes one at once must hold them already.
    /// </summary>
    public IReadOnlyList<string> ArtFolders { get; init; } = [];

    /// <summary>Makes one at once, where the recipe places it. Without a parent it comes to the top of the active scene.</summary>
    public SceneObject Make(SceneObject? parent = null)
    {
        var made = MakeAsleep();
        made.SetParent(parent.Alive() ?? Host.Current.Scenes.Active.Root, Keep.Local);
        return made;
    }

    /// <summary>Makes one at once that loads its drawings itself, and keeps them while it lives, whatever scene is open.</summary>
    public SceneObject MakeWithArt(SceneObject parent)
    {
        var made = Make(parent);
        Content.Load(ArtFolders).BoundTo(made);
        return made;
    }

    /// <summary>Makes one at a place in the world; without a rotation it turns with its parent.</summary>
    public SceneObject Make(Vector3 at, Quaternion? rotation = null, SceneObject? parent = null)
    {
        var made = MakeAsleep();
        // Placed before it wakes: its OnWake sees where it stands.
        var active = made.Active;
        made.Active = false;
        made.SetParent(parent.Alive() ?? Host.Current.Scenes.Active.Root, Keep.Local);
        made.Transform.Position = at;
        if (rotation is { } turn)
            made.Transform.Rotation = turn;
        made.Active = active;
        return made;
    }

    /// <summary>Makes one outside of every scene, to be filled first; it wakes when it gets a parent.</summary>
    public SceneObject MakeAsleep()
    {
        var made = Host.Current.Lifecycle.Build(_build);
        made.Name = Name + "(copy)";
        return made;
    }
}
