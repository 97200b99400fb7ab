namespace Playhouse.Gameplay;

/// <summary>Takes the purposes one after the other, and then all of them again.</summary>
public class RepeatableSequencedPurposeOrderModifier : SequencedPurposeOrderModifier
{
    private const int Endless = -1;

    /// <summary>
    /// The purposes begin again as long as fewer right answers than this came before. So a task with a single purpose takes one
    /// answer more than this. -1 never ends.
    /// </summary>
    internal int _repeatCount = Endless;

    private int _taskRepeatedCount;

    public void SetRepeatCount(int count) => _repeatCount = count;

    public override void SetValue(TaskActionPurposeCollection value)
    {
        base.SetValue(value);
        _taskRepeatedCount = 0;
    }

    public override bool CheckPurpose(ITaskPurposeData data)
    {
        if (!base.CheckPurpose(data))
            return false;
        if ((_repeatCount == Endless || _taskRepeatedCount < _repeatCount) && IsPassed())
            _passedCount = 0;
        _taskRepeatedCount++;
        return true;
    }
}
