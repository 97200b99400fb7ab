/*
 * Starts the delay on entry; OnEnter is sealed, so subclasses supply Act.
 */
namespace Playhouse.Games.MagicSchool;

public abstract class DelayedOnEnter : DelayedBehaviour
{
    public sealed override void OnEnter(Animator animator) => ActLater(animator);
}
