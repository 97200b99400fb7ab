namespace Playhouse.Gameplay;

/// <summary>Permits only what is quick enough for a swipe, however short its way.</summary>
public sealed class SwipeFilterByDuration : Component, IConditionFilterBehaviour<Vector2>
{
    internal SwipeFilterData _swipeData = null!;

    private float _swipeStartTime;

    /// <summary>A finger comes down, wherever that is.</summary>
    public void SetCondition(Vector2 condition) => _swipeStartTime = Clock.Time;

    public bool IsPermitted() => Clock.Time - _swipeStartTime < _swipeData.MaxSwipeDuration;
}
