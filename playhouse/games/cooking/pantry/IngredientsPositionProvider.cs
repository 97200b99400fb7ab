using Playhouse.Gameplay;

namespace Playhouse.Games.Cooking;

/// <summary>Gives one landing place after the other, beginning with the second.</summary>
public sealed class IngredientsPositionProvider : Component, IProvider<Vector2>
{
    internal Vector2[] _positions = [];

    private int _currentPositionIndex;

    public Vector2 Get() => _positions[_currentPositionIndex = (_currentPositionIndex + 1) % _positions.Length];

    /// <summary>Begins anew once nothing lies there any more.</summary>
    public void StartOver() => _currentPositionIndex = 0;

    /// <summary>Lets the object land on these places.</summary>
    public void SetProviderToObject(SceneObject target) => target.Get<IngredientsPositionSetter>()!.SetProvider(this);
}
