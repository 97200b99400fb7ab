/*
 * Turns the app's signals, pause and quit callbacks and logged exceptions into analytics events.
 * AnalyticCompositor calls InitComponent once all components of the object are collected; that
 * call fetches the stores, the EventParams and the senders which the handlers use later. OnEnable
 * ties signals to the handlers, and Launch runs the start sequence. Most events go to the Doruz
 * sender alone, while the current version and the first launch go through the compositor to every
 * sender. A sender that is missing is null, and its events are dropped silently.
 */
namespace Playhouse.Services;

/// <summary>Sends the events of the app's life: its starts, updates, pauses, exceptions and its end.</summary>
public class AppTrack : Component, IAnalyticComponent
{
    private AnalyticCompositor? _compositor;
    private UserPreferencesAnalytics _prefs = null!;
    private EventParams _params = null!;
    private SynchronizationContext _gameThread = null!;

    protected IAnalyticComplex? DoruzComplex { get; private set; }

    protected IAnalyticComplex? AmplitudeComplex { get; private set; }

    public virtual void InitComponent(AnalyticCompositor compositor)
    {
        // A second run would hook HearLog to the log again, and each exception would then be sent
        // twice.
        if (_compositor != null)
        {
            Log.Warn("AppTrack is already initialized");
            return;
        }
        _compositor = compositor;
        _prefs = compositor.PrefsAnalytics;
        _params = Get<EventParams>()!;
        DoruzComplex = compositor.ReceiveComponent<IAnalyticComplex>(complex => complex.TypeAnalytics == AnalyticsType.Doruz);
        // FindComplex stays silent when there is no such sender, whereas ReceiveComponent above
        // would log a warning.
        AmplitudeComplex = compositor.FindComplex(AnalyticsType.Amplitude);
        // Captured on the thread that runs the setup, so that HearLog can tell workers from it and
        // post back to it.
        _gameThread = SynchronizationContext.Current!;
        Host.Current.Log.Written += HearLog;
    }

    protected override void OnEnable()
    {
        ListenUntilDisabled(Signals.Get<AppLaunchSignal>(), Launch);
        ListenUntilDisabled(Signals.Get<AppUpdateSignal>(), SendCurrentVersion);
        ListenUntilDisabled(Signals.Get<InvokeSendCurrentVersion>(), SendCurrentVersion);
        ListenUntilDisabled(Signals.Get<InvokeSendAppInstall>(), SendAppInstall);
        ListenUntilDisabled(Signals.Get<InvokeSendCohort>(), SendCohort);
        ListenUntilDisabled(Signals.Get<InvokeSendStartVersion>(), SendStartVersion);
        ListenUntilDisabled(Signals.Get<InvokeSendStartSession>(), SendStartSession);
        ListenUntilDisabled(Signals.Get<InvokeSendAppStatus>(), SendAppStatus);
        ListenUntilDisabled(Signals.Get<InvokeSendInstalledAppEvent>(), SendInstalledApps);
    }

    protected override void OnPause(bool paused)
    {
        if (paused)
            SaveStores();
        SendAppStatus(paused ? ConstantsAnalytics.AppPause : ConstantsAnalytics.AppResume);
    }

    protected override void OnQuit()
    {
        SaveStores();
        SendAppStatus(ConstantsAnalytics.QuitApp);
    }

    /// <summary>
    /// The log belongs to the host and would go on calling this component after its end.
    /// </summary>
    protected override void OnDestroy() => Host.Current.Log.Written -= HearLog;

    private void Launch()
    {
        // The flag is set even without an Amplitude sender, so these properties are offered only
        // until the first launch that gets here.
        if (!_prefs.SetUserProperties)
        {
            AmplitudeComplex?.SetUserProperties(_params.GetUserPropertyParams());
            _prefs.SetUserProperties = true;
        }
        // In session 1 the install, cohort, start version and installed apps come before the
        // session start; in session 2 only the session start remains of these.
        if (UserPreferences.Session == 1)
        {
            SendAppInstall();
            SendCohort();
            SendStartVersion();
            SendInstalledApps();
        }
        if (!_prefs.HasLaunched)
        {
            // Set before the event goes out, and kept by the save at the end of Launch.
            _prefs.LaunchFirstTime = Clock.UtcNow.UnixTime();
            _compositor?.SendEvent(ConstantsAnalytics.LaunchFirstTime);
        }
        AmplitudeComplex?.SetUserProperty("sessions", UserPreferences.Session);
        SendStartSession();
        _prefs.Save();
    }

    private void SendAppInstall() => DoruzComplex?.SendEvent(ConstantsAnalytics.AppInstall, _params.GetInstallEventParams());

    private void SendCohort() => DoruzComplex?.SendEvent(ConstantsAnalytics.Cohort, _params.GetCohortEventParams());

    private void SendStartVersion() => DoruzComplex?.SendEvent(ConstantsAnalytics.StartVersion, _params.GetStartVersionEventParams());

    private void SendInstalledApps()
    {
        // One event for each listed app found on the device, so none at all when nothing is
        // installed.
        foreach (var app in InstalledAppChecker.AppIdCheck)
            if (InstalledAppChecker.CheckInstallApp(app.Id))
                DoruzComplex?.SendEvent(ConstantsAnalytics.IsInstalledOurApp, _params.GetInstalledAppParams(app));
    }

    private void SendStartSession() => DoruzComplex?.SendEvent(ConstantsAnalytics.StartSession, _params.GetStartSessionEventParams());

    private void SendCurrentVersion()
    {
        // The property goes first because Doruz copies the stored user properties into each record
        // it makes, and so the event already carries it.
        _compositor?.SetUserProperty(ConstantsAnalytics.CurrentVersion, _params.GetCurrentVersionPropertyParams());
        _compositor?.SendEvent(ConstantsAnalytics.CurrentVersion, _params.GetCurrentVersionEventParams());
    }

    private void SendAppStatus(string status) => DoruzComplex?.SendEvent(status, _params.GetAppStatusParams());

    private void SaveStores()
    {
        _prefs.Save();
        Prefs.Save();
    }

    /// <summary>
    /// Workers write to the log too, and may not touch the stores. All else is sent inside this call, where the log
    /// keeps a failure from coming back as the next exception.
    /// </summary>
    private void HearLog(LogEntry entry)
    {
        // Warnings, and errors without an exception object, are passed over. Doruz relies on this
        // when it logs a failed upload as a warning.
        if (entry is not { Level: LogLevel.Error, Error: { } error })
            return;
        if (SynchronizationContext.Current == _gameThread)
            SendException(entry.Text, error);
        else
            _gameThread.Post(_ => SendException(entry.Text, error), null);
    }

    /// <summary>
    /// An exception that was never thrown has no stack trace, and is sent with an empty one.
    /// </summary>
    private void SendException(string text, Exception error) =>
        DoruzComplex?.SendEvent(ConstantsAnalytics.Exception, _params.GetErrorEventParams(text, error.StackTrace ?? ""));
}
