using Playhouse.Gameplay;

namespace Playhouse.Books;

/// <summary>Opens scenes over a page, one at a time, and closes them again. The page stands still meanwhile.</summary>
internal sealed class PlayerPopups(Player player, PageButtons pageButtons)
{
    /// <summary>Within which a small child's double tap on the close button may still go on.</summary>
    private const float DoubleTapSeconds = 1;

    private float _closedAt = float.NegativeInfinity;

    /// <summary>For whoever taps on for longer. It guards only the way out of the book: whoever goes on to a page is heard.</summary>
    private TapGuard? _exitGuard;

    private bool _isOpening;

    /// <summary>Null while one opens or closes, too.</summary>
    public Scene? Current { get; private set; }

    private bool HasJustClosed => Clock.UnscaledTime - _closedAt < DoubleTapSeconds;

    /// <summary>What lies open already closes first.</summary>
    public void Show(Scene? popup)
    {
        if (player.project == null || player.IsChanging || popup?.popup == null || popup == Current)
            return;
        if (Current != null)
        {
            Hide(() => Show(popup), isWon: false);
            return;
        }
        player.loading = _isOpening = true;
        player.hud.popupButtons.SceneObject.Active = false;
        player.sceneSwitch.ShowPopup(popup, () => player.CurrentScene?.IsPaused = true, () =>
        {
            Current = popup;
            player.hud.popupButtons.SetEnabled(popup.id);
            player.loading = _isOpening = false;
        });
    }

    public void Hide(Action? onComplete, bool isWon)
    {
        if (player.project == null || player.loading || Current is not { } popup)
            return;
        player.loading = true;
        _closedAt = Clock.UnscaledTime;
        _exitGuard ??= player.SceneObject.Add("ExitGuard").Add(new TapGuard());
        _exitGuard.Restart();
        if (isWon)
            player.hud.popupButtons.SetPassed(popup.id);
        Current = null;
        player.sceneSwitch.HidePopup(popup, () => player.CurrentScene?.IsPaused = false, () =>
        {
            player.loading = false;
            _closedAt = Clock.UnscaledTime;
            pageButtons.UpdatePopupButtons();
            player.SetGlobalRaycasterScene(player.CurrentScene);
            TellOpener(popup, isWon);
            onComplete?.Invoke();
        });
    }

    /// <summary>It goes with the book, at once.</summary>
    public void Leave()
    {
        var popup = Current;
        Current = null;
        popup?.StopPlaying();
    }

    /// <inheritdoc cref="Player.AllowsExit"/>
    public bool AllowsExit(PointerEvent pointer) => !HasJustClosed && _exitGuard?.AllowsClick(pointer) != false;

    /// <summary>
    /// Escape does what the close button does. Pressed twice, or while a popup opens, it doesn't reach whoever would leave the book.
    /// </summary>
    public void FollowEscape()
    {
        if (!Touches.BackWentDown)
            return;
        var isOpen = (Current != null && !player.loading) || _isOpening;
        if ((isOpen || HasJustClosed || _exitGuard?.AllowsBackKey == false) && Touches.TakeBack())
            player.HidePopup();
    }

    private void TellOpener(Scene popup, bool isWon)
    {
        var actions = player.CurrentScene?.allSceneActions.OfType<PopupAction>() ?? [];
        var openers = actions.Where(action => action.sceneId == popup.id).ToArray();
        var opener = Array.Find(openers, static action => action.isActive)
            ?? (isWon ? Array.Find(openers, static action => action.isOwed) : null);
        if (opener is not { } action)
            return;
        if (isWon)
            action.Complete();
        else
            action.Stop();
        action.InvokeRelations("Close");
    }
}
