/*
 * Steps through a task's purposes in a ring and leaves the judging of answers to its order
 * modifier. OnInitialize has to come first: it puts the index before the first purpose and gives
 * the modifier this collection to work with. After that GetNext moves on, while CheckPurpose and
 * IsAllActionsPassed only ask the modifier.
 */
namespace Playhouse.Gameplay;

/// <summary>All that a task waits for, one after the other, and the rule by which it is done.</summary>
public class TaskActionPurposeCollection : Asset
{
    internal ActionsPurposeData[] _taskActionPurposes;
    internal IPurposeOrderModifier _purposeOrderModifier = new DefaultPurposeOrderModifier();

    public TaskActionPurposeCollection(params IEnumerable<TaskPurpose> purposes) =>
        _taskActionPurposes = [.. purposes.Select(purpose => new ActionsPurposeData(purpose))];

    public IReadOnlyList<ActionsPurposeData> TaskActionPurposes => _taskActionPurposes;

    public int CurrentIndex { get; set; }

    /// <summary>Null before the first, and in an empty collection.</summary>
    public ActionsPurposeData? Current => IsOutOfRange() ? null : _taskActionPurposes[CurrentIndex];

    public void OnInitialize()
    {
        // The index is 0 by default, so without this the first GetNext would skip a purpose.
        CurrentIndex = -1;
        foreach (var pair in _taskActionPurposes)
            pair.ClearActionEvents();
        _purposeOrderModifier.SetValue(this);
    }

    /// <summary>After the last comes the first again.</summary>
    public ActionsPurposeData GetNext()
    {
        // Has to run before the index moves, since it clears whichever purpose is current.
        ClearCurrentActionSubscription();
        CurrentIndex++;
        // With two purposes the index goes -1, 0, 1, 0; with none, 0 is still out of range.
        if (IsOutOfRange())
            CurrentIndex = 0;
        return Current ?? Unsolvable();
    }

    public void ClearCurrentActionSubscription() => Current?.ClearActionEvents();

    public bool IsOutOfRange() => CurrentIndex < 0 || CurrentIndex >= _taskActionPurposes.Length;

    public bool CheckPurpose(ITaskPurposeData data) => _purposeOrderModifier.CheckPurpose(data);

    public bool IsAllActionsPassed() => _purposeOrderModifier.IsPassed();

    public void SetTaskActionPurposes(ActionsPurposeData[] actionsPurposeData) => _taskActionPurposes = actionsPurposeData;

    private ActionsPurposeData Unsolvable()
    {
        Log.Warn($"{this} has no purposes: whatever the child does is wrong");
        return new ActionsPurposeData(null);
    }
}
