namespace Playhouse.Gameplay;

/// <summary>Tells a task which answer was chosen.</summary>
public class VisualIdentifier : ITaskPurposeData, IObjectIdentifier
{
    public VisualIdentifier(int id, int[] identifiers) => (Id, Identifiers) = (id, identifiers);

    /// <summary>The id of the answer's object.</summary>
    public int Id { get; }

    public IReadOnlyList<int> Identifiers { get; }

    public T GetData<T>() => (T)(object)this;
}
