namespace Playhouse.Shell;

/// <summary>Tells of taps on its collider, and on those below it.</summary>
public sealed class ItemClickHandler : Component, IPointerClick
{
    internal readonly SceneEvent ItemClicked = new();

    public void OnPointerClick(PointerEvent pointer) => ItemClicked.Raise();
}
