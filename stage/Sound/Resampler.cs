namespace Stage;

/// <summary>Plays samples faster or slower, along smooth curves through four neighbors.</summary>
internal static class Resampler
{
    /// <summary>Samples that the given number of steps touches.</summary>
    public static int Reach(double offset, double step, int frames) => (int)(offset + (frames - 1) * step) + 4;

    /// <param name="window">Its second sample is the one before or at the offset's place.</param>
    /// <param name="offset">From the second sample on, 0 to 1.</param>
    /// <param name="stereo">Filled; a single channel goes to both sides.</param>
    public static void Run(ReadOnlySpan<float> window, int channels, double offset, double step, Span<float> stereo)
    {
        if (channels == 2 && offset == 0 && step == 1)
            window.Slice(2, stereo.Length).CopyTo(stereo);
        else if (channels == 2)
            RunStereo(window, offset, step, stereo);
        else
            RunMono(window, offset, step, stereo);
    }

    private static void RunMono(ReadOnlySpan<float> window, double offset, double step, Span<float> stereo)
    {
        for (var i = 0; i < stereo.Length / 2; i++)
        {
            var place = offset + i * step;
            var index = (int)place;
            var near = window.Slice(index, 4);
            stereo[2 * i] = stereo[2 * i + 1] = Curve(near[0], near[1], near[2], near[3], (float)(place - index));
        }
    }

    private static void RunStereo(ReadOnlySpan<float> window, double offset, double step, Span<float> stereo)
    {
        for (var i = 0; i < stereo.Length / 2; i++)
        {
            var place = offset + i * step;
            var index = (int)place;
            var near = window.Slice(2 * index, 8);
            var share = (float)(place - index);
            stereo[2 * i] = Curve(near[0], near[2], near[4], near[6], share);
            stereo[2 * i + 1] = Curve(near[1], near[3], near[5], near[7], share);
        }
    }

    private static float Curve(float before, float from, float to, float after, float share)
    {
        var slope = (to - before) / 2;
        var bend = before - 2.5f * from + 2 * to - after / 2;
        var twist = (after - before) / 2 + 1.5f * (from - to);
        return ((twist * share + bend) * share + slope) * share + from;
    }
}
