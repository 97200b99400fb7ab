namespace Playhouse.Games.ColoringByTask;

/// <summary>Reads what the pack tells of a picture.</summary>
internal static class PackedPicture
{
    public static IReadOnlyList<PictureZone> ZonesOf(string name) =>
        PictureZones.Read(Content.Text($"{ColoringByTaskGame.Pack}/{name}-zones") ?? "");

    /// <summary>Each once. A color's place in this list is the number that its paint and its zones share.</summary>
    public static List<string> ColorsOf(IEnumerable<PictureZone> zones) => [.. zones.Select(static zone => zone.Color).Distinct()];
}
