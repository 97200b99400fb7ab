namespace Playhouse.Gameplay;

/// <summary>Takes the purposes in any order, also the same one again.</summary>
public class DefaultPurposeOrderModifier : CountingPurposeOrderModifier
{
    protected override bool IsRight(TaskActionPurposeCollection collection, ITaskPurposeData data) =>
        collection.TaskActionPurposes.Any(pair => pair.IsMetBy(data));
}
