namespace Playhouse.Games.Shapes;

/// <summary>The attributes of a class of entities.</summary>
public sealed class AttributeNames
{
    private readonly string[] _names;

    private AttributeNames(string[] names) => _names = names;

    public int Count => _names.Length;

    /// <typeparam name="TAttribute">Its members are the attributes, counted from 0 on.</typeparam>
    public static AttributeNames Of<TAttribute>() where TAttribute : struct, Enum => new(Enum.GetNames<TAttribute>());

    public string GetName(int index) => _names[index];

    /// <summary>The index of a name, in whatever case; -1 for an unknown one.</summary>
    public int GetIndex(string name) => Array.FindIndex(_names, known => known.Equals(name, StringComparison.OrdinalIgnoreCase));
}
