using Playhouse.Gameplay;

namespace Playhouse.Games.Cooking;

/// <summary>A pan out of which pancakes fly onto a plate, and bottles to squirt on them.</summary>
internal static class PancakeRoom
{
    private const float BottleFoot = -5.1f;

    private static readonly Vector2 _stoveFoot = (0, CafePlaces.StoveFoot);
    private static readonly Vector2 _plateFoot = (3.4f, -3.35f);

    /// <summary>Place on the worktop before the plate, around which spilled drops land.</summary>
    private static readonly Vector2 _spills = (3.4f, -4);

    /// <summary>For each topping from the left: x of its bottle, and the side from which it squirts at the pile, in degrees.</summary>
    private static readonly (float X, float Side)[] _bottles = [(-7.8f, 145), (-6.1f, 112), (-4.4f, 79), (-2.7f, 46)];

    public static SceneObject Make(Cafe cafe)
    {
        var room = new SceneObject("Pancakes");
        var serving = room.AddServing(cafe);
        cafe.Wishes._inReach = static () => Taste.Toppings;
        cafe.Wishes._picture = BottleFactory.MakePicture;
        room.AddToppings();

        var pan = StoveFactory.AddTo(room, cafe, _stoveFoot);
        var stand = new PlateStand
        {
            _around = room.Add("Spills", at: _spills).Add(new ConfigurePositionInBounds { _size = (3.4f, 0.5f) }),
        };
        stand._make = () => PlateFactory.AddTo(stand, cafe, serving);
        var bottles = Taste.Toppings.Zip(_bottles).ToDictionary(static pair => pair.First, pair =>
            BottleFactory.AddTo(room, cafe, pair.First, foot: (pair.Second.X, BottleFoot), stand, pair.Second.Side));

        var hints = StepHints.AddTo(room, cafe, serving, FindNext);
        stand._lacksPancakes.Add(hints.ReportQuestion);
        stand._renewed.Add(plate => plate.Get<Plate>()!._topped.Add(hints.ReportTopping));
        room.Add("Plate stand", at: _plateFoot, stand);

        var curiosity = room.Add(new LookAtReactionDispatcher());
        room.ListenTo<GameplayPieceChannel.OnGameplayPieceClicked>(stand.Call);
        room.ListenTo<GameplayPieceChannel.ToMainObjectPieceAdded>(stand.Aim);
        room.ListenTo<GameplayPieceChannel.ToMainObjectPieceAdded>(hints.ReportStep);
        room.ListenTo<GameplayPieceChannel.ToMainObjectPieceAdded>(curiosity.DispatchLookAtAnimation);
        room.ListenTo<GameplayPieceChannel.PieceOverflowedSignal>(() => stand.Plate.Bounce());
        return room;

        Transform? FindNext() => stand.Plate switch
        {
            { _delivery.IsInFlight: true } => null,
            { IsEmpty: true } => pan._seat.Transform,
            var plate when cafe.Wishes.Wished is { } wished && !plate._dish.TastesOf(wished) => bottles[wished].Transform,
            var plate => plate.Transform,
        };
    }
}
