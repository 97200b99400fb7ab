/*
 * Shows the star at the start if RateUs allows it, and hides it when DiscardStarSignal comes. Two
 * saved flags outlast the run: IsStarShown lets the star return whatever the game count,
 * IsStarDiscarded keeps it away.
 */
namespace Playhouse.Shell;

/// <summary>The menu's star, which offers a rating until a grown-up has followed it once.</summary>
public class RateStar : Component
{
    internal SceneObject?[] _starParts = [];
    internal Animator _animator = null!;

    protected override void OnEnable() => ListenUntilDisabled(Signals.Get<DiscardStarSignal>(), DiscardStarButton);

    protected override void OnStart()
    {
        // A missing RateUs gives null, which also ends here; the parts then stay as the scene set
        // them.
        if (RateUs.Instance?.CanShowRateStarButton() != true)
            return;
        Show();
        RatePrefs.IsStarShown = true;
    }

    /// <summary>Takes the star away for good.</summary>
    public virtual void DiscardStarButton()
    {
        if (RatePrefs.IsStarDiscarded)
            return;
        RatePrefs.IsStarDiscarded = true;
        Hide();
    }

    public virtual void Show()
    {
        SetVisible(true);
        _animator.Reset();
    }

    public virtual void Hide() => SetVisible(false);

    private void SetVisible(bool isVisible)
    {
        foreach (var part in _starParts)
            part.Alive()?.Active = isVisible;
        _animator.Enabled = isVisible;
    }
}
