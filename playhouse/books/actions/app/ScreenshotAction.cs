/*
 * Start adds a component to the camera that shows the scene, and Update waits for it to finish. A
 * written picture is handed over by its path before "Complete"; a failed write leads to "Stop".
 */
namespace Playhouse.Books;

/// <summary>Hands a picture of the screen to whoever opened the book.</summary>
public sealed partial class ScreenshotAction : BaseAction
{
    /// <summary>Null while none is on its way.</summary>
    internal MakeScreenshot? makeScreenshot;

    public override void Start()
    {
        base.Start();
        if (makeScreenshot == null && player.playerStoreBinding.onScreenshot != null && scene.sceneCamera?.ShownBy is { } camera)
            makeScreenshot = camera.SceneObject.Add(new MakeScreenshot { path = Path.Combine(Folders.Cache, "screenshot.jpg") });
    }

    public override void StopPlaying()
    {
        makeScreenshot?.DestroyComponent();
        makeScreenshot = null;
    }

    public override void Update()
    {
        if (makeScreenshot is not { isDone: true } made)
            return;
        // Clears the field before the callback and the exits, so that a Start from there can take
        // another picture.
        StopPlaying();
        if (made.isWritten)
        {
            player.playerStoreBinding.onScreenshot?.Invoke(made.path);
            Complete();
        }
        else
        {
            Log.Warn($"The picture of \"{scene.SceneObject.Name}\" can't be written to {made.path}");
            Stop();
        }
    }
}
