namespace Playhouse.Gameplay;

/// <summary>Permits while the last collider that it was shown belongs to an object with the right tag.</summary>
public sealed class ColliderTagComparer : Component, IConditionFilterBehaviour<Collider>
{
    internal string _targetTag = "";

    private bool _isConditionPassed;

    public bool IsPermitted() => _isConditionPassed;

    public void SetCondition(Collider condition) => _isConditionPassed = condition.SceneObject.Tag == _targetTag;
}
