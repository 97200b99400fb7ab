/*
 * Times frames in which a held pointer drags a text box. Write makes a page with one box of 200
 * words, and Measure presses, waits a moment and then sends one move before each frame. The mean
 * covers sending the move as well as the frame.
 */
using System.Diagnostics;
using Playhouse.Core;
using Playhouse.Tests.Books;
using Stage;

namespace Bench.Limits;

/// <summary>A finger pulls a long text up and down, which moves the letters and sets none of them anew.</summary>
internal sealed class ScrolledText : ILimit
{
    private const int Words = 200;
    private const int Frames = 600;

    /// <summary>Pixels by which the finger moves in a frame.</summary>
    private const float Way = 5;

    public string Name => $"scrolling a text of {Words} words";
    public double Max => 0.5;
    public string Unit => "ms a frame";

    public double Measure()
    {
        using var page = new PlayedPage(Write());
        var place = new Vector2(960, 300);
        page.Send(PointerInputKind.Down, place);
        page.Play(0.2f);
        var start = Stopwatch.GetTimestamp();
        for (var i = 0; i < Frames; i++)
        {
            // Sixty frames one way and sixty back: the pointer goes from 300 to 600 and returns,
            // five times in 600 frames, so it never drifts away from its start.
            place += (0, i / 60 % 2 == 0 ? Way : -Way);
            page.Send(PointerInputKind.Move, place);
            page.Frame();
        }
        return Stopwatch.GetElapsedTime(start).TotalMilliseconds / Frames;
    }

    private static PlayedBookFolder Write()
    {
        // The words are cut from one string and have 2 to 8 letters in turn, which gives lines of
        // mixed lengths and the same text in every run.
        var text = new Table
        {
            ["content"] = string.Join(' ', Enumerable.Range(0, Words).Select(static word => "feathers"[..(2 + word % 7)])),
            ["size"] = new Vector2(600, 400),
            ["has_background"] = true,
            ["rounded_corners"] = true,
        };
        var folder = new PlayedBookFolder();
        folder.Write(new Table
        {
            ["type"] = "scene2d",
            ["nodes"] = new List<object?> { new Table { ["components"] = new Table { ["ui_text"] = text } }, LivelyPage.Camera() },
        });
        return folder;
    }
}
