namespace Playhouse.Games.ColoringByTask;

/// <summary>Reads what the pack tells of a picture.</summary>
internal static class PackedPicture
{
    public static IReadOnlyList<PictureZone> ZonesOf(string name) =>
        PictureZones.Read(Content.Text($"{ColoringByTaskGame.Pack}/{name}-zones") ?? "");

    /// <summary>Lists each color once. Its index is the number that the paint and its zones share.</summary>
    public static List<string> ColorsOf(IEnumerable<PictureZone> zones) => [.. zones.Select(static zone => zone.Color).Distinct()];
}
