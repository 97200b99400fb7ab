namespace Stage;

/// <summary>The configurations of the app by their resource names.</summary>
public static class Configurations
{
    private static readonly PerRun<Dictionary<string, Lazy<Configuration>>> _all = new(() => []);

    public static void Register<T>(string name, Func<T> make) where T : Configuration =>
        _all.Value[name] = new Lazy<Configuration>(() =>
        {
            var made = make();
            made.Load(name);
            return made;
        }, isThreadSafe: false);

    /// <summary>Null, and a line in the log, when nothing of this kind has the name.</summary>
    public static T? Get<T>(string name) where T : Configuration
    {
        if (_all.Value.TryGetValue(name, out var found) && found.Value is T configuration)
            return configuration;
        Log.Error($"No {typeof(T).Name} is registered as \"{name}\"");
        return null;
    }
}
