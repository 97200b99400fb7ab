namespace Playhouse.Games.Planes;

/// <summary>Makes the pilot react when he flies into it.</summary>
public class PlayingHeroAnimationByTrigger : HeroTriggerDetector
{
    internal HeroAnimationToObject? _heroAnimationReaction;

    protected override void ProcessTriggerEnterEvent() => PlayingHeroAnimation.ProcessHeroAnimationToObject(_heroAnimationReaction);
}
