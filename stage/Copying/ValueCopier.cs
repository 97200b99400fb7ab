using System.Collections;
using System.Reflection;
using System.Runtime.CompilerServices;

namespace Stage;

/// <summary>Copies the value of a setting, leading it from the old tree into the new one.</summary>
internal sealed class ValueCopier
{
    private static readonly MethodInfo _clone =
        typeof(object).GetMethod("MemberwiseClone", BindingFlags.Instance | BindingFlags.NonPublic)!;

    private const BindingFlags AllFields = BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic;

    private static readonly PerRun<Dictionary<Type, bool>> _plainTypes = new(() => []);

    private readonly Dictionary<object, object> _pairs = new(ReferenceEqualityComparer.Instance);

    public void Pair(object source, object copy) => _pairs[source] = copy;

    /// <summary>Lists, events and plain data are made anew; what stands outside of the tree, and assets, stay the same.</summary>
    public object? Copy(object? value) => Copy(value, isSetting: true);

    private object? Copy(object? value, bool isSetting)
    {
        if (value == null || IsPlain(value.GetType()))
            return value;
        if (_pairs.TryGetValue(value, out var known))
            return known;
        return value switch
        {
            SceneItem or Asset or ICopiedByReference or MemberInfo or Wait => value,
            Delegate call => CopyCall(call),
            Array array => CopyArray(array, isSetting),
            IDictionary map => CopyMap(map, isSetting),
            IList list when value.GetType().Namespace == typeof(List<>).Namespace => CopyList(list, isSetting),
            IEnumerable items when IsBag(value.GetType()) => CopyBag(items, isSetting),
            _ when value.GetType().IsValueType => CopyMembers(_clone.Invoke(value, null)!, isSetting),
            _ when IsClosure(value) => CopyObject(value, isSetting: false),
            _ when isSetting && !IsForeign(value.GetType()) => CopyObject(value, isSetting: true),
            _ => value,
        };
    }

    private Delegate CopyCall(Delegate call)
    {
        var calls = call.GetInvocationList();
        for (var i = 0; i < calls.Length; i++)
        {
            var target = Copy(calls[i].Target, isSetting: false);
            if (target != calls[i].Target)
                calls[i] = Delegate.CreateDelegate(call.GetType(), target, calls[i].Method);
        }
        return Delegate.Combine(calls)!;
    }

    private Array CopyArray(Array array, bool isSetting)
    {
        var copy = (Array)array.Clone();
        Pair(array, copy);
        if (array.Rank == 1 && !IsPlain(array.GetType().GetElementType()!))
            for (var i = 0; i < copy.Length; i++)
                copy.SetValue(Copy(array.GetValue(i), isSetting), i);
        return copy;
    }

    private IList CopyList(IList list, bool isSetting)
    {
        var copy = (IList)Activator.CreateInstance(list.GetType())!;
        Pair(list, copy);
        foreach (var item in list)
            copy.Add(Copy(item, isSetting));
        return copy;
    }

    private object CopyBag(IEnumerable bag, bool isSetting)
    {
        var type = bag.GetType();
        var items = bag.Cast<object?>().Select(item => Copy(item, isSetting)).ToArray();
        // A stack counts from its top, but is filled from below.
        if (type.GetGenericTypeDefinition() == typeof(Stack<>))
            Array.Reverse(items);
        var typed = Array.CreateInstance(type.GenericTypeArguments[0], items.Length);
        items.CopyTo(typed, 0);
        var copy = Activator.CreateInstance(type, (object)typed)!;
        Pair(bag, copy);
        return copy;
    }

    private IDictionary CopyMap(IDictionary map, bool isSetting)
    {
        var copy = (IDictionary)Activator.CreateInstance(map.GetType())!;
        Pair(map, copy);
        foreach (DictionaryEntry entry in map)
            copy.Add(Copy(entry.Key, isSetting)!, Copy(entry.Value, isSetting));
        return copy;
    }

    private object CopyObject(object source, bool isSetting)
    {
        var copy = _clone.Invoke(source, null)!;
        Pair(source, copy);
        (copy as ICopiedInPart)?.KeepSettings();
        return CopyMembers(copy, isSetting);
    }

    private object CopyMembers(object copy, bool isSetting)
    {
        for (var type = copy.GetType(); type != null && type != typeof(object); type = type.BaseType)
            foreach (var field in type.GetFields(AllFields | BindingFlags.DeclaredOnly))
                if (!IsPlain(field.FieldType))
                    field.SetValue(copy, Copy(field.GetValue(copy), isSetting));
        return copy;
    }

    /// <summary>Numbers, texts and what is made of them alone: it refers to nothing.</summary>
    public static bool IsPlain(Type type)
    {
        if (type.IsPrimitive || type.IsEnum || type == typeof(string))
            return true;
        if (!type.IsValueType)
            return false;
        if (!_plainTypes.Value.TryGetValue(type, out var isPlain))
            _plainTypes.Value[type] = isPlain = type.GetFields(AllFields).All(f => IsPlain(f.FieldType));
        return isPlain;
    }

    private static bool IsBag(Type type) =>
        type.IsGenericType && type.GetGenericTypeDefinition() is var kind
        && (kind == typeof(HashSet<>) || kind == typeof(Queue<>) || kind == typeof(Stack<>));

    /// <summary>What a lambda remembers of the place where it was written.</summary>
    private static bool IsClosure(object value) => value.GetType().IsDefined(typeof(CompilerGeneratedAttribute), inherit: false);

    private static bool IsForeign(Type type) => type.Namespace?.StartsWith(nameof(System), StringComparison.Ordinal) == true;
}
