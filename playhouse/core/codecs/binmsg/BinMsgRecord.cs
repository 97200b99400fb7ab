using System.Reflection;

namespace Playhouse.Core;

/// <summary>A class whose objects may stand in messages, and its fields in the order in which they are written.</summary>
internal sealed class BinMsgRecord(Type type)
{
    public Type Type => type;

    public FieldInfo[] Fields { get; } =
        [.. type.GetFields(BindingFlags.Public | BindingFlags.Instance).Where(f => !f.IsDefined(typeof(NonSerializedAttribute)))];

    public object Create() => Activator.CreateInstance(type)!;

    public void Set(object record, string name, object? value)
    {
        var field = Array.Find(Fields, f => f.Name == name) ?? throw new ArgumentException($"{type} has no field \"{name}\"");
        field.SetValue(record, value);
    }
}
