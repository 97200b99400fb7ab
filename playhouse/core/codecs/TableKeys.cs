namespace Playhouse.Core;

/// <summary>
/// Compares keys of tables. Whole numbers get a hash that nobody can foresee, as strings have anyway: data from outside could
/// choose many that meet in one place, and take minutes to read.
/// </summary>
internal sealed class TableKeys : IEqualityComparer<object>
{
    public static readonly TableKeys Comparer = new();

    public new bool Equals(object? one, object? other) => object.Equals(one, other);

    public int GetHashCode(object key) => key is int number ? HashCode.Combine(number) : key.GetHashCode();
}
