using Playhouse.Games.Planes;
using Playhouse.Games.Vehicles;
using Stage;

namespace Director.Trials;

/// <summary>All who live in the planes' sky side by side, and those among the stars below them. A tap on one lets it answer.</summary>
internal sealed class SkyLifeTrial : Trial
{
    protected internal override string Pack => "planes";

    protected internal override IReadOnlyList<string> Packs => ["planes", "garage", "shared"];

    protected internal override IReadOnlyList<string> ArtFolders => ["planes/flyers", "planes/space", "planes/sky", "shared/particles"];

    protected internal override void Build(SceneObject root)
    {
        root.Add("Camera", new Camera { Size = 8.1f, Background = Color.Parse("#6fbfee") });
        root.AddManagers();
        AddRow(root, y: 5, [.. Flyers.All]);
        AddRow(root, y: 0, [.. Flocks.All, Swarm.Make(), ShootingStar.Make(), .. Enumerable.Range(0, 3).Select(RoadStar.Make)]);
        AddRow(root, y: -5, [.. SpaceFriends.All.Select(static friend => (friend.Flyer with { Scale = 0.8f }).MakeFigure())]);
    }

    private static void AddRow(SceneObject root, float y, SceneObject[] things)
    {
        var distance = 28f / things.Length;
        foreach (var (i, thing) in things.Index())
            root.Add(thing, at: (-14 + distance * (i + 0.5f), y));
    }
}
