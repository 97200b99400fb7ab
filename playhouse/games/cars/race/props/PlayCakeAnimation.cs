using Playhouse.Games.Garage;

namespace Playhouse.Games.Cars;

/// <summary>A piece of cake lands in the driver's face.</summary>
public sealed class PlayCakeAnimation : Component
{
    internal SoundClip? cakeSound;
    internal float splashVol = 0.8f;

    public void PlayCakeAnimationHero()
    {
        SoundsPlayer.instance?.PlaySoundOneShot(cakeSound, splashVol);
        HeroAnimation.instance?.heroAnimator.Play("Cake");
    }
}
