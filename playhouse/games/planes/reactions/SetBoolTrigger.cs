namespace Playhouse.Games.Planes;

/// <summary>Sets one parameter of an animator, for events of a scene.</summary>
public sealed class SetBoolTrigger : Component
{
    internal Animator _animator = null!;
    internal NameId _parameter = ConstantsPlanes.triggerHit;

    public void SetBool(bool value) => _animator.Set(_parameter, value);

    /// <param name="value">Of the event; the trigger is set either way.</param>
    public void SetTrigger(bool value) => _animator.Set(_parameter);
}
