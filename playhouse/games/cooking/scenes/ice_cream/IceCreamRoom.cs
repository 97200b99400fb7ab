using Playhouse.Gameplay;

namespace Playhouse.Games.Cooking;

/// <summary>Five buckets of ice cream, and a cone for seven balls.</summary>
internal static class IceCreamRoom
{
    private const float BucketDistance = 2.25f;
    private const float BucketFoot = -5.25f;

    private static readonly Vector2 _coneFoot = (0, CafePlaces.StoveFoot);

    public static SceneObject Make(Cafe cafe)
    {
        cafe.Wishes._inReach = static () => Taste.Flavors;
        cafe.Wishes._picture = BallFactory.MakePicture;

        var room = new SceneObject("Ice cream");
        var serving = room.AddServing(cafe);
        var holder = room.Add(Content.Figure("cone-stand"), at: _coneFoot);
        holder.Add(new SortingGroup { Order = IceCreamSortingOrders.Stand });
        StandingShadow.AddTo(holder, width: 1.5f);
        var buckets = Taste.Flavors.Index().ToDictionary(
            static flavor => flavor.Item, flavor => BucketFactory.AddTo(room, flavor.Item, PlaceOf(flavor.Index)));

        ConeStand stand = null!;
        var hints = StepHints.AddTo(room, cafe, serving, FindNext);
        stand = room.Add(new ConeStand
        {
            _make = () => ConeFactory.AddTo(room, cafe, serving, _coneFoot, lacksBalls: hints.ReportQuestion),
        });

        var curiosity = room.Add(new LookAtReactionDispatcher());
        room.ListenTo<IceCreamRoomChannel.IceCreamBallSpawnedSignal>(ball => cafe.Name(ball.Get<Ball>()!._taste));
        room.ListenTo<IceCreamRoomChannel.IceCreamBallAppearSignal>(() => stand.Cone.Beckon());
        room.ListenTo<GameplayPieceChannel.OnGameplayPieceClicked>(stand.Call);
        room.ListenTo<GameplayPieceChannel.ToMainObjectPieceAdded>(curiosity.DispatchLookAtAnimation);
        room.ListenTo<GameplayPieceChannel.ToMainObjectPieceAdded>(hints.ReportStep);
        room.ListenTo<GameplayPieceChannel.PieceOverflowedSignal>(hints.ReportQuestion);
        return room;

        Transform? FindNext() => stand.Cone switch
        {
            { _delivery.IsInFlight: true } => null,
            { IsFull: false } cone when cafe.Wishes.Wished is { } wished && !cone._dish.TastesOf(wished) => buckets[wished],
            { IsEmpty: true } => null,
            var cone => cone.Transform,
        };
    }

    private static Vector2 PlaceOf(int bucket) => (BucketDistance * (bucket - (Taste.Flavors.Count - 1) / 2f), BucketFoot);
}
