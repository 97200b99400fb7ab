using System.Diagnostics;
using Director;
using Playhouse;
using Playhouse.Core;
using Playhouse.Shell;
using Stage;

namespace Bench.Limits;

/// <summary>The page of a picture book on which the most is led, met and copied: somebody swims from fish to fish.</summary>
internal sealed class SwumSea : ILimit
{
    private const int Frames = 900;

    public string Name => "a picture book's sea, with a swimmer among its fish";
    public double Max => 1.5;
    public string Unit => "ms a frame";

    public double Measure()
    {
        using var host = OpenedBook.Begin();
        var reader = new Driver();
        var player = OpenedBook.Open(reader, book: 2);
        player.SwitchToPage("sea");
        reader.PlayUntil(() => player is { loading: false, CurrentScene: { } page } && page.data.Get("name", "") == "sea");
        reader.Play(1);

        var start = Stopwatch.GetTimestamp();
        for (var frame = 0; frame < Frames; frame++)
        {
            // From one to the next, with a new way before the last one ends.
            if (frame % 60 == 0)
                reader.Tap((frame % 120 == 0 ? 1150 : 900, frame % 180 == 0 ? 800 : 500));
            reader.Frame();
        }
        return Stopwatch.GetElapsedTime(start).TotalMilliseconds / Frames;
    }
}
