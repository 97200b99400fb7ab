namespace Playhouse.Gameplay;

/// <summary>Makes an object known to tasks, decals and looks.</summary>
public sealed class ObjectIdentifier : Component, IObjectIdentifier, ITaskPurposeData
{
    internal IdentifiersData _identifiersData = new();

    public IdentifiersData IdentifiersData => _identifiersData;
    public IReadOnlyList<int> Identifiers => _identifiersData.SelectedIdentifiers;

    public T GetData<T>() => (T)(object)this;
}
