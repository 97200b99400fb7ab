namespace Playhouse.Games.Cooking;

/// <summary>Makes some of the guests look what the child is doing.</summary>
public class LookAtReactionDispatcher : GuestBroadcaster
{
    public void DispatchLookAtAnimation() => _characterSetter?.DispatchLookAtAnimation();
}
