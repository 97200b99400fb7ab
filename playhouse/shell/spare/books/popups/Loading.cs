/*
 * Show activates the object and fades it in; Hide fades it out and deactivates it at the end. Both
 * go through Fade, which stops the earlier tween so that only one writes the alpha. A call that
 * finds the object already in the wanted state returns without invoking its callback.
 */
using Playhouse.Gameplay;

namespace Playhouse.Shell;

/// <summary>Fades its object in over its neighbors, and out again, while something loads.</summary>
public sealed class Loading : Component
{
    private const float Seconds = 0.2f;

    internal UiGroup canvasGroup = null!;

    private TweenUI.Base? tween;

    protected override void OnDestroy() => tween?.Stop();

    public void Show(Action? onComplete)
    {
        if (SceneObject.Active)
            return;
        Transform.MoveToFront();
        SceneObject.Active = true;
        Fade(from: 0, to: 1, onComplete);
    }

    public void Hide(Action? onComplete)
    {
        if (!SceneObject.Active)
            return;
        // Starts from the present alpha, so hiding in the middle of the fade-in makes no jump.
        Fade(canvasGroup.Alpha, to: 0, () =>
        {
            SceneObject.Active = false;
            onComplete?.Invoke();
        });
    }

    private void Fade(float from, float to, Action? onComplete)
    {
        tween?.Stop();
        tween = TweenUI.Value(Seconds).From(from).To(to).OnUpdate(alpha => canvasGroup.Alpha = alpha).OnComplete(onComplete).Start(this);
    }
}
