namespace Playhouse.Gameplay;

public class SwipeFilterData : Asset
{
    /// <summary>Seconds from touching to lifting; a finger that stays longer doesn't swipe.</summary>
    internal float _maxSwipeDuration;

    public float MaxSwipeDuration => _maxSwipeDuration;
}
