namespace Playhouse.Core;

/// <summary>
/// A component that any code reaches through <see cref="Instance"/>: one that a scene has, while it has one, else one that
/// is made and outlives all scenes.
/// </summary>
/// <typeparam name="T">The component's own class.</typeparam>
public abstract class Singleton<T> : Component where T : Singleton<T>, new()
{
    private static readonly PerRun<T?> _instance = new();

    public static T Instance => _instance.Value.Alive() ?? (_instance.Value = Scenes.Find<T>() ?? Create());

    private static T Create() => Scenes.Permanent.Root.Add($"{typeof(T).FullName} (Singleton)").Add(new T());
}
