using Playhouse.Core;
using Playhouse.Games.Garage;

namespace Playhouse.Games.Vehicles;

/// <summary>A garage in a menu: its gate rises and sinks, and its hero comes out.</summary>
public sealed class GarageMenuObject : Component
{
    internal Transform gate = null!;
    internal SceneObject hero = null!;
    internal float openedGatePosY = 10;
    internal SoundClip? doorOpeningSound;

    private const float GateSeconds = 0.5f;

    public bool isOpenGate { get; private set; }

    public Animator? Animator => field ??= Get<Animator>();

    /// <summary>Opens the gate a moment later, or closes it at once.</summary>
    public void OpenOrCloseGate(bool isOpen, Action? onComplete = null)
    {
        Tweens.Kill(gate);
        isOpenGate = isOpen;
        SoundsPlayer.instance?.PlaySoundOneShot(doorOpeningSound);
        gate.MoveLocalYTo(isOpen ? openedGatePosY : 0, GateSeconds).Delay(isOpen ? GateSeconds : 0).OnDone(onComplete);
    }

    public void EnableAnimator(bool value)
    {
        NDebug.Log($"*** EnableAnimator {SceneObject.Name}: {value}");
        if (!value)
            Animator?.Reset();
        Animator?.Enabled = value;
    }

    /// <param name="time">Seconds until then.</param>
    public void SetHeroActive(bool state, float time) => Delay(state ? ShowHero : HideHero, time);

    public void ShowHero() => hero.Active = true;

    public void HideHero() => hero.Active = false;
}
