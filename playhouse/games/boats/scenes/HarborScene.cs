using Playhouse.Gameplay;
using Playhouse.Games.Vehicles;

namespace Playhouse.Games.Boats;

/// <summary>The harbor, in which the boats lie side by side to be chosen.</summary>
internal sealed class HarborScene : SceneDefinition
{
    /// <summary>The boat in the middle at first, counted from 0.</summary>
    private const int First = 2;

    /// <summary>Each goes a share of the way that the row of boats goes.</summary>
    private static readonly (string Drawing, Vector2 At, float Share)[] _layers =
    [
        ("harbor-sky", (0, 1.6f), 0.06f),
        ("harbor-coast", (0, 0.05f), 0.15f),
        ("harbor-town", (0, 1), 0.45f),
    ];

    private static float RowLength => Berth.Distance * (BoatTemplates.All.Count - 1) / Screen.PixelsPerUnit;

    protected override IReadOnlyList<string> ArtFolders => ["boats/harbor", "boats/buoys", "boats/water"];

    protected override void Build(SceneObject root)
    {
        root.AddManagers();
        var camera = root.Add("Camera", new Camera()).Get<Camera>()!;
        root.AddMusic("Music", "boats-harbor").PlayOnEnable = true;
        root.Add("Waves", new SoundSource { Clip = Sound("harbor-waves"), Loops = true, PlayOnEnable = true, Volume = 0.4f });

        var row = root.AddVehicleRow(camera, Berth.Distance, BoatTemplates.All.Count, First);
        row.AddMemory();
        var content = row.Content!.SceneObject;
        var pier = Pier.Make(RowLength, out var water);
        foreach (var (i, boat) in BoatTemplates.All.Index())
        {
            var way = Berth.Distance * i;
            content.Add(Berth.Make(boat, way, row, water));
            pier.AddBerth(way, Ports.Of(boat.World).Sign, boat.Neighbor());
        }
        // Behind the boats, whose places in the row are counted.
        content.Add(pier);

        AddLayers(root, row);
        root.AddHints(row, "boats", invitation: "say-choose-boat", BoatTemplates.All.Select(boat => $"say-{boat.Drawing}"));
    }

    private static void AddLayers(SceneObject root, ScrollView row)
    {
        var layers = root.Add("Layers", new SortingGroup { Order = SortingOrders.Backdrop });
        // The row opens at the first boat that is seen, not at its end.
        var begin = Berth.Distance * First / Screen.PixelsPerUnit;
        foreach (var (drawing, at, share) in _layers)
            layers.AddRowLayer(drawing, at - (begin * share, 0), way: RowLength * share);
        var content = row.Content!.SceneObject;
        content.Add(new ContentScroller
        {
            contentDatas = [.. _layers.Select(layer => Following(layers.Child(layer.Drawing)!, layer.Share))],
        });
        content.Add(new FollowingLayers());
    }

    /// <summary>What it is moved by adds up, from frame to frame, to its share.</summary>
    private static ContentScroller.ContentData Following(SceneObject layer, float share) =>
        new() { _content = layer.Transform, _lerpCoefficient = share / (1 + share) };
}
