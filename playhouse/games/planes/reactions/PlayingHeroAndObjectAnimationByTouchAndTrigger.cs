namespace Playhouse.Games.Planes;

/// <summary>Moves at a touch, and when the plane flies into it, and the pilot reacts to both.</summary>
public class PlayingHeroAndObjectAnimationByTouchAndTrigger : PlayingObjectAnimationByTriggerAndTouch
{
    internal HeroAnimationToObject? heroAnimationReaction;

    protected override void ProcessTouchStart()
    {
        base.ProcessTouchStart();
        PlayingHeroAnimation.ProcessHeroAnimationToObject(heroAnimationReaction);
    }

    protected override void ProcessTriggerEvent()
    {
        base.ProcessTriggerEvent();
        PlayingHeroAnimation.ProcessHeroAnimationToObject(heroAnimationReaction);
    }
}
