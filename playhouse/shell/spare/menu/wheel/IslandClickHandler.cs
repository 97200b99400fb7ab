namespace Playhouse.Shell;

/// <summary>A tap brings the island that it belongs to to the front, and then something happens.</summary>
public sealed class IslandClickHandler : Component, IPointerClick
{
    /// <summary>The island to bring to the front; by default the one above it.</summary>
    internal MenuContentView? _contentPlatform;
    internal readonly SceneEvent _onClickEvent = new();

    public void OnPointerClick(PointerEvent pointer)
    {
        // A turn of its own would cut the opening one short, and that alone frees the wheel for fingers.
        if ((_contentPlatform ?? SceneObject.GetAbove<MenuContentView>()) is { CanTap: true } platform)
            platform.ScrollToClickedPlatform(_onClickEvent.Raise);
    }
}
