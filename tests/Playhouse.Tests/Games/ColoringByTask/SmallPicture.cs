/*
 * Builds pictures for tests from a line of zone names, without loading any content. Make turns
 * each name into a zone with its own sprite, label and reactions and lists them in one container
 * in the given order, so tests can reach a zone by its index. NumberOf links zones to paints, as
 * its numbers are the identifiers that Paints hands out.
 */
using Playhouse.Gameplay;
using Playhouse.Games.ColoringByTask;

namespace Playhouse.Tests.Games.ColoringByTask;

/// <summary>A picture whose zones are named after their paints: "red1", "red2", "blue1".</summary>
internal static class SmallPicture
{
    private static readonly string[] _paints = ["red", "blue", "green", "yellow", "pink", "brown"];

    public static SceneObject Make(string zones)
    {
        var picture = new SceneObject("Picture");
        var container = new ColoringZonesContainer();
        foreach (var name in zones.Split(' ', StringSplitOptions.RemoveEmptyEntries))
            container.ColoringZones.Add(AddZone(picture, name));
        picture.Add(container);
        return picture;
    }

    public static PaintColorButtonValueType[] Paints(int count) =>
        [.. Enumerable.Range(0, count).Select(i => new PaintColorButtonValueType(new Color(0.1f * i, 0, 0), i))];

    /// <summary>
    /// The digit at the end is cut off first, so "red1" and "red2" both give 0 and "blue1" gives 1.
    /// A name that is not in the list gives -1.
    /// </summary>
    public static int[] NumberOf(string paint) => [Array.IndexOf(_paints, paint.TrimEnd('1', '2', '3'))];

    private static ColoringZone AddZone(SceneObject picture, string name)
    {
        var sprite = new SpriteRenderer();
        var zone = new ColoringZone
        {
            ZoneIdentifier = new IdentifiersData(NumberOf(name)),
            ZoneColor = Color.Parse("#102030"),
            SpriteRenderers = [sprite],
            ZoneExerciseTransform = picture.Add("Place", at: (2, 1)).Transform,
            ZoneExerciseText = new Label(),
        };
        picture.Add("Label", zone.ZoneExerciseText);
        var reactions = new TaskActionVisualizer();
        // A correct action paints the zone, which the reactions would not do by themselves.
        reactions._correctAction.Add(zone.DrawZone);
        zone.ZoneTransform = picture.Add(name, sprite, zone, new TaskActionInvoker(), reactions).Transform;
        return zone;
    }
}
