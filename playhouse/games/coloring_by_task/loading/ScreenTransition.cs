using Playhouse.Gameplay;

namespace Playhouse.Games.ColoringByTask;

/// <summary>Closes over the screen that is shown, and opens over the next one once that is ready.</summary>
internal sealed class ScreenTransition : SoleComponent<ScreenTransition>
{
    /// <summary>Seconds in which the cover closes and opens.</summary>
    private const float ClosingTime = 0.2f;
    private const float OpeningTime = 0.3f;

    /// <summary>Covers everything.</summary>
    internal UiGroup _cover = null!;
    internal AssetReferenceDispatcher _request = null!;

    private Tween? _motion;
    private string? _coming;
    private string? _following;

    /// <summary>The screen to which it leads; null while one is shown.</summary>
    public string? Destination => _following ?? _coming;

    protected override void OnWake() => Publish();

    /// <summary>Leads to another screen. If one is on its way already, this one follows it at once.</summary>
    /// <param name="screen">The key of its template.</param>
    public void LeadTo(string screen)
    {
        if (_coming == null)
            Request(screen, ClosingTime);
        else if (_coming != screen)
            _following = screen;
    }

    public void Open()
    {
        _coming = null;
        if (_following is { } next)
            Request(next, closingTime: 0);
        else
            Fade(0, OpeningTime);
    }

    private void Request(string screen, float closingTime)
    {
        (_coming, _following) = (screen, null);
        Fade(1, closingTime).OnDone(() => _request.Dispatch(screen));
    }

    private Tween Fade(float alpha, float seconds)
    {
        _motion?.Kill();
        _cover.TakesPointers = alpha > 0;
        return _motion = _cover.FadeTo(alpha, seconds).BoundTo(this);
    }
}
