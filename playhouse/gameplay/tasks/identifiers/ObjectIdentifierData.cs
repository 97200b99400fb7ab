namespace Playhouse.Gameplay;

/// <summary>A class of things, such as colors, with the names of its kinds.</summary>
public sealed class ObjectIdentifierData : Asset
{
    internal string _typeObjectClass = "";
    internal string[] _objectTypes = [];

    public string TypeObjectClass => _typeObjectClass;
    public IReadOnlyList<string> ObjectTypes => _objectTypes;

    /// <summary>Some of its kinds, by their names. The number of each is its index.</summary>
    public IdentifiersData Identify(params string[] objectTypes)
    {
        var indices = Array.ConvertAll(objectTypes, IndexOf);
        return new IdentifiersData(indices)
        {
            _objectIdentifierData = this,
            _selectedIdMask = indices.Aggregate(0, static (mask, index) => mask | 1 << index),
            _selectedObjectTypes = objectTypes,
        };
    }

    public void DynamicCreate(string typeClass, string[] objectsTypes)
    {
        _typeObjectClass = typeClass;
        _objectTypes = objectsTypes;
    }

    private int IndexOf(string objectType) => Array.IndexOf(_objectTypes, objectType) is >= 0 and var index ? index
        : throw new ArgumentException($"\"{_typeObjectClass}\" has no \"{objectType}\", only: {string.Join(", ", _objectTypes)}");
}
