using System.Diagnostics;
using Bench.Walks;
using Playhouse.Shell;

namespace Bench.Limits;

/// <summary>The app in a process of its own, from its start to the first picture of the menu.</summary>
internal sealed class FirstFrame : ILimit
{
    public const string Argument = "first-frame";

    public string Name => "from the start to the first picture of the menu";
    public double Max => 1.5;
    public string Unit => "s";

    public double Measure()
    {
        var start = RealTimeApp.InOwnProcess(Argument);
        start.RedirectStandardOutput = true;
        using var app = Process.Start(start)!;
        return double.Parse(app.StandardOutput.ReadToEnd());
    }

    /// <summary>What the other process does: prints its seconds.</summary>
    public static bool Print()
    {
        // The files of earlier starts are there, as for most players.
        using var app = new RealTimeApp(Path.Combine(AppContext.BaseDirectory, "home"));
        app.PlayUntil(() => app.IsIn(GlobalSceneManager.Menu));
        Console.WriteLine((DateTime.Now - Process.GetCurrentProcess().StartTime).TotalSeconds);
        return !app.HasFailed;
    }
}
