namespace Stage;

internal sealed class TimeWait(float seconds, bool isReal) : Wait
{
    // 60 frames are one second, however the sums round.
    private const double Tolerance = 1e-4;

    internal override double Begin(HostClock clock) => Now(clock) + seconds;

    internal override bool IsOver(HostClock clock, double due) => Now(clock) >= due - Tolerance;

    private double Now(HostClock clock) => isReal ? clock.PlayTime : clock.GameTime;
}
