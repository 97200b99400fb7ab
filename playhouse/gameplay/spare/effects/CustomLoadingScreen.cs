namespace Playhouse.Gameplay;

/// <summary>
/// A cover that fades by the <see cref="UiGroup"/> on its object. It counts as showing when it is made: its scene calls
/// <see cref="Stop"/> first.
/// </summary>
public sealed class CustomLoadingScreen : Component
{
    private const float ComingTime = 0.1f;
    private const float GoingTime = 1;

    private UiGroup? _canvasGroup;
    private bool _holdsPointers;
    private bool _isActive = true;

    // Not taken at waking: a cover that starts switched off is stopped before it ever woke.
    private UiGroup Group =>
        _canvasGroup ??= Get<UiGroup>() ?? throw new InvalidOperationException($"{this} needs an UiGroup on its object");

    protected override void OnDestroy() => TweenUI.Stop(_canvasGroup);

    /// <summary>Does nothing until the cover has gone entirely.</summary>
    /// <param name="disableEventSystem">Nothing answers pointers until <see cref="Stop"/>.</param>
    public void Play(bool disableEventSystem)
    {
        if (_isActive)
            return;
        _isActive = true;
        if (disableEventSystem)
            (_holdsPointers, Pointers.Enabled) = (true, false);
        Group.Alpha = 0;
        SceneObject.Active = true;
        Fade(0, 1, ComingTime);
    }

    /// <summary>Pointers work again at once, while the cover still fades.</summary>
    public void Stop()
    {
        if (_holdsPointers)
            (_holdsPointers, Pointers.Enabled) = (false, true);
        Fade(1, 0, GoingTime).OnComplete(Vanish);
    }

    private TweenUI.Base Fade(float from, float to, float seconds)
    {
        TweenUI.Stop(Group);
        return TweenUI.Value(seconds).From(from).To(to).OnUpdate(alpha => Group.Alpha = alpha).Start(Group);
    }

    private void Vanish()
    {
        SceneObject.Active = false;
        GarbageCollector.RunInBackground();
        _isActive = false;
    }
}
