/*
 * Lays the islands side by side on the sea, all asleep, and lists their names at the top of the
 * screen as buttons. A tap goes through Visit, which keeps to one open island by closing the
 * current one before it opens another. The position in the list of names decides an island's place
 * in the sea as well as that of its button, and the same list yields the folders of art.
 */
using Playhouse;
using Playhouse.Games.Boats;
using Playhouse.Games.Garage;
using Stage;
using Island = Playhouse.Games.Boats.Island;

namespace Director.Trials;

/// <summary>
/// The islands of the sea. A tap on a name, such as "tap pirate", opens that one; another tap on it closes it. "tap night" lets night fall.
/// </summary>
internal sealed class IslandsTrial : Trial
{
    private const float Between = 60;
    private const int NamesPerRow = 7;

    /// <summary>
    /// The islands with a game are appended, so one added to that list appears here with its art,
    /// its place and its button.
    /// </summary>
    private static readonly string[] _islands = ["seaport", "pirate", "norway", "dino", "wizard", "pinata", .. Islands.WithGame];

    protected internal override string Pack => "boats";

    protected internal override IReadOnlyList<string> Packs => ["boats", "garage", "shared"];

    protected internal override IReadOnlyList<string> ArtFolders =>
    [
        "boats/water", "boats/things", "boats/sailing", "boats/sky", "boats/weather", "boats/flying", "shared/particles",
        "shared/figures", "garage/heroes",
        .. _islands.Select(island => $"boats/island-{island}"),
    ];

    protected internal override void Build(SceneObject root)
    {
        var camera = root.Add("Camera", new Camera { Background = Color.Parse("#a9e0f7") }, new LinkPositionCamera());
        SeaSky.AddTo(root, camera.Transform, PortSeaport.Port.Sky);
        SeaWater.AddTo(root, camera.Transform);
        root.Add("Sounds", new SoundsPlayer());
        root.Add("Touches", new TouchSystem { touchMask = 1 << Layers.Draggables | 1 << Layers.LooseThings });
        var names = root.Add("Names", new Canvas());
        // Its place is the number of islands, one past the last index, so it comes right behind
        // the last name.
        AddName(names, "night", _islands.Length, NightFall.FallNight);
        foreach (var (i, name) in _islands.Index())
        {
            // The islands are 60 units apart, at X 0, 60, 120 and so on, all on the back line of
            // the water.
            var island = root.Add(Islands.Find(name).MakeAsleep(), at: (i * Between, SeaWater.BackLine, 1)).Get<Island>()!;
            AddName(names, name, i, () => Visit(island));
        }
    }

    /// <summary>
    /// Place 9 is in column 2 of the second row: X is (2 - 3) * 230 = -230 and Y is -20 - 50 = -70.
    /// Both divisions are of whole numbers, so the middle one of seven columns is at 0.
    /// </summary>
    private static void AddName(SceneObject names, string name, int place, Action tapped) =>
        names.Add(name,
            LayoutRect.At(Alignment.Top, ((place % NamesPerRow - NamesPerRow / 2) * 230, -20 - place / NamesPerRow * 50), (220, 50)),
            new Label { Text = name, FontSize = 36, Color = Color.Parse("#5b4048") },
            new Button { Clicked = new SceneEvent(tapped) });

    private static void Visit(Island island)
    {
        // Has to be read before the closing, which changes what is open; asked afterwards, a
        // second tap would open the same island again.
        var isOpen = Island.opened == island;
        Island.CloseIsland();
        if (!isOpen)
            island.Open();
    }
}
