using Playhouse.Gameplay;

namespace Playhouse.Games.Cooking;

/// <summary>Permits while the screen is touched, or only while it isn't.</summary>
public sealed class OnTouchFilter : Component, IFilterBehaviour
{
    internal bool _isPermittedOnTouch = true;

    public bool IsPermitted() => IsOnTouch() == _isPermittedOnTouch;

    public bool IsOnTouch() => Touches.Count > 0;
}
