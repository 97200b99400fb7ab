namespace Playhouse.Gameplay;

/// <summary>A pool of templates whose keys a provider names.</summary>
public sealed class ContentReferencePool : PoolBehaviour
{
    internal IProvider<IReadOnlyList<string>> _provider = null!;

    protected override IPooler<SceneObject> MakePooler() => new ContentPooler(_provider.Get(), this);
}
