namespace Playhouse.Gameplay;

/// <summary>A class of things, such as colours, with the names of its kinds.</summary>
public sealed class ObjectIdentifierData : Asset
{
    internal string _typeObjectClass = "";
    internal string[] _objectTypes = [];

    public string TypeObjectClass => _typeObjectClass;
    public IReadOnlyList<string> ObjectTypes => _objectTypes;

    public void DynamicCreate(string typeClass, string[] objectsTypes)
    {
        _typeObjectClass = typeClass;
        _objectTypes = objectsTypes;
    }
}
