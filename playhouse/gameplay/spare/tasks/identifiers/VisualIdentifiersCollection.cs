namespace Playhouse.Gameplay;

/// <summary>Tells a task which answers were chosen together.</summary>
public class VisualIdentifiersCollection : ITaskPurposeData
{
    public VisualIdentifiersCollection(IReadOnlyList<VisualIdentifier> objectIdentifiers) => ObjectIdentifiers = objectIdentifiers;

    public IReadOnlyList<VisualIdentifier> ObjectIdentifiers { get; }

    public T GetData<T>() => (T)(object)this;
}
