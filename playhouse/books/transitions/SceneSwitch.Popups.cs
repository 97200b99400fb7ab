/*
 * Opens and closes a scene over the page as chains of callbacks: load, activate, open the camera
 * and start, then close the camera, deactivate and unload. Fullscreen scenes go through a
 * ScreenFadeEffect, while the others come with the project's HUD scene around them, if it has one.
 * Both ways fade the page's sound against that of the popup, and the book's accelerometer is off
 * while the popup is open.
 */
namespace Playhouse.Books;

// How scenes open over a page, and close again.
public sealed partial class SceneSwitch
{
    /// <summary>The parameter of the player's mix for the volume of scenes over a page.</summary>
    internal const string PopupVolume = "popupVolume";

    /// <param name="onMiddle">The page is covered.</param>
    public void ShowPopup(Scene scene, Action onMiddle, Action onComplete)
    {
        // A scene without a popup is left alone, and neither callback runs.
        if (scene.popup == null)
            return;
        scene.InitChildren();
        player.flipBook?.cameraControl.accelerometerEnabled = false;
        FadeAudio(player.audioMixer, SceneVolume, 0);
        if (scene.fullscreen)
        {
            var effect = Fade(null, scene, Direction.Forward);
            // The effect spans the load: PreProcess ends before loading begins, and Process waits
            // until the camera has opened and onMiddle has run. The scene starts only after
            // PostProcess.
            effect.PreProcess(() => player.assetsManager.Load(scene, () => Open(() => effect.Process(() => effect.PostProcess(Start)))));
            return;
        }
        LoadHUDPopup(() => player.assetsManager.Load(scene, () =>
        {
            // The buttons around it come first, and lie as it wants them.
            if (scene.sceneCamera is { } camera)
                scene.Orientations.Orientation = camera.screenOrientation;
            OpenHUDPopup();
            Open(Start);
        }));

        void Open(Action then)
        {
            Activate(scene);
            FadeAudio(player.audioMixer, PopupVolume, 1);
            OpenCamera(scene, () =>
            {
                onMiddle();
                then();
            });
        }

        void Start()
        {
            scene.StartPlaying();
            onComplete();
        }
    }

    /// <param name="onMiddle">The page is about to be seen.</param>
    public void HidePopup(Scene scene, Action onMiddle, Action onComplete)
    {
        // Null for fullscreen scenes too, as ShowPopup opens those without the HUD scene.
        var around = scene.fullscreen ? null : player.project.hudPopupScene;
        around?.sceneCamera?.HidePopup(null);
        FadeAudio(player.audioMixer, PopupVolume, 0);
        if (scene.fullscreen)
        {
            var effect = Fade(scene, player.CurrentScene, Direction.Backward);
            effect.PreProcess(() => CloseCamera(scene, () =>
            {
                Deactivate(scene);
                player.flipBook?.cameraControl.accelerometerEnabled = true;
                UncoverPage();
                player.assetsManager.Unload(scene, () => effect.Process(() => effect.PostProcess(onComplete)));
                player.assetsManager.MemoryCleanup();
            }));
            return;
        }
        // Unlike the fullscreen case, onMiddle and the page's sound come before the camera closes,
        // not after.
        UncoverPage();
        CloseCamera(scene, () =>
        {
            Deactivate(scene);
            if (around != null)
            {
                around.SceneObject.Active = false;
                player.assetsManager.Unload(around, null);
            }
            player.flipBook?.cameraControl.accelerometerEnabled = true;
            player.assetsManager.Unload(scene, onComplete);
            player.assetsManager.MemoryCleanup();
        });

        void UncoverPage()
        {
            onMiddle();
            // A book that was shut stays silent.
            FadeAudio(player.audioMixer, SceneVolume, player.flipBook?.IsShut == true ? 0 : 1);
        }
    }

    /// <summary>
    /// Wakes the actions only once the scene object is active. It doesn't start the scene;
    /// ShowPopup and Begin call StartPlaying when the change is over.
    /// </summary>
    private static void Activate(Scene scene)
    {
        scene.PreparePlaying();
        scene.SceneObject.Active = true;
        scene.AwakeActions();
    }

    private static void Deactivate(Scene scene)
    {
        scene.StopPlaying();
        scene.SceneObject.Active = false;
    }

    /// <summary>
    /// Without a camera there is nothing to wait for, so the callback runs at once; if it didn't,
    /// the chain in ShowPopup would stop here.
    /// </summary>
    private static void OpenCamera(Scene scene, Action onComplete)
    {
        if (scene.sceneCamera is { } camera)
            camera.OpenPopup(onComplete);
        else
            onComplete();
    }

    private static void CloseCamera(Scene scene, Action onComplete)
    {
        if (scene.sceneCamera is { } camera)
            camera.HidePopup(onComplete);
        else
            onComplete();
    }

    private ScreenFadeEffect Fade(Scene? from, Scene? to, Direction direction)
    {
        // GetEffect hands out one cached effect per type, which Switch uses too, so both scenes
        // and the direction have to be set anew before PreProcess.
        var effect = GetEffect<ScreenFadeEffect>();
        effect.oldScene = from;
        effect.newScene = to;
        effect.direction = direction;
        return effect;
    }

    /// <summary>
    /// Calls back at once when the project has no HUD scene, since ShowPopup loads the popup itself
    /// in that callback.
    /// </summary>
    private void LoadHUDPopup(Action onComplete)
    {
        if (player.project.hudPopupScene is not { } scene)
        {
            onComplete();
            return;
        }
        scene.InitChildren();
        player.assetsManager.Load(scene, onComplete);
    }

    /// <summary>The buttons around a scene, which come with it.</summary>
    private void OpenHUDPopup()
    {
        if (player.project.hudPopupScene is not { } scene)
            return;
        Activate(scene);
        scene.sceneCamera?.OpenPopup(null);
    }
}
