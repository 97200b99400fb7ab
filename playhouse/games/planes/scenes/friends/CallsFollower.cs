/*
 * Entering the trigger runs the base reaction first, then lets the follower answer through its
 * Tickles, which it must have, follow the plane and fade to _volume.
 */
using Playhouse.Gameplay;

namespace Playhouse.Games.Planes;

/// <summary>Whoever waits here answers the plane, and overtakes it.</summary>
internal sealed class CallsFollower : PlayingHeroAnimationByTrigger
{
    internal FollowerCharacter _follower = null!;
    internal float _volume = 0.5f;

    protected override void ProcessTriggerEnterEvent()
    {
        base.ProcessTriggerEnterEvent();
        _follower._followerObject.Get<Tickles>()!.Answer();
        _follower.Follow();
        _follower.FadeVolume(_volume);
    }
}
