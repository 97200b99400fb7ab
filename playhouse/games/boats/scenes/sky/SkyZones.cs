namespace Playhouse.Games.Boats;

/// <summary>Where on the way the time of the day changes, and where there is a sky of another color.</summary>
internal static class SkyZones
{
    public const float NightBegins = 640;

    private const float DayBegins = 330;
    private const float BorderWidth = 6;
    private const float ZoneWidth = 90;

    /// <summary>Between which x each zone of another color lies: one in the morning, and one by day.</summary>
    private static readonly Vector2[] _places = [(110, 270), (410, 560)];

    public static void AddTo(SceneObject root)
    {
        AddBorder(root, DayBegins, DayConditions.Morning, DayConditions.Day);
        AddBorder(root, NightBegins, DayConditions.Day, DayConditions.Night);
        SkyColorGradientPalete[] colors = [SkyColors.Rosy, SkyColors.Golden];
        Chance.Shuffle(colors);
        foreach (var (i, (first, last)) in _places.Index())
            root.Add("Sky of another color", at: (Chance.Range(first, last), 0),
                PortBuilder.Wall(ZoneWidth, isTrigger: true), new ChangeSkyFade { _colors = colors[i] });
    }

    private static void AddBorder(SceneObject root, float x, DayConditions before, DayConditions behind) =>
        root.Add($"{behind} begins", at: (x, 0), PortBuilder.Wall(BorderWidth, isTrigger: true),
            new SkyFadeBoatDetection { leftEnterCondition = behind, rightEnterCondition = before });
}
