namespace Playhouse.Shell;

/// <summary>
/// While the child rests, turns the wheel to a game whose download has ended, if that is out of sight: one after the other.
/// </summary>
internal sealed class ArrivalPresenter : Component
{
    internal MenuScroll _scroll = null!;

    private const float TurnDuration = 1;

    /// <summary>Longer than the celebration of the game before.</summary>
    private const float RestBeforeTurn = 4;

    private ScreenController? _screens;
    private float _rest;

    private bool IsResting =>
        Touches.AreAtRest && Touches.Wheel == default
        && _scroll.ScrollInput.Enabled && _screens is not { IsClear: false } && !GlobalSceneManager.IsChangingScenes;

    protected override void OnStart() => _screens = Scenes.Find<ScreenController>();

    protected override void OnFrame()
    {
        _rest = IsResting ? _rest + Clock.UnscaledFrameTime : 0;
        if (_rest < RestBeforeTurn)
            return;
        _rest = 0;
        Array.Find(_scroll._platformObjects,
            static island => island is { Active: false } && island.Get<ArrivalCelebration>() is { IsDue: true })
            ?.Get<MenuContentView>()!.ScrollToClickedPlatform(null, TurnDuration);
    }
}
