using Playhouse.Services;

namespace Playhouse.Games.ColoringBook;

/// <summary>Keeps the buttons for done and photo in the corners, unless the screen is too narrow for that.</summary>
internal sealed class SystemToolController : Component
{
    internal LayoutRect cameraButton = null!;
    internal LayoutRect saveButton = null!;
    internal Vector2 cameraButtonPosition;
    internal Vector2 saveButtonPosition;

    private const float NarrowAspect = 1.34f;

    protected override void OnStart()
    {
        if (Camera.Main is { Aspect: < NarrowAspect })
            return;
        Place(saveButton, corner: (0, 1), saveButtonPosition);
        Place(cameraButton, corner: (0, 0), cameraButtonPosition);
    }

    public void TapSaveButton() => AppTrackQ7.Current?.SendEventWithThreeParams("done");

    private static void Place(LayoutRect button, Vector2 corner, Vector2 position)
    {
        button.LowerAnchor = button.UpperAnchor = button.Pivot = corner;
        button.AnchoredPosition = position;
    }
}
