namespace Playhouse.Games.MagicSchool;

/// <summary>Acts some real seconds after its state was entered or left, whatever state the animator is in by then.</summary>
public abstract class DelayedBehaviour : StateBehaviour
{
    internal float _delay;

    protected abstract void Act();

    protected void ActLater(Animator animator) => Delay(animator, Act, _delay);
}
