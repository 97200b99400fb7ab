namespace Playhouse.Games.Planes;

/// <summary>Pepper of which the pilot tastes as he passes. A moment later he feels how hot it is.</summary>
public sealed class PepperReaction : PlayingObjectAnimationByTriggerAndTouch
{
    internal Gradient _eatParticleColor = new();

    /// <summary>The trigger of the pilot's animator.</summary>
    internal string _heroAnimationTrigger = ConstantsPlanes.triggerEat;

    /// <summary>Seconds until it burns.</summary>
    internal float _delayBlush = 1;

    protected override void ProcessTriggerEvent()
    {
        HeroPlanesParticle.instance?.SetHeroEatParticle(_eatParticleColor);
        if (canTouch)
            PlayAnimation();
        HeroPlanes.instance?.SetHeroTrigger(_heroAnimationTrigger);
        CancelDelays(Blush);
        Delay(Blush, _delayBlush);
    }

    private static void Blush()
    {
        if (HeroPlanes.instance is { } pilot && pilot.GetCurrentAnimationClip().StateName != ConstantsPlanes.pepperStateName)
            pilot.SetHeroTrigger(ConstantsPlanes.pepperTrigger);
    }
}
