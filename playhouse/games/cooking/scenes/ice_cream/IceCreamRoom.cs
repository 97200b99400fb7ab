namespace Playhouse.Games.Cooking;

/// <summary>Five buckets of ice cream, and a cone for seven balls.</summary>
internal static class IceCreamRoom
{
    private const float BucketDistance = 2.25f;
    private const float BucketFoot = -5.25f;

    private static readonly Vector2 _coneFoot = (0, CafePlaces.StoveFoot);

    public static SceneObject Make(Cafe cafe)
    {
        var room = new SceneObject("Ice cream");
        var serving = room.AddServing(cafe);
        cafe.Wishes._inReach = static () => Taste.Flavours;
        SceneObject[] buckets =
        [
            .. Taste.Flavours.Select((taste, i) =>
                Buckets.Add(room, cafe, taste, (BucketDistance * (i - (Taste.Flavours.Count - 1) / 2f), BucketFoot))),
        ];
        room.Add(new ConeStand { _make = () => Cones.Add(room, cafe, serving, _coneFoot, () => cafe.Hand.Tap(buckets[0])) });
        return room;
    }
}
