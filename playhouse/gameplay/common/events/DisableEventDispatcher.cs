/*
 * Passes each switching off of the component on to its event's listeners.
 */
namespace Playhouse.Gameplay;

public sealed class DisableEventDispatcher : Component
{
    internal readonly SceneEvent _disabled = new();

    protected override void OnDisable() => _disabled.Raise();
}
