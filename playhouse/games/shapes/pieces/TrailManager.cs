namespace Playhouse.Games.Shapes;

/// <summary>Hands out trails, and takes back those that nothing has any more.</summary>
public sealed class TrailManager : Component
{
    internal ObjectPool? mPool;

    private readonly List<Trail> _trails = [];

    /// <summary>Null when there is none of this name. To give it back, stop it and take away its source.</summary>
    public Trail? CreateTrail(string typeName)
    {
        var thing = mPool?.Allocate(typeName);
        if (thing?.Get<Trail>() is not { } trail)
        {
            mPool?.Free(thing);
            return null;
        }
        _trails.Add(trail);
        return trail;
    }

    protected override void OnFrame()
    {
        for (var i = _trails.Count - 1; i >= 0; i--)
        {
            var trail = _trails[i].Alive();
            if (trail is { IsBusy: true })
                continue;
            mPool?.Free(trail?.SceneObject);
            _trails.RemoveAt(i);
        }
    }
}
