/*
 * Counts the right answers, while derived classes decide in IsRight what is right. SetValue binds
 * the collection and starts the count anew; a wrong answer leaves the count as it is.
 */
namespace Playhouse.Gameplay;

/// <summary>Its task is done after as many right answers as it has purposes.</summary>
public abstract class CountingPurposeOrderModifier : Asset, IPurposeOrderModifier
{
    protected TaskActionPurposeCollection? _collection;
    protected int _passedCount;

    public virtual void SetValue(TaskActionPurposeCollection value)
    {
        _collection = value;
        _passedCount = 0;
    }

    public virtual bool CheckPurpose(ITaskPurposeData data)
    {
        if (_collection is not { TaskActionPurposes.Count: > 0 } || !IsRight(_collection, data))
            return false;
        _passedCount++;
        return true;
    }

    /// <summary>
    /// The first test keeps the null collection from being read before SetValue, and zero purposes
    /// from passing as 0 &gt;= 0.
    /// </summary>
    public virtual bool IsPassed() => _passedCount > 0 && _passedCount >= _collection!.TaskActionPurposes.Count;

    protected abstract bool IsRight(TaskActionPurposeCollection collection, ITaskPurposeData data);
}
