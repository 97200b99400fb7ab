/*
 * Keeps its count by listening: a shown screen adds one, a hidden one takes one away, and hiding
 * all sets it to zero. After each single step it dispatches a signal of its own, so others can
 * follow the count without asking. Static callers reach the scene's controller through Instance,
 * which is null when there is none alive.
 */
namespace Playhouse.Shell;

/// <summary>Counts the screens that lie over the scene, and knows the ids and the click that all games use.</summary>
public sealed class UIController : Component
{
    private static readonly PerRun<UIController?> _instance = new();

    internal ScreenInternalID parentGateNumberID = ScreenIds.ParentGate;
    internal ScreenInternalID parentGateNumberNonCloseID = ScreenIds.ParentGateWithoutClose;
    internal ScreenInternalID ratePopupID = ScreenIds.RateGate;
    internal ScreenInternalID deletePopupID = ScreenIds.DeleteWarning;
    internal ScreenInternalID connectionPopupID = ScreenIds.ConnectionAlert;
    internal ScreenInternalID diskSpaceAlertID = ScreenIds.DiskSpaceAlert;
    internal ScreenInternalID restorePasswordMessageID = ScreenIds.AccountMessage;
    internal ScreenInternalID exitPopupID = ScreenIds.Exit;
    internal SoundClip? clickSound;

    /// <summary>
    /// Never below zero, as CountDown stops there.
    /// </summary>
    private int _activeScreensCount;

    /// <summary>The controller of the current scene.</summary>
    public static UIController? Instance => _instance.Value.Alive();

    public bool HasActiveScreens => _activeScreensCount > 0;

    protected override void OnWake() => _instance.Value = this;

    protected override void OnEnable()
    {
        // Shows and hides that come while this is disabled go uncounted.
        ListenUntilDisabled(Signals.Get<ScreenShowedSignal>(), CountUp);
        ListenUntilDisabled(Signals.Get<HideActiveScreenSignal>(), CountDown);
        ListenUntilDisabled(Signals.Get<HideAllScreensSignal>(), ResetScreenCount);
    }

    public static void PlayClickSound() => Instance?.clickSound?.PlayOnce();

    /// <summary>Raises no signal.</summary>
    public void ResetScreenCount() => _activeScreensCount = 0;

    /// <summary>
    /// Leaves the count alone; the signal carries true to show and false to hide.
    /// </summary>
    public void ShowProcessingScreen() => Signals.Get<ShowProcessingSignal>().Dispatch(true);

    public void HideProcessingScreen() => Signals.Get<ShowProcessingSignal>().Dispatch(false);

    private void CountUp()
    {
        // Counted before dispatching, so a listener to the first screen already finds
        // HasActiveScreens true.
        _activeScreensCount++;
        Signals.Get<ActiveScreenCountIncrementedSignal>().Dispatch();
    }

    private void CountDown()
    {
        // A hide at zero is dropped without a signal. At -1, the next screen shown would only
        // bring the count to 0 and seem absent.
        if (!HasActiveScreens)
            return;
        _activeScreensCount--;
        Signals.Get<ActiveScreenCountDecrementedSignal>().Dispatch();
    }
}
