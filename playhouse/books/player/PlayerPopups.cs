namespace Playhouse.Books;

// Scenes that open over a page.
public sealed partial class Player
{
    /// <summary>Within which a small child's double tap on the close button may still go on.</summary>
    private const float DoubleTapSeconds = 1;

    private float _popupClosedAt = float.NegativeInfinity;
    private bool _isPopupOpening;

    /// <summary>A popup has just gone: what closed it must not leave the book too, whose button stands in the same corner.</summary>
    internal bool HasJustClosedPopup => Clock.UnscaledTime - _popupClosedAt < DoubleTapSeconds;

    public Scene? GetCurrentPopup() => project == null ? null : CurrentPopup;

    /// <summary>Opens it over the page, which stands still meanwhile. What lay open there closes first.</summary>
    public void ShowPopup(Scene? popup)
    {
        if (project == null || IsChanging || popup?.popup == null || popup == CurrentPopup)
            return;
        if (CurrentPopup != null)
        {
            HidePopup(() => ShowPopup(popup));
            return;
        }
        loading = _isPopupOpening = true;
        hud.popupButtons.SceneObject.Active = false;
        sceneSwitch.ShowPopup(popup, () => CurrentScene?.IsPaused = true, () =>
        {
            CurrentPopup = popup;
            hud.popupButtons.SetEnabled(popup.id);
            loading = _isPopupOpening = false;
        });
    }

    /// <summary>The child closes it. Whoever has won already need not wait for the feast to end.</summary>
    public void HidePopup() => HidePopup(null, complete: CurrentPopup?.popup?.IsWon == true);

    /// <param name="complete">Its game was won.</param>
    public void HidePopup(Action? onComplete, bool complete = false)
    {
        if (project == null || loading || CurrentPopup is not { } popup)
            return;
        loading = true;
        _popupClosedAt = Clock.UnscaledTime;
        if (complete)
            hud.popupButtons.SetPassed(popup.id);
        CurrentPopup = null;
        sceneSwitch.HidePopup(popup, () => CurrentScene?.IsPaused = false, () =>
        {
            loading = false;
            _popupClosedAt = Clock.UnscaledTime;
            UpdatePopupButtons();
            SetGlobalRaycasterScene(CurrentScene);
            TellOpener(popup, complete);
            onComplete?.Invoke();
        });
    }

    /// <summary>
    /// Escape does what the close button does. Pressed twice, or while a popup opens, it doesn't reach whoever would leave the book.
    /// </summary>
    protected override void OnFrame()
    {
        if (((CurrentPopup != null && !loading) || _isPopupOpening || HasJustClosedPopup) && Touches.TakeBack())
            HidePopup();
    }

    private void TellOpener(Scene popup, bool complete)
    {
        var openers = CurrentScene?.allSceneActions.OfType<PopupAction>().Where(action => action.sceneId == popup.id).ToArray() ?? [];
        var opener = Array.Find(openers, static action => action.isActive)
            ?? (complete ? Array.Find(openers, static action => action.isOwed) : null);
        if (opener is not { } action)
            return;
        if (complete)
            action.Complete();
        else
            action.Stop();
        action.InvokeRelations("Close");
    }

    /// <summary>They lie over pages alone.</summary>
    private void UpdatePopupButtons() => hud.popupButtons.SceneObject.Active = IsHudWanted && CurrentPopup == null;
}
