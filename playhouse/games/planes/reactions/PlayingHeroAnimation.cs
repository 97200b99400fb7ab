using Playhouse.Games.Vehicles;

namespace Playhouse.Games.Planes;

/// <summary>Makes the pilot react to what he meets.</summary>
public static class PlayingHeroAnimation
{
    /// <summary>Lets the pilot react now or later, whatever becomes of the thing until then.</summary>
    public static void ProcessHeroAnimationToObject(HeroAnimationToObject? reaction)
    {
        if (reaction == null)
            return;
        if (reaction.UseDelay)
            Tweens.Call(reaction.Delay, () => InvokeHeroAnimationReaction(reaction.HeroAnimationType));
        else
            InvokeHeroAnimationReaction(reaction.HeroAnimationType);
    }

    public static void InvokeHeroAnimationReaction(HeroAnimationType reaction) => Signals.Get<HeroAnimationSignal>().Dispatch(reaction);
}
