using System.Diagnostics;
using System.Runtime.InteropServices;

namespace Director;

/// <summary>This program once more, in a process of its own.</summary>
internal static class OwnProcess
{
    private static readonly string? _extension = OperatingSystem.IsWindows() ? ".exe" : null;

    /// <summary>It runs with the app's settings of the runtime, such as those of its collector.</summary>
    public static ProcessStartInfo With(params IEnumerable<string> arguments) => Of(typeof(OwnProcess).Assembly.Location, arguments);

    /// <summary>Another program, with the same settings.</summary>
    public static ProcessStartInfo Of(string program, params IEnumerable<string> arguments)
    {
        var dotnet = Path.Combine(RuntimeEnvironment.GetRuntimeDirectory(), "..", "..", "..", "dotnet" + _extension);
        // A self-contained copy starts by itself.
        if (!File.Exists(dotnet))
            return new ProcessStartInfo(Path.ChangeExtension(program, _extension), arguments);
        var settings = Path.Combine(AppContext.BaseDirectory, "Playhouse.runtimeconfig.json");
        return new ProcessStartInfo(dotnet, ["exec", "--runtimeconfig", settings, program, .. arguments]);
    }
}
