namespace Playhouse.Gameplay;

/// <summary>Makes copies at the top of its owner's scene once their drawings are there, unless the owner is gone by then.</summary>
public class ContentReferenceFactory(Component owner) : IFactoryContentReferences<Task<SceneObject?>>
{
    private readonly List<TemplateInstance> _loadedAssets = new(10);

    public async Task<SceneObject?> Create(string template)
    {
        if (owner.IsGone)
            return null;
        var request = Templates.Request(template, owner.SceneObject.Scene?.Root);
        await request;
        if (owner.IsGone || !request.Valid)
        {
            request.Result.Alive()?.DestroyNow();
            return null;
        }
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
