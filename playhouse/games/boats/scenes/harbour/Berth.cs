using Playhouse.Games.Vehicles;
using Playhouse.Shell;

namespace Playhouse.Games.Boats;

/// <summary>A boat in its place at the pier, with its sign and who lives there.</summary>
internal static class Berth
{
    /// <summary>From one boat to the next, in pixels: three fields of the pier.</summary>
    public const float Distance = 1152;

    private const float BoatScale = 0.6f;

    /// <summary>From the middle of a boat's drawing down to the line in which it lies in the water, in units.</summary>
    private const float Draught = 1.18f;

    private const float Field = 3.84f;

    public static SceneObject Make(BoatModel model, SceneObject friend, float rise, float way, ScrollView row, WaterSurface water)
    {
        var cell = new SceneObject(model.Name, VehicleRow.Place(way, (Distance, 900)));
        AddBoat(cell, model, rise, row, water);
        var pier = cell.Add("Pier");
        pier.Transform.Scale = (Screen.PixelsPerUnit, Screen.PixelsPerUnit, 1);
        pier.Add(BerthSign.Make(model.World), at: (Field * 1.5f, Pier.Line));
        pier.Add(friend, at: (-Field / 2, Pier.Line));
        return cell;
    }

    private static void AddBoat(SceneObject cell, BoatModel model, float rise, ScrollView row, WaterSurface water)
    {
        var item = new BoatListItem
        {
            _islandType = model.World,
            boatTemplate = Templates.Find(model.Key)!,
            contentPositionSaver = row.Get<ContentPositionSaver>()!,
            _farewellTime = 1.1f,
        };
        var boat = new MooredBoat { _water = water, _call = Content.Sound("horn"), _splash = Content.Sound("splash") };
        item._chosen.Add(boat.Hop);
        var place = cell.Add("Place", LayoutRect.At(Alignment.Center, (0, 60), (820, 700)),
            new PointerArea(), new Button { Clicked = new SceneEvent(item.OnClick) }, item);
        var stand = place.Add("Stand", at: (0, Pier.WaterLine * Screen.PixelsPerUnit - 60));
        stand.Transform.Scale = (Screen.PixelsPerUnit, Screen.PixelsPerUnit, 1);
        // Of the boat as she sails, only what is seen of her.
        var original = Templates.Find(model.Key)!.MakeAsleep();
        var hull = original.Get<BoatView>()!._hull;
        hull.Scale = (BoatScale, BoatScale, 1);
        hull.SceneObject.Add(new BoatCourse { _animator = hull.Get<Animator>()! });
        item._chosen.Add(original.Get<BoatDrag>()!._onClick.Raise);
        stand.Add("Boat", boat, new SortingGroup { Order = HarbourOrders.Boats }).Add(hull.SceneObject, at: (0, Draught * BoatScale + rise));
    }
}
