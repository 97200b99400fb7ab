using Playhouse.Gameplay;

namespace Playhouse.Games.Cooking;

/// <summary>Permits while something lies on the pile.</summary>
public sealed class ObjectStackFilter : Component, IFilterBehaviour
{
    internal IConfigurableObjectsStack<IOverlaidPiece> _objectStack = null!;

    public bool IsPermitted() => _objectStack.GetObjectsStack().Count > 0;
}
