/*
 * Passes the component's start on to the listeners of its event.
 */
namespace Playhouse.Gameplay;

public sealed class StartEventDispatcher : Component
{
    internal readonly SceneEvent _started = new();

    protected override void OnStart() => _started.Raise();
}
