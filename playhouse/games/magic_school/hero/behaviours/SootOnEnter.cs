namespace Playhouse.Games.MagicSchool;

/// <summary>The raccoon turns black with soot.</summary>
public sealed class SootOnEnter : StateBehaviour
{
    public override void OnEnter(Animator animator) => animator.Get<HeroColorChange>()?.ChangeToBlackColor();
}
