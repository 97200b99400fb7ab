namespace Playhouse.Games.MagicSchool;

/// <summary>Shows the wand that was earned.</summary>
public sealed class MagicWandFinalAnimation : Component
{
    /// <summary>Another object than this one's, which has to be active to hear of it.</summary>
    internal SceneObject _animation = null!;
    internal MagicWandAnimationItem[] _wands = [];

    protected override void OnEnable()
    {
        ListenUntilDisabled(Signals.Get<SetupMagicWandFinalAnimationSignal>(), Setup);
        ListenUntilDisabled(Signals.Get<StartMagicWandFinalAnimationSignal>(), StartAnimation);
        ListenUntilDisabled(Signals.Get<StopMagicWandFinalAnimationSignal>(), StopAnimation);
    }

    public void Setup(MagicWandType wandType)
    {
        foreach (var item in _wands)
            item.Wand.Active = item.BackGround.Active = item.MagicWandType == wandType;
    }

    public void StartAnimation() => _animation.Active = true;

    public void StopAnimation() => _animation.Active = false;
}
