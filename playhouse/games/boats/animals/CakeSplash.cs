/*
 * Reacts when a collider whose object bears the eat trigger's name enters: it plays the splash on
 * the side to which the boat moves, restarts the cake's animation and tells the hero.
 */
using Playhouse.Games.Garage;

namespace Playhouse.Games.Boats;

/// <summary>A floating cake that splashes when the hero bumps into it: into his face, unless that is under water.</summary>
public sealed class CakeSplash : Component, ITriggerEnter
{
    internal ParticleEmitter splashRight = null!;
    internal ParticleEmitter splashLeft = null!;
    internal float _splashVol = 0.8f;
    internal SoundClip? cakeSound;
    internal Animator _cakeAnimator = null!;

    private static readonly NameId _eaten = "TortInBoats";

    protected override void OnDisable() => _cakeAnimator.Enabled = false;

    public void OnTriggerEnter(Collider other)
    {
        if (other.Alive()?.SceneObject.Name != ConstantsBoat.eatTrigger)
            return;
        // With no boat or no sideways speed the comparison is false, so the right splash plays.
        var goesLeft = BoatData.instance?.CurrentBoatDrag?.rigid.Velocity.X < 0;
        (goesLeft ? splashLeft : splashRight).Play();
        _cakeAnimator.Enabled = true;
        _cakeAnimator.PlayFrom(_eaten, 0);
        Hero.instance?.Cake();
        SoundsPlayer.instance?.PlaySoundOneShot(cakeSound, _splashVol);
    }
}
