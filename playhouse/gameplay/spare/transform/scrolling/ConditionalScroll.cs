namespace Playhouse.Gameplay;

/// <summary>Hands a position on as its getter answers it, such as within bounds.</summary>
public sealed class ConditionalScroll : Component, IPositionSetter
{
    internal IConditionalValueGetter<Vector3> _positionGetter = null!;
    internal readonly SceneEvent<Vector2> _displacePosition = new();

    public void SetPosition(Vector2 position) => _displacePosition.Raise(_positionGetter.GetValue(position));
}
