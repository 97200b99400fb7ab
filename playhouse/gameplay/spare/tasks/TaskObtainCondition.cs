namespace Playhouse.Gameplay;

/// <summary>Decides whether a task may begin.</summary>
public class TaskObtainCondition : Asset, IFilterBehaviour
{
    public virtual bool IsPermitted() => false;
}
