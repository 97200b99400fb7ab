namespace Playhouse.Games.AnimalMixing;

/// <summary>Tells another figure that this thing was put in its place.</summary>
internal sealed class SetAnimationTrigger : Component
{
    internal Animator animator = null!;
    internal string animatorTrigger = "";

    public void SetTrigger() => animator.Set(animatorTrigger);
}
