using Playhouse.Gameplay;

namespace Playhouse.Games.Cooking;

/// <summary>Holds the action and the identifier of a food.</summary>
public sealed class GlobalGameplayActionTransmitter : Component
{
    internal IActionInvoker _actionInvoker = null!;
    internal IObjectIdentifier _objectIdentifier = null!;

    public IActionInvoker ActionInvoker => _actionInvoker;
    public IObjectIdentifier Identifier => _objectIdentifier;
}
