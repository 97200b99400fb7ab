/*
 * Passes the component's waking on to the listeners of its event.
 */
namespace Playhouse.Gameplay;

public sealed class AwakeEventDispatcher : Component
{
    internal readonly SceneEvent _awakened = new();

    protected override void OnWake() => _awakened.Raise();
}
