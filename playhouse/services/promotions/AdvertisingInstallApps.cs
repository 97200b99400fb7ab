/*
 * Keeps two stored flags for a package: whether it was found installed, and whether it is awaited
 * because its store page was opened. All packages are looked up at the start and whenever the app
 * resumes. Opening a store page also starts a slow loop that looks for the awaited ones until none
 * is left. Both ways store the result before they dispatch AppInstalledSignal, so a listener that
 * asks GetAppIsWasBeenInstalled gets the new answer.
 */
namespace Playhouse.Services;

/// <summary>Knows which of the publisher's other apps are on this device, and waits for those whose store page was opened.</summary>
public sealed class AdvertisingInstallApps : Component
{
    private Coroutine? _check;

    private static Prefs.Data Store => Prefs.Load("user-prefs-advertising");

    protected override void OnEnable() => ListenUntilDisabled(Signals.Get<OpeningStoreSignal>(), AwaitApp);

    protected override void OnStart() => CheckInstalledAppsWithoutTasks();

    protected override void OnPause(bool paused)
    {
        if (!paused)
            CheckInstalledAppsWithoutTasks();
    }

    /// <summary>It was there when it was last looked for.</summary>
    public static bool GetAppIsWasBeenInstalled(string? package) => Store.Get(InstalledKey(package), false);

    /// <summary>Its store page was opened, and it hasn't appeared yet.</summary>
    public static bool GetTaskIsActive(string package) => Store.Get(TaskKey(package), false);

    public static void SetTaskIsActive(string package, bool isActive) => Store.Save(TaskKey(package), isActive);

    public static void CheckInstalledAppsWithoutTasks()
    {
        foreach (var (_, package) in InstalledAppChecker.AppIdCheck)
        {
            if (package == "")
                continue;
            Store.Save(InstalledKey(package), InstalledAppChecker.CheckInstallApp(package));
            // Dispatched for a package that is absent too, so here the signal means "looked up":
            // the stored flag tells the result.
            Signals.Get<AppInstalledSignal>().Dispatch(package);
        }
    }

    private void AwaitApp(string package)
    {
        if (package != "")
            SetTaskIsActive(package, true);
        // One loop is enough, as it reads the awaited packages from the store: stopping the old
        // one forgets none of them.
        _check?.Stop();
        _check = StartCoroutine(CheckAwaitedApps());
    }

    private static IEnumerator<Wait> CheckAwaitedApps()
    {
        bool isAwaiting;
        do
        {
            // A package that is found still counts as awaited in its pass, so the loop ends only
            // after a whole pass without any task.
            isAwaiting = false;
            foreach (var (_, package) in InstalledAppChecker.AppIdCheck)
            {
                // Spreads the lookups, one package a second: with 5 packages a pass takes about 5
                // seconds.
                yield return Wait.Seconds(1);
                if (!GetTaskIsActive(package))
                    continue;
                isAwaiting = true;
                var isInstalled = InstalledAppChecker.CheckInstallApp(package);
                Store.Save(InstalledKey(package), isInstalled);
                if (!isInstalled)
                    continue;
                SetTaskIsActive(package, false);
                Signals.Get<AppInstalledSignal>().Dispatch(package);
            }
        }
        while (isAwaiting);
    }

    private static string InstalledKey(string? package) => package + "_isInstalled";

    private static string TaskKey(string package) => package + "_taskIsActive";
}
