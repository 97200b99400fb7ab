/*
 * Turns pages of an opened book to and fro and keeps the longest frame of the curl itself. The
 * host has no window. A turn lasts as long as the player is loading, and only frames that begin
 * well within the flip count.
 */
using System.Diagnostics;
using Director;
using Playhouse;
using Playhouse.Books;
using Playhouse.Core;
using Playhouse.Shell;
using Stage;

namespace Bench.Limits;

/// <summary>The longest frame while pages of a picture book curl away and back. Nothing is drawn.</summary>
internal sealed class CurledFrames : ILimit
{
    public string Name => "a frame while a page curls";
    public double Max => 8;
    public string Unit => "ms in the longest";

    public double Measure()
    {
        using var host = OpenedBook.Begin();
        var reader = new Driver();
        var player = OpenedBook.Open(reader);

        var longest = 0.0;
        // Even turns go forward and odd ones back, so six turns use the same two pages three
        // times.
        for (var turns = 0; turns < 6; turns++)
        {
            if (turns % 2 == 0)
                player.NextPage();
            else
                player.PreviousPage();
            while (player.loading)
            {
                // Asked before the frame runs, since the frame may move the flip on or end it.
                var isCurling = Scenes.Find<PageFlip>() is { Time: > 0.1f and < 0.81f };
                var start = Stopwatch.GetTimestamp();
                reader.Frame();
                if (isCurling)
                    longest = Math.Max(longest, Stopwatch.GetElapsedTime(start).TotalMilliseconds);
            }
        }
        return longest;
    }
}
