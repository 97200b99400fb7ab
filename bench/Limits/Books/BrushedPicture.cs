/*
 * Times frames in which a held pointer paints a coloring page. Write builds a book with one
 * picture and three actions that start by themselves: they set the color, set the brush and turn
 * coloring on. Measure presses the pointer down, lets the page run for a moment, and then sends
 * one move before each timed frame. The result is the mean over all strokes, with sending the move
 * included.
 */
using System.Diagnostics;
using Playhouse.Core;
using Playhouse.Tests.Books;
using Stage;

namespace Bench.Limits;

/// <summary>Whole frames in which a quick finger paints on a picture that fills most of its page.</summary>
internal sealed class BrushedPicture : ILimit
{
    private const int Strokes = 200;

    /// <summary>Pixels by which the finger moves in a frame.</summary>
    private const float Way = 100;
    /// <summary>
    /// Goes both into the brush of the written page and into the name, which tells the diameter: 2
    /// * 50 = 100 px.
    /// </summary>
    private const float Radius = 50;

    public string Name => $"a stroke of {Way} px with a brush of {2 * Radius} px on a picture of 1024 x 768";
    public double Max => 2;
    public string Unit => "ms a frame";

    public double Measure()
    {
        using var page = new PlayedPage(Write());
        var place = new Vector2(960, 180);
        page.Send(PointerInputKind.Down, place);
        page.Play(0.2f);
        var start = Stopwatch.GetTimestamp();
        for (var i = 0; i < Strokes; i++)
        {
            // The direction turns by 15 degrees a frame, so 24 moves of 100 px close a ring about
            // 770 px wide. From (960, 180) it stays between about 180 and 940 in height, and 200
            // strokes go round a little over eight times.
            place += (Vector2)(Quaternion.AboutZ(i * 15) * Vector3.Right) * Way;
            page.Send(PointerInputKind.Move, place);
            page.Frame();
        }
        return Stopwatch.GetElapsedTime(start).TotalMilliseconds / Strokes;
    }

    private static PlayedBookFolder Write()
    {
        var folder = new PlayedBookFolder().Add("cloth.webp", PictureFile.ToPng(new Bitmap(1024, 768)));
        // A flat rectangle of two triangles, 36 x 27 units. That is 4 : 3 like the bitmap of 1024
        // x 768, so the picture is not stretched. The Coloring action below finds it by its node's
        // id, 10.
        var cloth = new Table
        {
            ["materials"] = new List<object?> { new Table { ["key"] = "cloth" } },
            ["vertices"] = new Vector3[] { (-18, -13.5f), (18, -13.5f), (18, 13.5f), (-18, 13.5f) },
            ["uv0"] = new Vector2[] { (0, 0), (1, 0), (1, 1), (0, 1) },
            ["indices"] = new List<object?> { new[] { 0, 1, 2, 0, 2, 3 } },
        };
        folder.Write(new Table
        {
            ["type"] = "scene2d",
            ["nodes"] = new List<object?>
            {
                new Table { ["id"] = 10, ["components"] = new Table { ["mesh"] = cloth } },
                LivelyPage.Camera(),
            },
            ["actions"] = new List<object?>
            {
                new Table { ["type"] = "SetColor", ["autostart"] = true, ["color"] = new Color32(242, 100, 90) },
                new Table { ["type"] = "SetBrush", ["autostart"] = true, ["radius"] = Radius, ["hardness"] = 5f },
                new Table { ["type"] = "Coloring", ["autostart"] = true, ["brush"] = true, ["objects"] = new[] { 10 } },
            },
        });
        return folder;
    }
}
