namespace Stage;

/// <summary>Keeps frames on a grid of 60 a second. All times are in seconds.</summary>
/// <param name="now">When the first frame is due.</param>
internal struct FramePacer(double now)
{
    private double _due = now;

    /// <summary>When the next frame may begin.</summary>
    /// <param name="displayWaits">The display keeps the time; but a covered window is shown without waiting.</param>
    public readonly double Earliest(bool displayWaits) => displayWaits ? _due - HostClock.SteadyFrame * 0.2 : _due;

    /// <summary>A frame begins; answers how much time it covers. Small delays are caught up, so that movements stay even.</summary>
    public float Begin(double now, bool displayWaits)
    {
        var late = now - _due;
        if (late > HostClock.SteadyFrame / 2)
        {
            _due = now + HostClock.SteadyFrame;
            return (float)(HostClock.SteadyFrame + late);
        }
        // Displays run a little faster or slower than they say: the grid leans towards them, too slowly to hide real delays.
        _due += HostClock.SteadyFrame + (displayWaits ? late * 0.1 : 0);
        return HostClock.SteadyFrame;
    }
}
