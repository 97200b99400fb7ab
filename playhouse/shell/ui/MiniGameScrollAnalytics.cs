using Playhouse.Services;

namespace Playhouse.Shell;

/// <summary>Sits beside what scrolls a game's own menu, and tells analytics once that the child has scrolled it.</summary>
public sealed class MiniGameScrollAnalytics : Component, IBeginDrag
{
    private bool _isSendEvent;

    public void OnBeginDrag(PointerEvent pointer) => SendEventInDoorScroll();

    public void SendEventInDoorScroll()
    {
        if (_isSendEvent)
            return;
        _isSendEvent = true;
        AppTrackQ7.Current?.SendEventInDoorScroll();
    }
}
