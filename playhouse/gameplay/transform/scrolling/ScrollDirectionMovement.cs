namespace Playhouse.Gameplay;

/// <summary>Eases towards a target by one step for each call, and keeps within bounds.</summary>
public sealed class ScrollDirectionMovement : Component, IPositionSetter
{
    /// <summary>The share of the way in a second.</summary>
    internal float _moveMultiplier = 0.3f;

    /// <summary>Gives the nearest position that is allowed; null allows all.</summary>
    internal IConditionalValueGetter<Vector3>? _valueGetter;
    internal ScrollableData _scrollableData = null!;

    public void SetPosition(Vector2 position)
    {
        Vector2 place = Transform.Position;
        Vector2 target = _scrollableData.GetCurrentDirectionValues(place, position);
        Vector3 next = Calc.Lerp(place, target, Clock.FrameTime * _moveMultiplier);
        Transform.Position = _valueGetter?.GetValue(next) ?? next;
    }
}
