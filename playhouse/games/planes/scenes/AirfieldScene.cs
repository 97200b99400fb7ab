/*
 * Builds the scrolling row of hangars, one for each plane template, with the landscape behind it
 * and the friends between. Build fills the row first, because the landscape and the friends' work
 * are wired by searching through what already stands in it. Scrolling then drives the layers and
 * the windsocks through row.Moved, while HangarRow gets the hangars, the sky and the announcer,
 * and serves both the owl and the hint.
 */
using Playhouse.Gameplay;
using Playhouse.Games.Vehicles;
using Playhouse.Shell;

namespace Playhouse.Games.Planes;

/// <summary>The airfield, on which the planes stand in their hangars to be chosen.</summary>
internal sealed class AirfieldScene : SceneDefinition
{
    /// <summary>The farthest layer of the landscape, which drifts by itself.</summary>
    private const string Clouds = "airfield-sky";

    /// <summary>Each goes a share of the way that the row of hangars goes.</summary>
    private static readonly (string Drawing, float Height, float Share)[] _layers =
        [(Clouds, 0, 0.04f), ("airfield-hills", -0.45f, 0.15f), ("airfield-meadow", -1.75f, 0.45f)];

    /// <summary>
    /// From the middle of the first hangar to the middle of the last, in units. Four planes have
    /// three gaps, so 3300 pixels divided by PixelsPerUnit; a single plane gives 0.
    /// </summary>
    private static float RowLength => HangarPlace.Distance * (PlaneTemplates.All.Length - 1) / Screen.PixelsPerUnit;

    protected override IReadOnlyList<string> Packs => [.. base.Packs, "garage"];

    protected override IReadOnlyList<string> ArtFolders => ["planes/airfield", "planes/interface"];

    protected override void Build(SceneObject root)
    {
        root.AddManagers();
        var camera = root.Add("Camera", new Camera()).Get<Camera>()!;
        root.AddMusic("Music", "airfield").PlayOnEnable = true;

        var row = root.AddVehicleRow(camera, HangarPlace.Distance, PlaneTemplates.All.Length, first: 0);
        // Select hands Make the index too, so the order of the templates is the order in the row.
        // The array holds each hangar once; a lazy query would build new ones at every pass.
        AirfieldHangar[] hangars = [.. PlaneTemplates.All.Select(HangarPlace.Make)];
        var content = row.Content!.SceneObject;
        foreach (var hangar in hangars)
            content.Add(hangar.SceneObject);
        // Behind the hangars, whose places in the row are counted.
        content.Add(Airfield.Make(RowLength));
        // Comes after the airfield is in the row, since it looks there for the windsocks, and
        // before HangarRow, which needs the sky.
        var sky = AddLandscape(root, row, hangars);

        var names = PlaneTemplates.All.Select(plane => $"say-{plane.Drawing}");
        var hangarRow = new HangarRow
        {
            _row = row,
            _sky = sky,
            _hangars = hangars,
            _announcer = root.AddAnnouncer("planes", invitation: "say-choose-plane", names),
        };
        root.Add("Hangar row", hangarRow);
        AddWork(content, hangarRow);
        root.Add("Hint", new HangarHint { _hand = root.AddHand(), _hangars = hangarRow });
    }

    /// <summary>All who work here are busy while a gate moves, and the owl in its tower has the next one opened.</summary>
    private static void AddWork(SceneObject airfield, HangarRow hangarRow)
    {
        // Every friend hears every gate: three friends and five hangars make fifteen
        // subscriptions.
        foreach (var friend in airfield.GetAllBelow<SetBoolTrigger>())
            foreach (var hangar in hangarRow._hangars)
                hangar._gateMoves.Add(friend.SetTrigger);
        airfield.GetBelow<ObjectClick>()!._onClick = new SceneEvent(hangarRow.OpenMiddle);
    }

    private static SkyView AddLandscape(SceneObject root, ScrollView row, AirfieldHangar[] hangars)
    {
        var landscape = root.Add("Landscape", new SortingGroup { Order = SortingOrders.Backdrop });
        var sky = Airfield.AddSky(landscape);
        var layers = row.SceneObject.Add(new LayersWithOffset
        {
            _offsetLayers =
            [
                .. from layer in _layers
                   let hills = landscape.AddRowLayer(layer.Drawing, at: (0, layer.Height), way: RowLength * layer.Share)
                   select new LayersWithOffset.OffsetLayers(hills.Transform, layer.Share),
            ],
        });
        // Layers and row keep in step only through this event. When the row goes 10 units, the sky
        // goes 0.4, the hills 1.5 and the meadow 4.5.
        row.Moved.Add(_ => layers.Move());
        // The drift is put on the picture inside the layer, because the transform of the layer
        // itself is given to the offsets above.
        landscape.Child(Clouds)!.Child("Picture")!
            .Add(new OnSelectionSceneAnimation { _moveOffset = (8, 0), _moveTime = 70, _moveEaseType = Ease.InOutSine });
        // The child finds the plane where it left it.
        row.SceneObject.Add(new MoveScrollTarget { _objects = [.. hangars.Select(hangar => hangar.SceneObject)], _duration = 0 });

        var wind = row.SceneObject.Add(new PlanesListAnimator { planesListRect = row });
        row.Moved.Add(_ => wind.OnScrollValueChange());
        foreach (var sock in row.SceneObject.GetAllBelow<Windsock>())
            wind._moved.Add(sock.FeelRow);

        // The first hangar stands at 0, so the left edge is half a screen before it and the right
        // edge half a screen past the last. With a half screen of 9.6 and a row of 33 units they
        // are at -9.6 and 42.6.
        var left = -Screen.Width / Screen.PixelsPerUnit / 2;
        root.Add("Edges", new SelectionScroll
        {
            _content = row.Content!,
            _leftEdge = root.Add("Left edge", at: (left, 0)).Transform,
            _rightEdge = root.Add("Right edge", at: (RowLength - left, 0)).Transform,
            _layersWithOffset = layers,
            _scrollCornersSnap = root.Add(new ScrollCornersSnap
            {
                _leftDecorTransform = root.Add(FlowerCorner.Make(side: 1)).Transform,
                _rightDecorTransform = root.Add(FlowerCorner.Make(side: -1)).Transform,
            }),
        });
        return sky;
    }
}
