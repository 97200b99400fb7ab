namespace Playhouse.Gameplay;

/// <summary>A filter that judges what it was last told.</summary>
public interface IConditionFilterBehaviour<in T> : IFilterBehaviour
{
    void SetCondition(T condition);
}
