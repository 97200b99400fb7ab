namespace Playhouse.Games.Planes;

/// <summary>Moves when the plane flies into it, and the pilot reacts.</summary>
public class PlayingHeroAndObjectAnimationByTrigger : PlayingObjectAnimationByTrigger
{
    internal HeroAnimationToObject? _heroAnimationReaction;

    protected override void ProcessTriggerEnterEvent()
    {
        PlayObjectAnimation();
        PlayingHeroAnimation.ProcessHeroAnimationToObject(_heroAnimationReaction);
    }
}
