namespace Playhouse.Gameplay;

/// <summary>Takes the purposes one after the other.</summary>
public class SequencedPurposeOrderModifier : CountingPurposeOrderModifier
{
    protected override bool IsRight(TaskActionPurposeCollection collection, ITaskPurposeData data) =>
        collection.Current?.IsMetBy(data) == true;
}
