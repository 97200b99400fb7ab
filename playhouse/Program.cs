using Playhouse;

var icon = Path.Combine(AppContext.BaseDirectory, "icon.png");
var host = new HostOptions { Device = new DeviceOptions { PackageId = "org.example.playhouse" } };
return GameLoop.Run(new WindowOptions { Title = "Playhouse", Icon = icon }, App.Begin, host);
