/*
 * Passes each switching on of the component on to its event's listeners.
 */
namespace Playhouse.Gameplay;

public sealed class EnableEventDispatcher : Component
{
    internal readonly SceneEvent _enabled = new();

    protected override void OnEnable() => _enabled.Raise();
}
