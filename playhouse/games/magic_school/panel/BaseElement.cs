namespace Playhouse.Games.MagicSchool;

/// <summary>An element in the panel, with how many of it the child has.</summary>
public abstract class BaseElement : Component, IComparable<BaseElement>
{
    internal Transform elementTransform = null!;
    internal GameType _gameType;

    private int _itemCount;

    public int ItemCount => _itemCount;

    protected override void OnStart() => _itemCount = GameDataPrefs.GetElementCountByUniqueName(GetUniqueName());

    public int CompareTo(BaseElement? other) =>
        other == null ? 1 : (GetGameID(), GetElementID()).CompareTo((other.GetGameID(), other.GetElementID()));

    public abstract string GetGameName();

    public abstract string GetElementName();

    public abstract int GetGameID();

    public abstract int GetElementID();

    /// <summary>Known by it in the store and in all signals, as in "PotionsOrange".</summary>
    public string GetUniqueName() => GetGameName() + GetElementName();
}
