namespace Stage;

/// <summary>A loaded scene.</summary>
public sealed class Scene
{
    internal Scene(SceneEntry entry)
    {
        Entry = entry;
        Root = new SceneObject(entry.Name) { OwnScene = this };
        Folders = new FolderReferences(Host.Current.Content.Pages);
    }

    public SceneEntry Entry { get; }
    public string Name => Entry.Name;

    /// <summary>The top of the scene's tree. An object that is made "without parent" lies directly below it.</summary>
    public SceneObject Root { get; }

    /// <summary>Its packs and the folders that it names, held as long as it lives.</summary>
    internal ContentLoad? Content { get; init; }

    /// <summary>The folders that it has taken drawings from as it opened, named or not.</summary>
    internal FolderReferences Folders { get; }

    /// <summary>Where its own pictures and sounds are.</summary>
    internal string Pack { get; init; } = ContentLookup.Shared;

    internal bool IsAwake { get; private set; }

    internal void Wake()
    {
        IsAwake = true;
        Root.Host.Lifecycle.Refresh(Root);
    }

    public override string ToString() => Name;
}
