/*
 * Passes the request on to the register of guests, if there is one.
 */
namespace Playhouse.Games.Cooking;

/// <summary>Makes all guests happy.</summary>
public class HappyReactionDispatcher : GuestBroadcaster
{
    public void DispatchHappyAnimation() => _characterSetter?.DispatchHappyAnimation();
}
