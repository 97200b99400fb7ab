using Playhouse.Gameplay;
using Playhouse.Games.Vehicles;

namespace Playhouse.Games.Planes;

/// <summary>Answers the plane that comes by as it answers a finger, and the pilot is glad.</summary>
internal sealed class GreetsPlane : Component, ITriggerEnter
{
    public void OnTriggerEnter(Collider other)
    {
        if (!other.IsPlane())
            return;
        Get<Tickles>()!.Answer();
        PlayingHeroAnimation.InvokeHeroAnimationReaction(HeroAnimationType.Happy);
    }
}
