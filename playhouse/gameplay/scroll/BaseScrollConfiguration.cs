namespace Playhouse.Gameplay;

/// <summary>How a scroll in the world is laid out and how it feels. Distances are world units in a row, degrees on a wheel.</summary>
public sealed class BaseScrollConfiguration : Component
{
    internal ScrollType _scrollType;
    internal float _clampSpeedValue;
    internal float _clampDragValue;
    internal float _clampInertiaDelayValue;
    internal float _inertiaRestriction;
    internal int _countObjectsCreatedBeforeCurrent = 3;
    internal float _hideObjectBorderPosition = 10;
    internal float _distanceObjectsValue = 5;
    internal bool isScrollInfinite;
    internal bool isScrollSnapping;
    internal Ease _animationCurveEase = Ease.OutQuad;
    internal float _snapAnimationDurationClampValue;
    internal bool isScrollShouldResizing;
    internal float _objectMinSizeValue;
    internal float _objectMaxSizeValue;
    internal bool _selfInitialize = true;

    public ScrollType ScrollType => _scrollType;

    /// <summary>
    /// From the finger's speed to that of the throw. When it equals the drag's factor, the throw goes on as the finger went.
    /// </summary>
    public float ClampSpeedValue => _clampSpeedValue;

    /// <summary>The factor from the finger's way to the content's. On a wheel, 57.3 / radius keeps things under the finger.</summary>
    public float ClampDragValue => _clampDragValue;

    /// <summary>Seconds that a throw lasts for each unit of its speed.</summary>
    public float ClampInertiaDelayValue => _clampInertiaDelayValue;

    /// <summary>The highest speed of a throw, as a distance a frame.</summary>
    public float InertiaRestriction => _inertiaRestriction;

    public int CountObjectsCreatedBeforeCurrent => _countObjectsCreatedBeforeCurrent;

    /// <summary>Objects farther than this from the center are switched off.</summary>
    public float HideObjectBorderPosition => _hideObjectBorderPosition;

    /// <summary>The distance of two neighbors. It takes only values above 0.</summary>
    public float DistanceObjectsValue
    {
        get => _distanceObjectsValue;
        set
        {
            if (value > 0)
                _distanceObjectsValue = value;
        }
    }

    /// <summary>How a throw loses its speed, and how a wheel snaps.</summary>
    public Ease AnimationCurveEase => _animationCurveEase;

    /// <summary>Seconds that a snap lasts for each unit of its way.</summary>
    public float SnapAnimationDurationClampValue => _snapAnimationDurationClampValue;

    public float ObjectMinSizeValue => _objectMinSizeValue;

    public float ObjectMaxSizeValue => _objectMaxSizeValue;

    /// <summary>Without it, the scroll waits for <see cref="BaseScroll.Initialize"/>.</summary>
    public bool SelfInitialize => _selfInitialize;
}
