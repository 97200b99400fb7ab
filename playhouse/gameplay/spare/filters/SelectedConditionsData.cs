namespace Playhouse.Gameplay;

/// <summary>Some types of a class of things.</summary>
public class SelectedConditionsData
{
    internal ObjectTypeData? _objectTypeData;
    internal int[] _selectedIdConditions = [];

    /// <summary>A bit for each selected type.</summary>
    internal int _selectedIdMask;

    public IReadOnlyList<int> SelectedIdConditions => _selectedIdConditions;
}
