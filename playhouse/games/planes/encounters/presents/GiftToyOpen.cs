namespace Playhouse.Games.Planes;

/// <summary>Tells its scene that a gift was tapped, and when to show what is in it.</summary>
public sealed class GiftToyOpen : Component, IPointerClick
{
    internal SceneEvent _onGiftOpen = new();
    internal SceneEvent _onShowGift = new();

    /// <summary>What lies on the gift opens nothing.</summary>
    public void OnPointerClick(PointerEvent pointer)
    {
        if (pointer.Hit?.Name == SceneObject.Name)
            _onGiftOpen.Raise();
    }

    /// <summary>Called by the clip that opens the gift.</summary>
    public void ShowGift() => _onShowGift.Raise();

    public void DisableThisObject() => SceneObject.Active = false;
}
