/*
 * Writes a picture book's page into a folder, as a table of nodes and of actions that run on them.
 * Actions reach nodes only by id, so the ids given in Leaf and Text must agree with those in Taps,
 * Reading and Movement. Pictures and sound are added before the table, which names them by key
 * without the extension.
 */
using Playhouse.Core;
using Playhouse.Tests.Books;
using Stage;

namespace Bench.Fixtures;

/// <summary>A page of a picture book as full as they come, with a text that is read aloud.</summary>
internal static class LivelyPage
{
    /// <summary>
    /// Counts the text's mesh too, so Write makes 199 leaves.
    /// </summary>
    public const int Meshes = 200;
    /// <summary>
    /// The first leaves, ids 100 to 149, are both moved and listed for taps. More than Meshes - 1
    /// would name ids that no leaf has.
    /// </summary>
    public const int Moving = 50;

    private const int Corners = 48;
    private const int Words = 30;

    // The scene is number 1.
    private const int FirstId = 100;
    /// <summary>
    /// Below FirstId, so that no leaf can get the same id.
    /// </summary>
    private const int TextId = 10;

    public static PlayedBookFolder Write()
    {
        var folder = new PlayedBookFolder()
            .Add("leaf.webp", PlayedBookFolder.Picture(64))
            .Add("words.webp", PlayedBookFolder.Picture(64))
            .Add("voice.wav", PlayedBookFolder.Sound(seconds: 60));
        folder.Write(new Table
        {
            ["type"] = "scene2d",
            ["nodes"] = new List<object?>([.. Enumerable.Range(0, Meshes - 1).Select(Leaf), Text(), Camera()]),
            ["actions"] = new List<object?>([Taps(), Reading(), .. Enumerable.Range(0, Moving).Select(Movement)]),
        });
        return folder;
    }

    /// <summary>
    /// Rows of 20, 2.4 apart; number / 20 drops the remainder. Leaf 47 stands in column 7 of row 2,
    /// at (-6.2, -6.2), with size 3.
    /// </summary>
    private static Table Leaf(int number) => new()
    {
        ["id"] = FirstId + number,
        ["position"] = new Vector3(number % 20 * 2.4f - 23, number / 20 * 2.4f - 11),
        ["components"] = new Table { ["mesh"] = Shape(size: 1 + number % 3) },
    };

    private static Table Shape(int size)
    {
        // Corners on a circle of radius 1, 7.5 degrees apart. The uvs come from these unscaled
        // points, moved from -1..1 to 0..1, so a leaf of any size shows the same part of the
        // picture.
        var outline = Enumerable.Range(0, Corners).Select(corner => Quaternion.AboutZ(corner * 360f / Corners) * Vector3.Right).ToArray();
        return new Table
        {
            ["materials"] = Materials("leaf"),
            ["vertices"] = outline.Select(corner => corner * size).ToArray(),
            ["uv0"] = outline.Select(corner => (Vector2)(corner + Vector3.One) / 2).ToArray(),
            ["indices"] = new List<object?>
            {
                Enumerable.Range(1, Corners - 2).SelectMany(corner => new[] { 0, corner, corner + 1 }).ToArray(),
            },
        };
    }

    private static Table Text()
    {
        // Each word is a quad with four vertices of its own, all carrying the word's number in
        // uv1. Word 2 has vertices 8 to 11 and is timed from 1 to 1.4 seconds; the last word ends
        // at 14.9, within the 60 seconds of sound.
        var words = Enumerable.Range(0, Words);
        var text = new Table
        {
            ["shader"] = "Karaoke",
            ["materials"] = Materials("words"),
            ["vertices"] = words.SelectMany(word => new Vector3[] { (word, 0), (word, 1), (word + 0.9f, 1), (word + 0.9f, 0) }).ToArray(),
            ["uv1"] = words.SelectMany(word => Enumerable.Repeat(new Vector2(word, 0), 4)).ToArray(),
            ["indices"] = new List<object?>
            {
                words.SelectMany(word => new[] { 0, 1, 2, 2, 3, 0 }.Select(corner => word * 4 + corner)).ToArray(),
            },
        };
        var timings = words.Select(word => (object?)new Table { ["from"] = word * 0.5f, ["to"] = word * 0.5f + 0.4f }).ToList();
        return new Table
        {
            ["id"] = TextId,
            ["components"] = new Table
            {
                ["mesh"] = text,
                ["audio"] = new Table { ["key"] = "voice" },
                ["karaoke"] = new Table { ["timings"] = timings },
            },
        };
    }

    public static Table Camera() =>
        new() { ["position"] = new Vector3(0, 0, -20), ["components"] = new Table { ["camera"] = new Table() } };

    private static List<object?> Materials(string picture) => [new Table { ["key"] = picture }];

    private static Table Taps() => new()
    {
        ["type"] = "TapTween",
        ["autostart"] = true,
        ["objects"] = Enumerable.Range(FirstId, Moving).ToArray(),
    };

    private static Table Reading() => new() { ["type"] = "Karaoke", ["autostart"] = true, ["object"] = TextId };

    /// <summary>
    /// Even numbers turn and odd ones shift, so the moving leaves are split evenly between both
    /// kinds.
    /// </summary>
    private static Table Movement(int number) => new()
    {
        ["type"] = "Transform",
        ["autostart"] = true,
        ["objects"] = new[] { FirstId + number },
        ["transform_type"] = number % 2 == 0 ? "rotation" : "position",
        ["target_vector"] = new Vector3(0, 1, 1),
        ["is_offset"] = true,
        ["loop"] = true,
        ["ping_pong"] = true,
        ["time"] = 1f,
    };
}
