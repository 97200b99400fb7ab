using Playhouse.Gameplay;

namespace Playhouse.Books;

/// <summary>
/// Turns pages that are pictures of the screen: forward the old one curls away from the new page, backward a picture of the new one
/// comes over that of the old.
/// </summary>
public sealed class ScreenFlip : Component
{
    private const float TurnSeconds = 0.75f;

    // Where the fold enters the picture, and where it has left it.
    private const float Begin = 0.1f;
    private const float End = 0.81f;

    /// <summary>For this many frames the page that comes back is alive, until all its things are where they belong.</summary>
    private const int LiveFrames = 3;

    /// <summary>Sees the pages that turn; its object is there only while they do.</summary>
    internal Camera renderCamera = null!;

    /// <summary>The page that goes, below a layer that comes and goes with it.</summary>
    internal PageFlip forward = null!;

    internal PageFlip backward = null!;

    /// <summary>The old picture behind the page that comes back.</summary>
    internal RawImage backwardImage = null!;

    internal SoundSource flipSound = null!;
    internal Player player = null!;

    /// <summary>The camera of the page that goes, without the HUD. Null to take a picture of the whole screen.</summary>
    internal Camera? oldSceneCamera;

    internal Camera? backwardSceneCamera;

    internal Texture? texture;
    internal Texture? renderTexture;

    public void PrepareForward(Action onComplete) => StartCoroutine(PrepareForwardEnum(onComplete));

    public IEnumerator<Wait> PrepareForwardEnum(Action onComplete)
    {
        yield return Wait.EndOfFrame;
        MakeCurrentScreenshot();
        forward.Time = 0;
        forward.texture = texture;
        Show(forward);
        // The old page lets go of its drawings only once its picture lies over it.
        yield return Wait.NextFrame;
        onComplete();
    }

    /// <param name="camera">Sees the page that comes back.</param>
    public void PrepareBackward(Camera? camera, Action onComplete)
    {
        backwardSceneCamera = camera;
        StartCoroutine(PrepareBackwardEnum(onComplete));
    }

    public IEnumerator<Wait> PrepareBackwardEnum(Action onComplete)
    {
        yield return Wait.EndOfFrame;
        renderTexture ??= new Texture(Screen.Width, Screen.Height) { Name = "page that comes back", IsOpaque = true };
        backwardSceneCamera.Alive()?.Target = renderTexture;
        backward.texture = renderTexture;
        MakeCurrentScreenshot();
        backward.Time = 1;
        backwardImage.Texture = texture;
        Show(backward);
        yield return Wait.NextFrame;
        onComplete();
    }

    public void FlipForward(Action onComplete, bool playSound)
    {
        PlaySound(playSound);
        TweenUI.Value(TurnSeconds).From(Begin).To(End)
            .OnUpdate(time => forward.Time = time)
            .OnComplete(() =>
            {
                LetGo();
                onComplete();
            })
            .Start(this);
    }

    public void FlipBackward(Action onComplete, bool playSound)
    {
        PlaySound(playSound);
        var first = Clock.FrameCount;
        TweenUI.Value(TurnSeconds).From(End).To(Begin)
            .OnUpdate(time =>
            {
                backward.Time = time;
                if (Clock.FrameCount - first > LiveFrames)
                    ShowOnScreenAgain();
            })
            .Ease(TweenUI.EaseType.easeOutQuad)
            .OnComplete(() =>
            {
                LetGo();
                onComplete();
            })
            .Start(this);
    }

    /// <summary>The new page is seen again, and no picture.</summary>
    public void PostFlip()
    {
        renderCamera.SceneObject.Active = false;
        forward.SceneObject.Parent!.Active = false;
        backward.SceneObject.Parent!.Active = false;
    }

    public void MakeCurrentScreenshot()
    {
        texture?.Dispose();
        texture = new Texture(Screen.Width, Screen.Height) { Name = "page that goes", IsOpaque = true };
        if (oldSceneCamera.Alive() is { IsRunning: true } camera)
            camera.DrawInto(texture);
        else
            Screen.DrawInto(texture);
    }

    protected override void OnDestroy()
    {
        TweenUI.Stop(this);
        LetGo();
    }

    private void Show(PageFlip page)
    {
        renderCamera.SceneObject.Active = true;
        page.SceneObject.Parent!.Active = true;
    }

    private void PlaySound(bool isWanted)
    {
        if (!isWanted || flipSound.Clip == null || !player.audioManager.Get(AudioManager.Effects))
            return;
        flipSound.Volume = player.audioManager.SoundFXVolume;
        flipSound.Play();
    }

    private void ShowOnScreenAgain()
    {
        backwardSceneCamera.Alive()?.Target = null;
        backwardSceneCamera = null;
    }

    private void LetGo()
    {
        ShowOnScreenAgain();
        oldSceneCamera = null;
        texture?.Dispose();
        renderTexture?.Dispose();
        texture = renderTexture = forward.texture = backward.texture = backwardImage.Texture = null;
    }
}
