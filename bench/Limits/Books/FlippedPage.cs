/*
 * Takes the mean time of frames in which the cover shows a page partly turned. Write makes a 3d
 * book of four like pages, and Measure switches from page to page, playing frames until the player
 * has stopped loading.
 */
using System.Diagnostics;
using Playhouse.Core;
using Playhouse.Tests.Books;
using Stage;

namespace Bench.Limits;

/// <summary>Whole frames in which a page of a book on the table turns. Nothing is drawn.</summary>
internal sealed class FlippedPage : ILimit
{
    private const int Pages = 4;

    public string Name => "a frame while a page of a book on the table turns";
    public double Max => 1.5;
    public string Unit => "ms a frame";

    public double Measure()
    {
        using var page = new PlayedPage(Write());
        var (player, cover) = (page.Player, page.Player.flipBook!.cover);
        var (frames, time) = (0, 0.0);
        // Sixteen turns: four times through the book. The remainder leads from index 3 back to 0,
        // so one turn in four goes from the last page to the first.
        for (var turn = 0; turn < 4 * Pages; turn++)
        {
            player.SwitchToPage((player.GetCurrentPageIndex() + 1) % Pages);
            while (player.loading)
            {
                var start = Stopwatch.GetTimestamp();
                page.Frame();
                // At 0 or 1 no page is on its way, so such a frame adds neither to the time nor to
                // the count, which keeps the mean from being thinned by idle frames.
                if (cover.pagesProgress is 0 or 1)
                    continue;
                frames++;
                time += Stopwatch.GetElapsedTime(start).TotalMilliseconds;
            }
        }
        return time / frames;
    }

    private static PlayedBookFolder Write()
    {
        var folder = new PlayedBookFolder { Project = { ["type"] = "3d" } }.Add("page.png", PlayedBookFolder.Picture());
        folder.Write([.. Enumerable.Range(0, Pages).Select(static _ => new Table
        {
            ["type"] = "read_page",
            ["left_page"] = "page",
            ["right_page"] = "page",
        })]);
        return folder;
    }
}
