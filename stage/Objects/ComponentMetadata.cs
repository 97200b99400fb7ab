using System.Reflection;

namespace Stage;

/// <summary>What the host must know of a component class: its order number, which hooks it overrides and what copies take over.</summary>
internal sealed class ComponentMetadata(Type type)
{
    private readonly bool[] _has = [.. Enum.GetNames<FrameHook>().Select(hook => Overrides(type, "On" + hook))];

    public int HookOrder { get; } = type.GetCustomAttribute<HookOrderAttribute>()?.Order ?? 0;
    public bool Starts { get; } = Overrides(type, nameof(Component.OnStart));
    public CopiedMembers Copied => field ??= new CopiedMembers(type);

    public bool Has(FrameHook hook) => _has[(int)hook];

    private static bool Overrides(Type type, string hook) =>
        type.GetMethod(hook, BindingFlags.Instance | BindingFlags.NonPublic, [])!.DeclaringType != typeof(Component);
}
