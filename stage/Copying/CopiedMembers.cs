/*
 * Gathers by reflection which members of a component class a copy takes over, then carries their
 * values between two instances. The constructor fills both lists; Copy walks them, properties
 * first.
 */
using System.Reflection;

namespace Stage;

/// <summary>The settings of a component class, which copies take over.</summary>
internal sealed class CopiedMembers
{
    /// <summary>
    /// Without DeclaredOnly, the walk up the base classes would list inherited members again.
    /// </summary>
    private const BindingFlags OwnMembers =
        BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly;

    private readonly List<CopiedProperty> _properties = [];
    private readonly List<(FieldInfo Field, bool IsPlain)> _fields = [];

    public CopiedMembers(Type type)
    {
        // Stops below Component, so the type must derive from it.
        for (; type != typeof(Component); type = type.BaseType!)
        {
            // Auto-properties of classes from other assemblies are left out, as their backing
            // fields are private.
            if (type.Assembly == typeof(Component).Assembly)
                _properties.AddRange(type.GetProperties(OwnMembers).Where(IsSetting).Select(CopiedProperty.For));
            else
                _fields.AddRange(type.GetFields(OwnMembers).Where(f => !f.IsPrivate).Select(f => (f, ValueCopier.IsPlain(f.FieldType))));
        }
    }

    public void Copy(Component source, Component copy, ValueCopier values)
    {
        foreach (var property in _properties)
            property.Copy(source, copy, values);
        foreach (var (field, isPlain) in _fields)
            field.SetValue(copy, isPlain ? field.GetValue(source) : values.Copy(field.GetValue(source)));
    }

    /// <summary>
    /// Without a setter the pattern fails too, since null doesn't match it.
    /// </summary>
    private static bool IsSetting(PropertyInfo property) =>
        property is { GetMethod.IsPublic: true, SetMethod.IsPrivate: false }
        && property.GetIndexParameters().Length == 0
        && property.GetCustomAttribute<NotCopiedAttribute>() == null;
}
