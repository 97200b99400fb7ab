namespace Playhouse.Books;

/// <param name="callback">Doesn't hear of what is of another kind.</param>
internal sealed class Callback<T>(int scope, AssetsManager.Resource resource, Action<T?> callback) : BaseCallback(scope, resource)
    where T : class
{
    internal override void Invoke(object? value)
    {
        // A plain data file comes as its bytes, as only those who wait for it know what it is.
        if (value is byte[] file && typeof(T) == typeof(Table))
            value = BOR.Decode(file);
        if (value is null or T)
            callback(value as T);
    }
}
