using Playhouse.Gameplay;

namespace Playhouse.Games.ColoringByTask;

/// <summary>Pops its balloon when a finger is drawn over it that came down elsewhere.</summary>
internal sealed class SwipePopper : Component, IPointerEnter
{
    public void OnPointerEnter(PointerEvent pointer)
    {
        if (pointer.IsDown)
            Get<BalloonPop>()!.Pop();
    }
}
