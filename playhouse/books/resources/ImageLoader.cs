namespace Playhouse.Books;

/// <summary>Loads the WebP pictures of a book. Those from the web are fetched once, into a folder of the cache.</summary>
public sealed partial class ImageLoader : Component
{
    internal readonly Dictionary<string, Texture> textures = [];

    /// <param name="path">Of its file, or its web address. A picture that is known already keeps its own.</param>
    public Texture Get(string key, string path)
    {
        if (!textures.TryGetValue(key, out var texture))
            textures.Add(key, texture = new Texture(key, path));
        return texture;
    }

    /// <summary>Forgets all pictures. Their files stay in the cache.</summary>
    public void ClearCache()
    {
        foreach (var texture in textures.Values)
            texture.Unload();
        textures.Clear();
    }

    protected override void OnDestroy() => ClearCache();
}
