namespace Playhouse.Gameplay;

/// <summary>Tells a task what the child did.</summary>
public interface ITaskPurposeData
{
    /// <summary>Itself as the asked type; an <see cref="InvalidCastException"/> when it is none.</summary>
    T GetData<T>();
}
