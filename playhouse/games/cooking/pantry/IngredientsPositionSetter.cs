using Playhouse.Gameplay;

namespace Playhouse.Games.Cooking;

/// <summary>Sends an ingredient to the next landing place.</summary>
public sealed class IngredientsPositionSetter : Component
{
    internal IPositionSetter _positionSetter = null!;
    internal IProvider<Vector2> _positionProvider = null!;

    public void SetProvider(IProvider<Vector2> provider) => _positionProvider = provider;

    public void SetPosition() => _positionSetter.SetPosition(_positionProvider.Get());
}
