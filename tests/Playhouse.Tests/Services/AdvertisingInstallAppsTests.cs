/*
 * Follows one app from the opening of its store page, to check that it is remembered as a task
 * while the app is still missing.
 */
using Playhouse.Services;

namespace Playhouse.Tests.Services;

public sealed class AdvertisingInstallAppsTests
{
    [Fact]
    public void The_store_page_of_an_app_is_remembered_until_the_app_is_here()
    {
        using var host = new TestHost();
        var installed = new List<string>();
        Signals.Get<AppInstalledSignal>().AddListener(installed.Add);
        host.Root.Add("Apps", new AdvertisingInstallApps());
        host.Frame();
        // At the start each app of the list is signalled once.
        Assert.Equal(InstalledAppChecker.AppIdCheck.Select(app => app.Id), installed);

        var awaited = installed[1];
        Signals.Get<OpeningStoreSignal>().Dispatch(awaited);
        host.Play(5);
        // Just the app in the middle, whose store page was opened, is awaited.
        Assert.Equal([false, true, false], installed.Select(AdvertisingInstallApps.GetTaskIsActive));
        Assert.False(AdvertisingInstallApps.GetAppIsWasBeenInstalled(awaited));
        // No further signal came while the app was awaited.
        Assert.Equal(3, installed.Count);
    }
}
