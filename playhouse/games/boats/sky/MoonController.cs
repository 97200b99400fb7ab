/*
 * Sets one animator parameter, so how the moon moves is left to the animator, which is looked up
 * at first use and kept.
 */
namespace Playhouse.Games.Boats;

/// <summary>Lets the moon rise and set.</summary>
public sealed class MoonController : Component
{
    private static readonly NameId _boolAppear = "appear";

    private Animator Animator => field ??= Get<Animator>()!;

    public void ActivateMoon() => Animator.Set(_boolAppear, true);

    public void DeactivateMoon() => Animator.Set(_boolAppear, false);
}
