/*
 * While a boat stays in this zone, each stay call decides anew whether the effector object is
 * active. The boat must not be dragged, must still be in the activator's zone and not in the
 * disabler's, and must move right faster than the minimum. Switching on raises _onAccelerate once,
 * and a sound follows after a delay.
 */
using Playhouse.Games.Garage;

namespace Playhouse.Games.Boats;

/// <summary>Switches on what speeds a boat up, for one that comes from the springboard's beginning.</summary>
public sealed class TramplineEffectorController : BoatDetection
{
    internal SceneObject tramplineEffector = null!;
    internal TramplineEffectorActivator effectorActivator = null!;
    internal TramplineEffectorDisabler effectorDisabler = null!;
    internal SoundClip? accelerationSound;

    /// <summary>Units a second.</summary>
    internal float minVelocityToAccelerate = 0.1f;
    internal float soundDelay = 0.1f;
    internal readonly SceneEvent _onAccelerate = new();

    private bool _canPlaySound = true;

    protected override void OnBoatStay(BoatDrag boat)
    {
        if (boat.isDraging || !effectorActivator.isFromStart || effectorDisabler.shouldDisableEffector
            || boat.rigid.Velocity.X <= minVelocityToAccelerate)
        {
            SwitchOff();
            return;
        }
        if (!tramplineEffector.Active)
        {
            tramplineEffector.Active = true;
            _onAccelerate.Raise();
        }
        if (accelerationSound == null || !_canPlaySound)
            return;
        // Stay calls repeat, so this flag lets one sound through. SwitchOff sets it again, but
        // only when the effector was active.
        _canPlaySound = false;
        Delay(() => SoundsPlayer.instance?.PlaySoundOneShot(accelerationSound), soundDelay);
    }

    private void SwitchOff()
    {
        if (!tramplineEffector.Active)
            return;
        tramplineEffector.Active = false;
        _canPlaySound = true;
    }
}
