using Playhouse.Gameplay;

namespace Playhouse.Games.Planes;

/// <summary>Answers the plane that comes by as it answers a finger, and the pilot is glad.</summary>
internal sealed class PlaneGreeter : PlayingHeroAndObjectAnimationByTrigger
{
    protected override void PlayAnimation(NameId trigger) => Get<TouchReaction>()!.React();
}
