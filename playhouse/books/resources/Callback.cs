namespace Playhouse.Books;

/// <param name="callback">Doesn't hear of what is of another kind.</param>
internal sealed class Callback<T>(int scope, AssetsManager.Resource resource, Action<T?> callback) : BaseCallback(scope, resource)
    where T : class
{
    internal override void Invoke(object? value)
    {
        if (value is null or T)
            callback(value as T);
    }
}
