namespace Playhouse.Games.ColoringBook;

/// <summary>Lets the button on its object change between window and full screen.</summary>
internal sealed class FullScreenButtonController : Component
{
    protected override void OnStart() => Get<Button>()!.Clicked.Add(OnButtonClick);

    public void OnButtonClick() => ThisDevice.FullScreen = !ThisDevice.FullScreen;
}
