namespace Playhouse.Gameplay;

/// <summary>Refuses until it is told to permit.</summary>
public sealed class ToggledFilter : Component, IConditionFilterBehaviour<bool>
{
    internal bool _isPermitted;

    public bool IsPermitted() => _isPermitted;

    public void SetCondition(bool condition) => _isPermitted = condition;
}
