namespace Playhouse.Gameplay;

/// <summary>Tells of every position that a clamper would change, and moves nothing.</summary>
public sealed class OutOfBoundsDirectionCalculator : Component, IPositionSetter
{
    internal IConditionalValueGetter<Vector3> _valueGetter = null!;

    /// <summary>Raised with the position as it was asked for.</summary>
    internal readonly SceneEvent<Vector2> _directionCalculated = new();

    public void SetPosition(Vector2 position)
    {
        Vector3 asked = position;
        if (_valueGetter.GetValue(asked) != asked)
            _directionCalculated.Raise(position);
    }
}
