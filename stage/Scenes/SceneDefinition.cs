using System.Text;

namespace Stage;

/// <summary>Builds a scene: a tree of named things, from back to front.</summary>
public abstract class SceneDefinition
{
    /// <summary>The pack with its own pictures and sounds. In the room "BackGarden" that is "back_garden", if there is one.</summary>
    protected internal virtual string Pack => PackOf(GetType());

    /// <summary>All packs that must be there before the scene is built.</summary>
    protected internal virtual IReadOnlyList<string> Packs => [.. new[] { Pack, ContentLookup.Shared }.Distinct().Where(Content.Has)];

    /// <summary>
    /// The folders whose drawings are on the graphics card before it is built and as long as it lives, named as for
    /// <see cref="Content.Load"/>; by default all of its own pack. Those that it takes drawings from as it opens need no naming.
    /// </summary>
    protected internal virtual IReadOnlyList<string> ArtFolders => Pack != ContentLookup.Shared && Content.Has(Pack) ? [Pack] : [];

    /// <summary>All objects are made and filled here; none of them wakes before the whole scene stands.</summary>
    protected internal abstract void Build(SceneObject root);

    /// <inheritdoc cref="Content.Art"/>
    protected static Sprite Art(string name) => Content.Art(name);

    /// <inheritdoc cref="Content.Sound"/>
    protected static SoundClip Sound(string name) => Content.Sound(name);

    /// <inheritdoc cref="Content.Figure"/>
    protected static SceneObject Figure(string name, float scale = 1) => Content.Figure(name, scale);

    private static string PackOf(Type scene)
    {
        var room = scene.Namespace?.Split('.')[^1] ?? "";
        var name = new StringBuilder();
        foreach (var letter in room)
            name.Append(char.IsUpper(letter) && name.Length > 0 ? "_" : "").Append(char.ToLowerInvariant(letter));
        return name.ToString();
    }
}
