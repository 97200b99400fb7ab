namespace Playhouse.Gameplay;

/// <summary>Permits while the game takes several fingers at once, or while it takes only one.</summary>
public sealed class MultitouchCheker : Component, IFilterBehaviour
{
    internal bool _permitForMultitouch;

    public bool IsPermitted() => Touches.MultiTouch == _permitForMultitouch;
}
