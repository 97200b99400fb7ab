namespace Playhouse.Books;

/// <summary>A registration for a resource, with what is called when that comes and goes.</summary>
public abstract class BaseCallback
{
    private protected BaseCallback(int scope, AssetsManager.Resource resource) => (this.scope, this.resource) = (scope, resource);

    /// <summary>The id of the scene, or of the project, with which the resource comes and goes.</summary>
    internal readonly int scope;

    internal readonly AssetsManager.Resource resource;

    internal abstract void Invoke(object? value);
}
