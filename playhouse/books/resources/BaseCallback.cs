namespace Playhouse.Books;

/// <summary>Somebody who waits for a resource.</summary>
public abstract class BaseCallback
{
    private protected BaseCallback(int scope, AssetsManager.Resource resource) => (this.scope, this.resource) = (scope, resource);

    /// <summary>The id of the scene, or of the project, with which the resource comes and goes.</summary>
    internal readonly int scope;

    internal readonly AssetsManager.Resource resource;

    internal abstract void Invoke(object? value);
}
