using System.Diagnostics;
using System.Globalization;
using Playhouse;
using Playhouse.Shell;
using Stage;

namespace Bench.Limits;

/// <summary>The app in a process of its own, from its start to the first picture of the menu.</summary>
internal sealed class FirstFrame : ILimit
{
    public const string Argument = "first-frame";

    public string Name => "from the start to the first picture of the menu";
    public double Max => 2;
    public string Unit => "s";

    public double Measure()
    {
        var start = new ProcessStartInfo(Environment.ProcessPath!, Argument) { RedirectStandardOutput = true };
        if (Path.GetFileNameWithoutExtension(start.FileName) == "dotnet")
            start.Arguments = $"\"{typeof(FirstFrame).Assembly.Location}\" {Argument}";
        using var app = Process.Start(start)!;
        var printed = app.StandardOutput.ReadToEnd();
        return double.Parse(printed.Split('\n', StringSplitOptions.RemoveEmptyEntries)[^1], CultureInfo.InvariantCulture);
    }

    /// <summary>What the other process does: prints its seconds.</summary>
    public static void Print()
    {
        using var window = new GameWindow(new WindowOptions { Offscreen = true });
        // The files of earlier starts are there, as for most players.
        var home = Path.Combine(AppContext.BaseDirectory, "home");
        using var host = new Host(new HostOptions { Window = window, Device = new DeviceOptions { HomeFolder = home } });
        host.Log.ToConsole = false;
        App.Begin();
        while (Scenes.Active.Entry.Key != GlobalSceneManager.Menu)
            host.Frame();
        host.Frame();
        var seconds = (DateTime.Now - Process.GetCurrentProcess().StartTime).TotalSeconds;
        Console.WriteLine(seconds.ToString(CultureInfo.InvariantCulture));
    }
}
