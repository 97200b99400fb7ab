/*
 * Turns a DispatchObject call, such as LastObjectCaller's to the topmost piece, into an event.
 */
namespace Playhouse.Games.Cooking;

public sealed class ObjectListener : Component, IObjectListener
{
    internal readonly SceneEvent _currentObjectDispatched = new();

    public void DispatchObject() => _currentObjectDispatched.Raise();
}
