namespace Playhouse.Games.Cooking;

/// <summary>Keeps all mouths from opening for a moment.</summary>
public class OpenMouthStateDisabler : GuestBroadcaster
{
    /// <summary>Seconds for which mouths stay shut.</summary>
    internal float duration = 0.1f;

    public void DisableOpenMouthState() => _characterSetter?.DisableOpenMouthAnimation(duration);
}
