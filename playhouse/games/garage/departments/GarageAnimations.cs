/*
 * Runs one step between departments: it announces the direction, starts sound, gears and layers
 * together, and lets a coroutine end the step after the set time. GarageNavigation switches off
 * the old department and unlocks touches in the callback, so a step isn't over until that has run.
 */
using Playhouse.Gameplay;

namespace Playhouse.Games.Garage;

/// <summary>Moves the garage past the vehicle, as if that went on along a conveyor belt.</summary>
public sealed class GarageAnimations : SoleComponent<GarageAnimations>
{
    internal GearRotation? gears;

    /// <summary>Seconds from one department to the next.</summary>
    internal float time;
    internal ParalaxLayer[] paralaxLayers = [];
    internal SoundClip? beltSound;

    protected override void OnWake() => Publish();

    public void AnimateNext(Action? onComplete = null) => Animate(GarageAnimation.Next, onComplete);

    public void AnimatePrevious(Action? onComplete = null) => Animate(GarageAnimation.Previous, onComplete);

    private void Animate(GarageAnimation direction, Action? onComplete)
    {
        Signals.Get<DepartmentMovementSignal>().Dispatch(direction);
        SoundsPlayer.instance?.PlaySoundOneShot(beltSound);
        if (gears != null)
            (gears.isAnimate, gears.isBackwards) = (true, direction == GarageAnimation.Previous);
        // Next moves the layers by 1 and Previous by -1, over the same seconds that Arrive waits.
        foreach (var layer in paralaxLayers)
            layer.Move(direction == GarageAnimation.Next ? 1 : -1, time).BoundTo(this);
        StartCoroutine(Arrive(onComplete));
    }

    private IEnumerator<Wait> Arrive(Action? onComplete)
    {
        yield return Wait.Seconds(time);
        if (gears != null)
            gears.isAnimate = false;
        // Listeners hear of the arrival before the callback runs, thus while GarageNavigation
        // still counts as moving.
        Signals.Get<DepartmentMovementWaitSignal>().Dispatch();
        onComplete?.Invoke();
    }
}
