using System.Runtime.InteropServices;

namespace Stage;

/// <summary>
/// Ends the game as if its window were closed when the system asks for it. Some systems ask twice at once as a user logs out, but whoever
/// asks again a second later doesn't want to wait.
/// </summary>
internal sealed class EndSignals : IDisposable
{
    /// <summary>In seconds.</summary>
    private const double Patience = 1;

    private readonly PosixSignalRegistration[] _registrations;
    private double? _firstAsked;

    public EndSignals() => _registrations =
    [
        .. new[] { PosixSignal.SIGINT, PosixSignal.SIGTERM, PosixSignal.SIGHUP }
            .Select(signal => PosixSignalRegistration.Create(signal, Answer)),
    ];

    /// <summary>Before there is one, the program ends at once.</summary>
    public Host? Host { get; set; }

    public void Dispose()
    {
        foreach (var registration in _registrations)
            registration.Dispose();
    }

    private void Answer(PosixSignalContext context)
    {
        if (Host == null)
            return;
        var now = Host.Clock.RealTime;
        _firstAsked ??= now;
        context.Cancel = now - _firstAsked < Patience;
        Host.End();
    }
}
