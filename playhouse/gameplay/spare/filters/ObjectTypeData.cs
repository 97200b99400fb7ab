namespace Playhouse.Gameplay;

/// <summary>A category of objects, with the names of its types.</summary>
public class ObjectTypeData : Asset
{
    internal string _typeObjectClass = "";
    internal string[] _objectTypes = [];

    public string TypeObjectClass => _typeObjectClass;

    public IReadOnlyList<string> ObjectTypes => _objectTypes;
}
