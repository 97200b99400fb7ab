using Playhouse.Games.Boats;
using Playhouse.Games.Garage;
using Stage;

namespace Director.Trials;

/// <summary>
/// The large island, the paint shop, and all that stands on the ground of the sea. A tap on "Next" leads to the next of them.
/// </summary>
internal sealed class ShoresTrial : Trial
{
    private const float Distance = 40;
    private const float Height = 1.7f;

    /// <summary>How high the reefs are lifted, into the picture.</summary>
    private const float ReefHeight = 2.5f;

    protected internal override string Pack => "boats";

    protected internal override IReadOnlyList<string> Packs => ["boats", "garage", "shared"];

    protected internal override IReadOnlyList<string> ArtFolders =>
        ["boats/water", "boats/deep", "boats/reef", "boats/island-big", "boats/island-paint"];

    protected internal override void Build(SceneObject root)
    {
        var camera = root.Add("Camera", at: (0, Height), new Camera { Background = Color.Parse("#a6def7") });
        root.Add("Sounds", new SoundsPlayer());
        SeaWater.AddTo(root, camera.Transform);
        root.Add("Islands", new LaysIslands { _islands = [LargeIsland.Make, PaintShop.Make], _distance = Distance });
        foreach (var (i, reef) in Reefs.All.Index())
            root.Add(Dune.Make(reef.Make()), at: ((2 + i / 2) * Distance + i % 2 * 10 - 5, ReefHeight));
        camera.Add("Next", at: (8, 4.8f, -1),
            new Label { Text = "Next", FontSize = 40, Color = Color.Parse("#5b4048") },
            new BoxCollider { Size = (2, 1) },
            new TapGesture { Tapped = new SceneEvent(() => camera.Transform.Position += (Distance, 0, 0)) });
    }
}
