namespace Playhouse.Games.Cooking;

/// <summary>Calls on the topmost piece of a pile.</summary>
public sealed class LastObjectCaller : Component
{
    internal IConfigurableObjectsStack<IOverlaidPiece> _configurableObjects = null!;

    public void DispatchLastObject() => _configurableObjects.GetLastObject().Get<IObjectListener>()?.DispatchObject();
}
