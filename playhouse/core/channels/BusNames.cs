using System.Reflection;

namespace Playhouse.Core;

/// <summary>
/// The channels and signals of the bus that scenes may name, each by the full name of its class. No name reaches anything else.
/// </summary>
public static class BusNames
{
    private static readonly PerRun<Dictionary<string, Type>> _all = new(() => []);

    /// <summary>A channel with the signals nested in it.</summary>
    public static void Register<C>() where C : BaseChannel, new()
    {
        Add(typeof(C));
        foreach (var type in typeof(C).GetNestedTypes(BindingFlags.Public | BindingFlags.NonPublic))
            if (type.IsAssignableTo(typeof(BaseChannel.ISignal)))
                Add(type);
    }

    internal static Type Find(string name) =>
        _all.Value.GetValueOrDefault(name)
            ?? throw new InvalidOperationException($"No channel or signal \"{name}\" was registered at the app's start");

    private static void Add(Type type) => _all.Value[type.FullName!] = type;
}
