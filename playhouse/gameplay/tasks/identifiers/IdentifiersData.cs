/*
 * Keeps the numbers to compare by and, beside them, a class of things with a mask and names of its
 * kinds. Each setter changes one field and leaves the others as they were, so a new mask or new
 * names have no effect on Compare. With no numbers selected, Compare is false for whatever it is
 * given.
 */
namespace Playhouse.Gameplay;

/// <summary>The numbers that something is known by. Only <see cref="SelectedIdentifiers"/> takes part in a comparison.</summary>
public class IdentifiersData : ICompareBehaviour
{
    internal ObjectIdentifierData? _objectIdentifierData;
    internal int[] _selectedIdentifiers = [];

    /// <summary>A bit for each kind of the class of things.</summary>
    internal int _selectedIdMask;

    internal string[] _selectedObjectTypes = [];

    public IdentifiersData(params int[] identifiers) => _selectedIdentifiers = identifiers;

    public static implicit operator IdentifiersData(int identifier) => new(identifier);

    public static implicit operator IdentifiersData(Enum identifier) => new(Convert.ToInt32(identifier, null));

    public ObjectIdentifierData? ObjectIdentifierData => _objectIdentifierData;
    public int[] SelectedIdentifiers => _selectedIdentifiers;
    public int SelectedId => _selectedIdMask;

    /// <summary>Whether they have a number in common.</summary>
    public virtual bool Compare(IEnumerable<int> identifiers) => _selectedIdentifiers.Intersect(identifiers).Any();

    public void SetData(ObjectIdentifierData data) => _objectIdentifierData = data;

    public void SetSelectedIdMask(int idMask)
    {
        // With three kinds the limit is 1 << 3 = 8, so 0 to 7 are taken; without a class only 0
        // is. The long keeps the limit from overflowing an int at 31 kinds.
        if (idMask >= 0 && idMask < 1L << (_objectIdentifierData?.ObjectTypes.Count ?? 0))
            _selectedIdMask = idMask;
        else
            Log.Warn($"[IdentifiersData] {idMask} mask cannot be dynamically set");
    }

    public void SetSelectedIdentifiers(int[] identifiers) => _selectedIdentifiers = identifiers;

    public void SetSelectedObjectTypes(string[] objectTypes) => _selectedObjectTypes = objectTypes;

    public string GetSelectedObjectType(int index) => _selectedObjectTypes[index];

    public string[] GetSelectedObjectTypes() => _selectedObjectTypes;
}
