/*
 * Builds a sky, coast and water without a boat, and lays out flying scenery and weather so that
 * they can be seen together. Two rows of labels call into DayNightController: the upper one
 * applies a time of the day, the lower one swaps the sky's colors through Show. Both reach the
 * controller through its static instance, so they need the scene's manager to have set it before a
 * tap.
 */
using Playhouse.Games.Boats;
using Stage;

namespace Director.Trials;

/// <summary>
/// Everything in the sky over the sea. A tap on a time of the day, such as "tap Night", lets it begin, one on a port shows its sky.
/// </summary>
internal sealed class SeaSkyTrial : Trial
{
    protected internal override string Pack => "boats";

    protected internal override IReadOnlyList<string> Packs => ["boats", "garage", "shared"];

    protected internal override IReadOnlyList<string> ArtFolders =>
        ["boats/coast", "boats/sky", "boats/water", "boats/weather", "boats/flying", "shared/particles"];

    protected internal override void Build(SceneObject root)
    {
        var camera = root.Add("Camera", new Camera { Size = 8, Background = Color.Parse("#1f74ad") }).Transform;
        root.Add("Manager", new BoatsManager());
        SeaSky.AddTo(root, camera, PortSeaport.Port.Sky);
        SeaCoast.AddTo(root, camera, PortSeaport.Port.Coast);
        SeaWater.AddTo(root, camera);
        // The x runs -11, -5.5, 0, 5.5 and so on, at a height of 6.
        foreach (var (i, thing) in FlyingScenery.AsTemplates().Index())
            thing.Make((-11 + i * 5.5f, 6, 0), parent: root);
        foreach (var (i, weather) in SeaWeather.AsTemplates().Index())
        {
            var made = weather.Make(root);
            // Only x is replaced, at -8, 1, 10 and on, so the weather keeps the height and depth
            // its template gave it.
            made.Transform.Position = made.Transform.Position with { X = -8 + i * 9 };
            if (made.GetBelow<SwitchWeatherMode>() is { } drops)
                Tweens.Call(1, () => drops.SetActiveParticle(true)).BoundTo(drops);
        }
        foreach (var time in Enum.GetValues<DayConditions>())
            AddButton(root, time.ToString(), at: (-4 + (int)time * 4, -6), () => DayNightController.instance!.ApplyDayCondition(time));
        foreach (var (i, port) in Ports.All.Index())
            AddButton(root, port.Name, at: (-10 + i * 5, -7.2f), () => Show(port.Sky));
    }

    /// <summary>
    /// Replaces the three sets of colors first and only then reads CurrentColors to repaint. In the
    /// other order the sky could be painted from the port shown before.
    /// </summary>
    private static void Show(SkyColors colors)
    {
        var day = DayNightController.instance!;
        day._morningSkyColors = colors.Morning;
        day._daySkyColors = colors.Day;
        day._nightSkyColors = colors.Night;
        day.ChangeSkyColor(day.CurrentColors);
    }

    private static void AddButton(SceneObject root, string text, Vector2 at, Action tapped) => root.Add(text, at: at,
        new Label { Text = text, FontSize = 40 },
        new BoxCollider { Size = (3, 1) },
        new TapGesture { Tapped = new SceneEvent(tapped) });
}
