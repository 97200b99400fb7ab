using System.Reflection;

namespace Stage;

/// <summary>
/// A setting of one of the stage's own components. It is copied by typed calls, as reflection is slow for what is made by the hundred.
/// </summary>
internal abstract class CopiedProperty
{
    public static CopiedProperty For(PropertyInfo property) =>
        (CopiedProperty)Activator.CreateInstance(typeof(Of<,>).MakeGenericType(property.DeclaringType!, property.PropertyType), property)!;

    public abstract void Copy(Component source, Component copy, ValueCopier values);

    private sealed class Of<TOwner, TValue>(PropertyInfo property) : CopiedProperty where TOwner : Component
    {
        private readonly Func<TOwner, TValue> _read = property.GetMethod!.CreateDelegate<Func<TOwner, TValue>>();
        private readonly Action<TOwner, TValue> _write = property.SetMethod!.CreateDelegate<Action<TOwner, TValue>>();
        private readonly bool _isPlain = ValueCopier.IsPlain(typeof(TValue));

        public override void Copy(Component source, Component copy, ValueCopier values)
        {
            var value = _read((TOwner)source);
            _write((TOwner)copy, _isPlain ? value : (TValue)values.Copy(value)!);
        }
    }
}
