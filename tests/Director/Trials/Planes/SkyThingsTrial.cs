/*
 * Sets out the entries of SkyItems.All in a grid, seven to a row, once the scene has started.
 * Build only prepares camera, sparks and the dispatcher; Place runs later, from its _started
 * event.
 */
using Playhouse.Gameplay;
using Playhouse.Games.Planes;
using Stage;

namespace Director.Trials;

/// <summary>All that comes before the planes, side by side. A tap on a thing shows its answer.</summary>
internal sealed class SkyThingsTrial : Trial
{
    private const int Columns = 7;

    private static readonly Vector2 _cell = (6.4f, 6.2f);

    protected internal override string Pack => "planes";

    protected internal override IReadOnlyList<string> Packs => ["planes", "garage", "shared"];

    protected internal override IReadOnlyList<string> ArtFolders =>
        ["planes/sky", "planes/space", Asteroids.Field.Folder, "shared/particles"];

    protected internal override void Build(SceneObject root)
    {
        root.Add("Camera", new Camera { Background = Color.Parse("#8fd3f4"), Size = 12.6f });
        SkyThing.AddSparks(root);
        root.Add(new StartEventDispatcher())._started.Add(() => Place(root));
    }

    private static void Place(SceneObject root)
    {
        foreach (var (i, thing) in SkyItems.All.Index())
        {
            // Item 8 lands in row 1, column 1, at x = (1 - 3) * 6.4 = -12.8 and y = 0.5 * 6.2 =
            // 3.1.
            var (row, column) = Math.DivRem(i, Columns);
            thing.item.Make(at: ((column - Columns / 2) * _cell.X, (1.5f - row) * _cell.Y), parent: root);
        }
    }
}
