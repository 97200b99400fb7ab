namespace Playhouse.Shell;

/// <summary>Lets the play button of the ride in the middle sink under the finger.</summary>
public sealed class AttractionTapBehavior : Component, IPointerDown, IPointerUp, IPointerClick
{
    internal SpriteRenderer playButton = null!;
    internal Sprite defaultStateSprite = null!;
    internal Sprite clickedStateSprite = null!;
    internal Attraction attraction = null!;

    public void OnPointerDown(PointerEvent pointer)
    {
        if (attraction.isInFocus && PopupManager.GetBakStackSize() == 0)
            playButton.Sprite = clickedStateSprite;
    }

    /// <summary>Lets the button go, also when the finger has drawn the ride out of the middle.</summary>
    public void OnPointerUp(PointerEvent pointer) => playButton.Sprite = defaultStateSprite;

    public void OnPointerClick(PointerEvent pointer) => Log.Info("Click event!");
}
