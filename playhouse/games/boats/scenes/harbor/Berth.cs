using Playhouse.Games.Vehicles;
using Playhouse.Shell;

namespace Playhouse.Games.Boats;

/// <summary>A boat in its place at the pier, to be chosen.</summary>
internal static class Berth
{
    /// <summary>The distance from one boat to the next, in pixels: three fields of the pier.</summary>
    public const float Distance = 1152;

    private const float BoatScale = 0.6f;

    /// <summary>How far a boat's water line is below the middle of its drawing, in units.</summary>
    private const float Draught = 1.18f;

    /// <param name="way">The distance from the first boat, in pixels.</param>
    public static SceneObject Make(BoatModel model, float way, ScrollView row, WaterSurface water)
    {
        var original = Templates.Find(model.Key)!.MakeAsleep();
        var boat = new SceneObject("Boat", new SortingGroup { Order = HarborSortingOrders.Boats });
        boat.Add(HullOf(original), at: (0, Draught * BoatScale + model.RiseInHarbor));
        boat.Add(original.Child("Answer")!);
        var mooring = new MooredBoat
        {
            _boat = boat.Transform,
            _water = water,
            _creak = Content.Sound("rope-creak"),
            _splash = Content.Sound("splash"),
        };
        var item = new BoatListItem
        {
            _islandType = model.World,
            boatTemplate = Templates.Find(model.Key)!,
            contentPositionSaver = row.Get<ContentPositionSaver>()!,
            _farewellTime = 1.1f,
        };
        item._chosen.Add(mooring.Hop);
        item._chosen.Add(original.Get<BoatDrag>()!._onClick.Raise);

        var cell = new SceneObject(model.Name, VehicleRow.Place(way, (Distance, 900)));
        // It ends below the corner's button.
        var place = cell.Add("Place", LayoutRect.At(Alignment.Center, (0, 10), (820, 620)),
            new PointerArea(), new Button { Clicked = new SceneEvent(item.OnClick) }, item, mooring);
        var stand = place.Add("Stand", at: (0, Pier.WaterLine * Screen.PixelsPerUnit - 10));
        stand.Transform.Scale = (Screen.PixelsPerUnit, Screen.PixelsPerUnit, 1);
        stand.Add(boat);
        return cell;
    }

    /// <summary>All that is seen of a boat as it sails. But for this and its voice, it never wakes.</summary>
    private static SceneObject HullOf(SceneObject boat)
    {
        var hull = boat.Get<BoatView>()!._hull;
        hull.Scale = (BoatScale, BoatScale, 1);
        hull.SceneObject.Add(new BoatAnimatorSync { _animator = hull.Get<Animator>()! });
        return hull.SceneObject;
    }
}
