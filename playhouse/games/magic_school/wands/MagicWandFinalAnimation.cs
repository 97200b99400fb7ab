/*
 * Switches the ending's objects by signal: setup chooses the wand and its background by type,
 * start shows the animation object and stop hides it. Start chooses nothing itself, so setup has
 * to come first.
 */
namespace Playhouse.Games.MagicSchool;

/// <summary>Shows the wand that was earned.</summary>
public sealed class MagicWandFinalAnimation : Component
{
    /// <summary>Another object than this one's, which has to be active to hear of it.</summary>
    internal SceneObject _animation = null!;
    internal MagicWandAnimationItem[] _wands = [];

    protected override void OnEnable()
    {
        Signals.Get<SetupMagicWandFinalAnimationSignal>().AddListener(Setup);
        Signals.Get<StartMagicWandFinalAnimationSignal>().AddListener(StartAnimation);
        Signals.Get<StopMagicWandFinalAnimationSignal>().AddListener(StopAnimation);
    }

    /// <summary>
    /// Mirrors OnEnable pair by pair; a listener left out here would be added again at the next
    /// enabling.
    /// </summary>
    protected override void OnDisable()
    {
        Signals.Get<SetupMagicWandFinalAnimationSignal>().RemoveListener(Setup);
        Signals.Get<StartMagicWandFinalAnimationSignal>().RemoveListener(StartAnimation);
        Signals.Get<StopMagicWandFinalAnimationSignal>().RemoveListener(StopAnimation);
    }

    public void Setup(MagicWandType wandType)
    {
        // The comparison is assigned to both objects, so the wand chosen before is hidden in the
        // same pass.
        foreach (var item in _wands)
            item.Wand.Active = item.BackGround.Active = item.MagicWandType == wandType;
    }

    public void StartAnimation() => _animation.Active = true;

    public void StopAnimation() => _animation.Active = false;
}
