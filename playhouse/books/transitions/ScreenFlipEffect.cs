/*
 * Hands the page turn to the ScreenFlip of the scene: PreProcess has it take its pictures, Process
 * turns the page after a short rest, and PostProcess hides the turning pages. The later steps use
 * what PreProcess found, so it has to run first.
 */
using Playhouse.Gameplay;

namespace Playhouse.Books;

/// <summary>The page curls away, or comes back. Without a <see cref="ScreenFlip"/> in the scene the change comes at once.</summary>
public sealed class ScreenFlipEffect : BaseEffect
{
    private const float RestSeconds = 0.1f;

    private ScreenFlip? screenFlip;

    public override void PreProcess(Action onComplete)
    {
        screenFlip = Scenes.Find<ScreenFlip>();
        if (screenFlip == null)
        {
            base.PreProcess(onComplete);
            return;
        }
        // Set before the preparation starts, because its coroutine reads this camera at the end of
        // the frame.
        screenFlip.oldSceneCamera = oldScene?.sceneCamera?.renderCamera;
        if (direction == SceneSwitch.Direction.Forward)
            screenFlip.PrepareForward(() => base.PreProcess(onComplete));
        else
            screenFlip.PrepareBackward(newScene?.sceneCamera?.renderCamera, () => base.PreProcess(onComplete));
    }

    public override void Process(Action onComplete)
    {
        if (screenFlip.Alive() is not { } flip)
        {
            onComplete();
            return;
        }
        // Serves as the sound switch: without an old scene the page turns silently.
        var isTurned = oldScene != null;
        TweenUI.Delay(RestSeconds, () =>
        {
            if (direction == SceneSwitch.Direction.Forward)
                flip.FlipForward(onComplete, isTurned);
            else
                flip.FlipBackward(onComplete, isTurned);
        }).Start(this);
    }

    public override void PostProcess(Action onComplete)
    {
        screenFlip.Alive()?.PostFlip();
        base.PostProcess(onComplete);
    }
}
