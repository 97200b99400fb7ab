using System.Reflection;

namespace Stage;

/// <summary>What the host must know of a component class: its order number, which hooks it overrides and what copies take over.</summary>
internal sealed class ComponentFacts
{
    public ComponentFacts(Type type)
    {
        HookOrder = type.GetCustomAttribute<HookOrderAttribute>()?.Order ?? 0;
        for (var hook = FrameHook.Frame; hook <= FrameHook.Step; hook++)
            _overrides[(int)hook] = Overrides(type, "On" + hook);
        Starts = Overrides(type, nameof(Component.OnStart));
        _copied = new Lazy<CopiedMembers>(() => new CopiedMembers(type), isThreadSafe: false);
    }

    private readonly bool[] _overrides = new bool[3];
    private readonly Lazy<CopiedMembers> _copied;

    public int HookOrder { get; }
    public bool Starts { get; }
    public CopiedMembers Copied => _copied.Value;

    public bool Has(FrameHook hook) => _overrides[(int)hook];

    private static bool Overrides(Type type, string hook) =>
        type.GetMethod(hook, BindingFlags.Instance | BindingFlags.NonPublic, [])!.DeclaringType != typeof(Component);
}
