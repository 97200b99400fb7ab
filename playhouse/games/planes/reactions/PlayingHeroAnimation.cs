using Playhouse.Games.Vehicles;

namespace Playhouse.Games.Planes;

/// <summary>Makes the pilot react to what he meets.</summary>
public static class PlayingHeroAnimation
{
    public static void InvokeHeroAnimationReaction(HeroAnimationType reaction) => Signals.Get<HeroAnimationSignal>().Dispatch(reaction);
}
