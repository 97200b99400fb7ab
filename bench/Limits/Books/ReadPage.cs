/*
 * Gives the mean time of 600 frames of the page that LivelyPage writes, with the pointer sent once
 * to the middle and never pressed.
 */
using System.Diagnostics;
using Stage;

namespace Bench.Limits;

/// <summary>A full page of a picture book, with a mouse that rests on it.</summary>
internal sealed class ReadPage : ILimit
{
    /// <summary>
    /// Seconds played before the clock starts, so that the page's first frames stay out of the
    /// mean.
    /// </summary>
    private const float WarmUp = 2;
    private const int Frames = 600;

    public string Name => $"a page with {LivelyPage.Meshes} meshes, {LivelyPage.Moving} of them moving, read aloud";
    public double Max => 1;
    public string Unit => "ms a frame";

    public double Measure()
    {
        using var page = new PlayedPage(LivelyPage.Write());
        page.Send(PointerInputKind.Move, (960, 540));
        page.Play(WarmUp);

        var start = Stopwatch.GetTimestamp();
        for (var i = 0; i < Frames; i++)
            page.Frame();
        return Stopwatch.GetElapsedTime(start).TotalMilliseconds / Frames;
    }
}
