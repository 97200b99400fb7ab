namespace Playhouse.Core;

/// <summary>Tells an animation that the screen is a long one.</summary>
public sealed class CheckIphoneX : StateBehaviour
{
    private static readonly NameId _iphoneX = "iphoneX";

    public override void OnEnter(Animator animator)
    {
        if (GameUtils.GetAspectRatio() == GameUtils.GameAspectRatio.NineteenToNine)
            animator.Set(_iphoneX, true);
    }
}
