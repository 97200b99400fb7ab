using System.Globalization;
using Playhouse;

var icon = Path.Combine(AppContext.BaseDirectory, "icon.png");
var host = new HostOptions
{
    Device = new DeviceOptions { PackageId = "org.example.playhouse" },
    PackSource = ContentLinkReplacer.UnknownPlace,
};
var window = new WindowOptions
{
    Title = "Playhouse",
    Icon = icon,
    Background = Color.Parse("#8fd3f4"),
    FailureNotice = StartFailure.NoticeIn(CultureInfo.CurrentUICulture),
};
return GameLoop.Run(window, App.Begin, host);
