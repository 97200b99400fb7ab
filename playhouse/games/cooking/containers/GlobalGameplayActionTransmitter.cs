using Playhouse.Gameplay;

namespace Playhouse.Games.Cooking;

/// <summary>Tells by what a food counts, and who it is.</summary>
public sealed class GlobalGameplayActionTransmitter : Component
{
    internal IActionInvoker _actionInvoker = null!;
    internal IObjectIdentifier _objectIdentifier = null!;

    public IActionInvoker ActionInvoker => _actionInvoker;
    public IObjectIdentifier Identifier => _objectIdentifier;
}
