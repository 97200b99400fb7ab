namespace Playhouse.Core;

/// <summary>One object of each class, made when it is first asked for and never replaced.</summary>
/// <param name="kind">What the log calls them.</param>
internal sealed class SingletonRegistry<TBase>(string kind) where TBase : class
{
    private readonly OrderedDictionary<Type, TBase> _made = [];

    /// <summary>In the order in which they were made.</summary>
    public IReadOnlyList<TBase> All => _made.Values;

    public TBase Get(Type type) => _made.TryGetValue(type, out var found) ? found : Bind(type);

    public TBase Bind(Type type)
    {
        if (_made.TryGetValue(type, out var present))
        {
            Log.Error($"{kind} already registered for type {type.FullName}");
            return present;
        }
        var made = (TBase)Activator.CreateInstance(type)!;
        _made.Add(type, made);
        return made;
    }
}
