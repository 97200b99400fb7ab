/*
 * Checks an answer against the purposes in turn, up to the first it meets, and keeps the result
 * for IsPassed.
 */
namespace Playhouse.Gameplay;

/// <summary>One right answer is enough, whichever purpose it meets.</summary>
public class AnyCompletedPurposeOrderModifier : Asset, IPurposeOrderModifier
{
    private TaskActionPurposeCollection? _collection;
    private bool _passed;

    public void SetValue(TaskActionPurposeCollection value)
    {
        _collection = value;
        _passed = false;
    }

    /// <summary>
    /// Overwrites the last result, so a wrong answer undoes a pass; without a collection nothing
    /// passes.
    /// </summary>
    public bool CheckPurpose(ITaskPurposeData data) =>
        _passed = _collection?.TaskActionPurposes.Any(pair => pair.IsMetBy(data)) == true;

    public bool IsPassed() => _passed;
}
