namespace Playhouse.Games.Dressing;

/// <summary>For states whose clip repeats: the hero is heard only as it begins.</summary>
internal sealed class FriendSoundOnEnter(string what) : StateBehaviour
{
    public override void OnEnter(Animator animator) => animator.Get<FriendVoice>()?.Say(what);
}
