namespace Playhouse.Games.MagicSchool;

/// <summary>An element that has its name and its number from the enumeration of its kind.</summary>
public abstract class TypedElement<TElement> : BaseElement where TElement : struct, Enum
{
    internal TElement _elementType;

    public override string GetGameName() => $"{_gameType}";

    public override string GetElementName() => $"{_elementType}";

    public override int GetGameID() => (int)_gameType;

    public override int GetElementID() => Convert.ToInt32(_elementType);
}
