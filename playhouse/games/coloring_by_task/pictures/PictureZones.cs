using System.Globalization;

namespace Playhouse.Games.ColoringByTask;

/// <summary>What the packer has found out about a picture's zones, in the order in which they are drawn.</summary>
internal static class PictureZones
{
    /// <summary>Reads what <see cref="Write"/> has made.</summary>
    /// <exception cref="FormatException">It is damaged.</exception>
    public static IReadOnlyList<PictureZone> Read(string text) =>
        [.. text.Split('\n', StringSplitOptions.RemoveEmptyEntries).Select(ReadZone)];

    /// <summary>Makes the file that lies in the pack: a line for each zone.</summary>
    public static string Write(IEnumerable<PictureZone> zones) => string.Concat(zones.Select(static zone => string.Create(
        CultureInfo.InvariantCulture,
        $"{zone.Color} {zone.LabelX:0.#} {zone.LabelY:0.#} {zone.Width:0.#} {zone.Height:0.#}\n")));

    private static PictureZone ReadZone(string line) => line.Split(' ') is [var color, var x, var y, var width, var height]
        ? new PictureZone(color, Number(x), Number(y), Number(width), Number(height))
        : throw new FormatException($"\"{line}\" is no zone of a picture");

    private static float Number(string text) => float.Parse(text, CultureInfo.InvariantCulture);
}
