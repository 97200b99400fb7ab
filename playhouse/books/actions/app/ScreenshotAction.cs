namespace Playhouse.Books;

/// <summary>Hands a picture of the screen to whoever opened the book.</summary>
public sealed class ScreenshotAction : BaseAction
{
    private bool _isTaking;

    public override void Start()
    {
        base.Start();
        if (!_isTaking && player.playerStoreBinding.onScreenshot != null && scene.sceneCamera?.renderCamera != null)
            Take().Forget();
    }

    private async Task Take()
    {
        _isTaking = true;
        // With all that has changed in this one.
        await Wait.NextFrame;
        var path = Path.Combine(Folders.Cache, "screenshot.jpg");
        var picture = Screen.TakePicture();
        var isWritten = await SafeFile.InBackground(() => SafeFile.Write(path, PictureFile.ToJpeg(picture)));
        _isTaking = false;
        // The reader may have gone on.
        if (scene.Alive()?.SceneObject.ActiveInTree != true)
            return;
        if (isWritten)
        {
            player.playerStoreBinding.onScreenshot?.Invoke(path);
            Complete();
        }
        else
        {
            Log.Warn($"The picture of \"{scene.SceneObject.Name}\" can't be written to {path}");
            Stop();
        }
    }
}
