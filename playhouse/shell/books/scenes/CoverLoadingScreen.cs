namespace Playhouse.Shell;

/// <summary>Leaves the loading screen over a shelf until it shows its covers. Those that only a server has come in sight.</summary>
internal sealed class CoverLoadingScreen : Component
{
    internal CoversData _covers = null!;
    internal BaseStore _store = null!;

    /// <summary>Real seconds after which it lifts, whatever is missing.</summary>
    private const float Timeout = 1;

    private bool IsReady => _store.IsInitData && !_covers.IsReading;

    protected override void OnWake() => GlobalSceneManager.Instance.SelfInitializeScreen = true;

    protected override void OnStart() => StartCoroutine(Lift());

    private IEnumerator<Wait> Lift()
    {
        var latest = Clock.UnscaledTime + Timeout;
        // By then all books have asked for their covers, too.
        yield return Wait.RealSeconds(LoadingFade.Rest);
        yield return Wait.Until(() => IsReady || Clock.UnscaledTime > latest);
        Signals.Get<ToggleLoadingScreenSignal>().Dispatch(false);
    }
}
