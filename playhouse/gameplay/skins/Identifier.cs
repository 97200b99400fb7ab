namespace Playhouse.Gameplay;

/// <summary>The numbers that a slot, a look or an answer is known by, as plain data.</summary>
public sealed class Identifier : IObjectIdentifier, ITaskPurposeData
{
    internal IdentifiersData _identifiersData;

    public Identifier(params int[] identifiers) => _identifiersData = new IdentifiersData(identifiers);

    public IReadOnlyList<int> Identifiers => _identifiersData.SelectedIdentifiers;

    public T GetData<T>() => (T)(object)this;
}
