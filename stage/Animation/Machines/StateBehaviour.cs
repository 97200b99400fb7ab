namespace Stage;

/// <summary>
/// Something that happens when an animator enters or leaves a state. All figures of a machine share it:
/// its properties are settings, and what belongs to one figure is found through the animator.
/// </summary>
public abstract class StateBehaviour : ICopiedByReference
{
    public virtual void OnEnter(Animator animator) { }

    public virtual void OnExit(Animator animator) { }

    /// <summary>Calls the action after this many real seconds, whatever state the animator is in by then.</summary>
    protected static void Delay(Animator animator, Action action, float seconds) =>
        animator.SceneObject.Host.DelayedCalls.Add(animator, action, seconds, isReal: true);
}
