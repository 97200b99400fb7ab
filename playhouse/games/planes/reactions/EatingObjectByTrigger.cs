namespace Playhouse.Games.Planes;

/// <summary>Something that the pilot nibbles at as he passes, with crumbs in its colors.</summary>
public class EatingObjectByTrigger : PlayingObjectAnimationByTrigger
{
    internal HeroAnimationToObject? _heroAnimationReaction;
    internal Gradient _eatParticleColor = new();

    /// <summary>The trigger of the pilot's animator. Without a name he only reacts.</summary>
    internal string _heroAnimationTrigger = ConstantsPlanes.triggerEat;

    private const float BiteSeconds = 0.5f;

    private bool _delayIsOver = true;

    /// <summary>Lets the pilot nibble, once in half a second however often it is called.</summary>
    public void PlayHeroAnimations()
    {
        if (!_delayIsOver)
            return;
        _delayIsOver = false;
        Delay(OverTheDelay, BiteSeconds);
        HeroPlanesParticle.instance?.SetHeroEatParticle(_eatParticleColor);
        PlayObjectAnimation();
        if (_heroAnimationTrigger != "")
            HeroPlanes.instance?.SetHeroTrigger(_heroAnimationTrigger);
        PlayingHeroAnimation.ProcessHeroAnimationToObject(_heroAnimationReaction);
    }

    public void ProcessClickEvent()
    {
        PlayHeroAnimations();
        PlayObjectAnimation();
    }

    public void OnClickEvent() => ProcessClickEvent();

    public void DelayedHeroAnimation() => PlayHeroAnimations();

    public void OverTheDelay() => _delayIsOver = true;
}
