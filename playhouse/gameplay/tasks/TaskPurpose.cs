namespace Playhouse.Gameplay;

/// <summary>Judges whether what the child did is right. Games derive their own.</summary>
public class TaskPurpose : Asset
{
    public virtual bool Passed(ITaskPurposeData data) => false;
}
