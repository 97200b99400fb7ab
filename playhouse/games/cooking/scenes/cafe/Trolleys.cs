/*
 * Builds a trolley for each cooking room, in a row centred on X 0, and reports the tapped one. A
 * tap goes from the figure to its TaskActionInvoker, on to the ScrollEffectHandler that maps
 * invokers to objects, and then to chosen. The filter and the hints follow the signals: both are
 * off from EffectBeganSignal until ReturnEndedSignal, so that no trolley is chosen while a room is
 * open.
 */
using Playhouse.Gameplay;

namespace Playhouse.Games.Cooking;

/// <summary>Builds the row of trolleys in which the child chooses.</summary>
internal static class Trolleys
{
    private const float Ground = -5.2f;
    private const float Distance = 4.6f;

    /// <param name="chosen">With the trolley that was tapped.</param>
    public static Trolley[] AddTrolleys(this SceneObject root, Cafe cafe, Action<Trolley> chosen)
    {
        var row = root.Add("Trolleys");
        // Two fingers may tap two of them at once: the first one closes the others.
        var mayChoose = row.Add(new DefaultFilter { _permissionState = true });
        row.Hears<MiniGamesChannel.EffectBeganSignal>(() => mayChoose.SetState(false));
        row.Hears<MiniGamesChannel.ReturnEndedSignal>(() => mayChoose.SetState(true));

        var rooms = CookingRoom.All;
        // Each X differs, which RoomStage needs to tell on which side of the chosen one a trolley
        // stands.
        Trolley[] trolleys = [.. rooms.Select((room, i) => row.AddTrolley(room, (i - (rooms.Count - 1) / 2f) * Distance, mayChoose))];
        var menu = row.Add(new ScrollEffectHandler
        {
            _invokersToTarget = trolleys.ToDictionary(static trolley => trolley.Get<IActionInvoker>()!, static trolley => trolley.SceneObject),
        });
        // Picks anew whenever the callback runs, so the hand may tap on a different trolley each
        // time.
        var hint = row.AddRestHints(cafe, hand => hand.Tap(Chance.Pick(trolleys).SceneObject));
        row.Hears<MiniGamesChannel.EffectBeganSignal>(() => hint.Enabled = false);
        row.Hears<MiniGamesChannel.ReturnEndedSignal>(() => hint.Enabled = true);
        menu._randomInvoked.Add(Jiggle);
        menu._targetInvoked.Add(trolley => chosen(trolley.Get<Trolley>()!));
        return trolleys;
    }

    private static Trolley AddTrolley(this SceneObject row, CookingRoom room, float x, IFilterBehaviour mayChoose)
    {
        var figure = row.Add(Content.Figure(room.Trolley), at: (x, Ground));
        figure.Add(new SortingGroup { Order = CafePlaces.WorktopOrder });
        figure.Add(new ClipPlayer());
        // Each trolley needs a mover and SequenceData of its own, because RollTo writes the target
        // into them. With shared data, one trolley's target would become that of the others.
        var mover = figure.Add(new SequencedMoverAsync
        {
            _sequenceData = new SequenceData { _duration = RoomStage.RollTime, _easeType = Ease.InOutQuad },
        });
        var choice = figure.Add(new TaskActionInvoker());
        figure.Tapped(_ => choice.DoAction(), mayChoose);
        var drawing = figure.Get<Figure>()!;
        return figure.Add(new Trolley
        {
            _room = room,
            _way = figure.Add(new ToPositionMover { _mover = mover }),
            _wheels = [drawing.Part("wheel-left").Transform, drawing.Part("wheel-right").Transform],
        });
    }

    private static void Jiggle(SceneObject trolley)
    {
        trolley.Get<ClipPlayer>()!.Play(Movements.Wobble);
        Content.Sound("trolley-jiggle").PlayOnce();
    }
}
