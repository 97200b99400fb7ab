namespace Playhouse.Games.AnimalMixing;

/// <summary>A touch makes the figure in the show do one of its tricks.</summary>
internal sealed class ChangeAimationByTap : Component, IPointerDown
{
    internal string[] animationTriggers = [];
    internal Collider _collider2D = null!;

    private Animator? targetAnimator;

    public void OnPointerDown(PointerEvent pointer) => targetAnimator?.Set(Chance.Pick(animationTriggers));

    public void EnableTap(Animator animator)
    {
        targetAnimator = animator;
        _collider2D.Enabled = true;
    }

    public void DisableTap() => _collider2D.Enabled = false;
}
