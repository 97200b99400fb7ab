using System.Collections.Concurrent;
using System.Reflection;
using Stage;

namespace Director;

/// <summary>
/// All that a host keeps from the collector, found by following its fields. Since the app's static state belongs to the host, that is
/// all that the app holds.
/// </summary>
internal sealed class HeapWalk
{
    private const BindingFlags OwnFields = BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly;

    private static readonly ConcurrentDictionary<Type, FieldInfo[]> _fields = new();

    private readonly Dictionary<object, (object? Holder, FieldInfo? Field)> _held = new(ReferenceEqualityComparer.Instance);
    private readonly Queue<object> _open = new();

    public HeapWalk(Host host)
    {
        Reach(host, null, null);
        while (_open.TryDequeue(out var thing))
        {
            // What the destroyed holds is the same fault once more, and returned textures go with the next frame.
            if (thing is not (SceneItem { IsGone: true } or TextureReleaseQueue))
                Follow(thing);
        }
    }

    public IEnumerable<object> Found => _held.Keys;

    /// <summary>The shortest way from the host, as in "Host.Waits > Waits._waiters > Waiter.Who".</summary>
    public string WayTo(object thing)
    {
        var steps = new List<string>();
        for (var at = _held[thing]; at.Holder != null; at = _held[at.Holder])
            if (at.Field is { } field && IsOurs(field.DeclaringType!))
                steps.Insert(0, $"{field.DeclaringType!.Name}.{field.Name.Replace("<", "").Replace(">k__BackingField", "")}");
        return string.Join(" > ", steps);
    }

    private void Follow(object thing)
    {
        switch (thing)
        {
            case Array items:
                if (HoldsReferences(items.GetType().GetElementType()!))
                    foreach (var item in items)
                        Reach(item, items, null);
                break;
            case Delegate { HasSingleTarget: true } call:
                Reach(call.Target, call, null);
                break;
            case Delegate calls:
                foreach (var call in calls.GetInvocationList())
                    Reach(call, calls, null);
                break;
            default:
                foreach (var field in FieldsOf(thing.GetType()))
                    Reach(field.GetValue(thing), thing, field);
                break;
        }
    }

    private void Reach(object? thing, object? holder, FieldInfo? field)
    {
        if (thing != null && (thing is Array or Delegate || IsFollowed(thing.GetType())) && _held.TryAdd(thing, (holder, field)))
            _open.Enqueue(thing);
    }

    private static FieldInfo[] FieldsOf(Type type) => _fields.GetOrAdd(type, static type =>
        [.. type.GetFields(OwnFields).Where(field => HoldsReferences(field.FieldType)), .. type.BaseType is { } up ? FieldsOf(up) : []]);

    private static bool HoldsReferences(Type type) =>
        !type.IsPrimitive && !type.IsEnum && !type.IsPointer && type != typeof(string) && (!type.IsValueType || FieldsOf(type).Length > 0);

    /// <summary>The solver too, but of the runtime's types only containers: threads and contexts lead into other tests.</summary>
    private static bool IsFollowed(Type type) =>
        IsOurs(type) || type.IsValueType || type.IsAssignableTo(typeof(Task)) || type.Name == "Lazy`1"
        || type.Namespace?.Split('.') is ["System", "Collections", ..] or [_, "Aether", ..];

    public static bool IsOurs(Type type) => type.Namespace?.Split('.')[0] is null or nameof(Stage) or nameof(Playhouse);
}
