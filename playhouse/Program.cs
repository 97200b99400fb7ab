using System.Globalization;
using Playhouse;

const string Title = "Playhouse";
var icon = Path.Combine(AppContext.BaseDirectory, "icon.png");
var device = new DeviceOptions { PackageId = "org.example.playhouse" };
using var instance = new SingleInstance(device);
if (!instance.IsFirst)
{
    SingleInstance.ShowFirst(Title, StartFailure.OpenNoticeIn(CultureInfo.CurrentUICulture));
    return 0;
}
using var log = new LogFile(device);
var host = new HostOptions
{
    Device = device,
    LogFile = log,
    PackSource = ContentLinkReplacer.UnknownPlace,
};
var window = new WindowOptions
{
    Title = Title,
    Icon = icon,
    Background = Color.Parse("#8fd3f4"),
    FailureNotice = StartFailure.NoticeIn(CultureInfo.CurrentUICulture),
    IncompleteNotice = StartFailure.IncompleteNoticeIn(CultureInfo.CurrentUICulture),
    InUseNotice = StartFailure.InUseNoticeIn(CultureInfo.CurrentUICulture),
    NeededPacks = App.NeededPacks,
    NeededFiles = App.NeededFiles,
};
return GameLoop.Run(window, App.Begin, host);
