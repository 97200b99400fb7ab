namespace Playhouse.Games.Cooking;

/// <summary>Makes some of the guests look what the child is doing.</summary>
public class LookAtReactionDispatcher : GuestsCaller
{
    public void DispatchLookAtAnimation() => _characterSetter?.DispatchLookAtAnimation();
}
