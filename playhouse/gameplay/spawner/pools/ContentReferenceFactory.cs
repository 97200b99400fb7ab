namespace Playhouse.Gameplay;

/// <summary>
/// Makes copies at the top of its owner's scene once their drawings are there, and none when the owner is gone or off by then.
/// </summary>
public class ContentReferenceFactory(Component owner) : IFactoryContentReferences<Task<SceneObject?>>
{
    private readonly List<TemplateInstance> _loadedAssets = new(10);

    public async Task<SceneObject?> Create(string template)
    {
        var request = Templates.Request(template, owner.SceneObject.Scene?.Root, owner);
        await request;
        if (!request.Valid)
            return null;
        if (!request.Succeeded)
            throw new InvalidOperationException($"{owner} gets no \"{template}\"");
        _loadedAssets.RemoveAll(static loaded => loaded.Result.Alive() == null);
        _loadedAssets.Add(request);
        return request.Result;
    }

    /// <summary>Gives back the drawings of all that it made, and with them the objects.</summary>
    public void Dispose()
    {
        foreach (var loaded in _loadedAssets)
            loaded.Release();
        _loadedAssets.Clear();
    }
}
