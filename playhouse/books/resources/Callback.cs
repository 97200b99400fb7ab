namespace Playhouse.Books;

/// <param name="callback">Gets null for what is of another kind, too.</param>
internal sealed class Callback<T>(int scope, AssetsManager.Resource resource, Action<T?> callback) : BaseCallback(scope, resource)
    where T : class
{
    internal override void Invoke(object? value) => callback(value as T);
}
