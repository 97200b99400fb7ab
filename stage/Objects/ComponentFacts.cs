using System.Reflection;

namespace Stage;

/// <summary>What the host must know of a component class: its order number and which hooks it overrides.</summary>
internal sealed class ComponentFacts
{
    public ComponentFacts(Type type)
    {
        HookOrder = type.GetCustomAttribute<HookOrderAttribute>()?.Order ?? 0;
        for (var hook = FrameHook.Frame; hook <= FrameHook.Step; hook++)
            _overrides[(int)hook] = Overrides(type, "On" + hook);
        Starts = Overrides(type, nameof(Component.OnStart));
    }

    private readonly bool[] _overrides = new bool[3];

    public int HookOrder { get; }
    public bool Starts { get; }

    public bool Has(FrameHook hook) => _overrides[(int)hook];

    private static bool Overrides(Type type, string hook) =>
        type.GetMethod(hook, BindingFlags.Instance | BindingFlags.NonPublic, [])!.DeclaringType != typeof(Component);
}
