/*
 * Builds one trolley per cooking room and wires them into a menu. A tap runs Choose, which asks
 * the shared filter and then fires the trolley's TaskActionInvoker; the ScrollEffectHandler knows
 * which object belongs to that invoker, and its _targetInvoked hands the RoomTrolley to the chosen
 * callback. From EffectBeganSignal to ReturnEndedSignal, that is from the start of the way into a
 * room until the café is back, the filter is shut and the hint is off.
 */
using Playhouse.Gameplay;

namespace Playhouse.Games.Cooking;

/// <summary>Builds the row of trolleys in which the child chooses.</summary>
internal static class TrolleyFactory
{
    private const float Ground = -5.2f;
    private const float Distance = 4.6f;
    private const float WheelRadius = 0.42f;

    /// <summary>Seconds for which the hand taps on a trolley, before it shows the next one.</summary>
    private const float HintTime = 4.2f;

    private static readonly string[] _wheels = ["wheel-left", "wheel-right"];

    /// <summary>A trolley without its load, with its awning.</summary>
    private static readonly Vector2 _cart = (4.2f, 2.2f);

    /// <summary>Played now and then, as if the trolley were impatient.</summary>
    private static readonly Clip _idle = new("pastime", 0.9f,
        Clip.Lift("load", (0, 0), (0.12f, -0.06f), (0.3f, 0.35f), (0.46f, 0), (0.6f, 0.12f), (0.72f, 0)),
        Clip.Scale("load", (0, 1), (0.12f, 1.06f, 0.92f), (0.3f, 0.96f, 1.06f), (0.48f, 1.06f, 0.93f), (0.9f, 1)),
        Clip.Scale("eyes", (0, 1), (0.5f, 1), (0.56f, 1, 0.1f), (0.66f, 1)));

    /// <param name="chosen">Called with the trolley that was tapped.</param>
    public static RoomTrolley[] AddTrolleys(this SceneObject root, Cafe cafe, Action<RoomTrolley> chosen)
    {
        var row = root.Add("Trolleys");
        // Two fingers may tap two of them at once: the first one closes the others.
        var mayChoose = row.Add(new DefaultFilter { _permissionState = true });
        row.ListenTo<MiniGamesChannel.EffectBeganSignal>(() => mayChoose.SetState(false));
        row.ListenTo<MiniGamesChannel.ReturnEndedSignal>(() => mayChoose.SetState(true));

        var rooms = CookingRoom.All;
        // Spreads the row evenly around X 0: four rooms give (0 - 1.5) * 4.6 = -6.9, then -2.3,
        // 2.3 and 6.9. The 2f keeps the half, which integer division would drop.
        RoomTrolley[] trolleys = [.. rooms.Select((room, i) => row.AddTrolley(room, (i - (rooms.Count - 1) / 2f) * Distance, mayChoose))];
        // Each trolley needs an IActionInvoker of its own, since the invokers are the keys here.
        var menu = row.Add(new ScrollEffectHandler
        {
            _invokersToTarget = trolleys.ToDictionary(static one => one.Get<IActionInvoker>()!, static one => one.SceneObject),
        });
        menu._randomInvoked.Add(Jiggle);
        menu._targetInvoked.Add(trolley => chosen(trolley.Get<RoomTrolley>()!));

        var hint = row.Add(new PressHint
        {
            _hand = cafe.Hand,
            _places = [.. trolleys.Select(static trolley => trolley._load)],
            _maxDuration = HintTime,
        });
        row.ListenTo<MiniGamesChannel.EffectBeganSignal>(() => hint.Enabled = false);
        row.ListenTo<MiniGamesChannel.ReturnEndedSignal>(() => hint.Enabled = true);
        return trolleys;
    }

    private static RoomTrolley AddTrolley(this SceneObject row, CookingRoom room, float x, IFilterBehaviour mayChoose)
    {
        var figure = row.Add(Content.Figure(room.Trolley), at: (x, Ground));
        figure.Add(new SortingGroup { Order = CafePlaces.TrolleyOrder });
        figure.Add(new ClipPlayer());
        // The duration is the time for which RoomStage waits after a roll. Were this one longer,
        // the worktop would unfold while the trolley is still moving.
        var mover = figure.Add(new SequencedMoverAsync
        {
            _sequenceData = new SequenceData { _duration = RoomStage.RollTime, _easeType = Ease.InOutSine },
        });
        // Centred half its height up, so that it reaches from the trolley's foot at 0 to 2.2.
        figure.Add(new BoxCollider { Size = _cart, Offset = (0, _cart.Y / 2), IsTrigger = true });
        var choice = figure.Add(new TaskActionInvoker());
        figure.Add(new TouchReaction { _idle = _idle, _idleInterval = 7, _reaction = Choose });
        var drawing = figure.Get<Figure>()!;
        var load = drawing.Part("load");
        // What it carries tempts most.
        load.Add(new BoxCollider { IsTrigger = true });
        load.Add(new LoadSway { _push = -11.4f, _stiffness = 160, _drag = 9, _maxAngle = 13 });
        foreach (var wheel in _wheels)
            drawing.Part(wheel).Add(new RollingWheel { _radius = WheelRadius });
        return figure.Add(new RoomTrolley
        {
            _room = room,
            _way = figure.Add(new ToPositionMover { _mover = mover }),
            _load = load.Transform,
        });

        // The filter is asked at each tap, not when the trolley is built, as its state changes
        // with the signals.
        void Choose()
        {
            if (mayChoose.IsPermitted())
                choice.DoAction();
        }
    }

    private static void Jiggle(SceneObject trolley)
    {
        // Relies on the ClipPlayer that AddTrolley gives each trolley.
        trolley.Get<ClipPlayer>()!.Play(Movements.Wobble);
        Content.Sound("trolley-jiggle").PlayOnce();
    }
}
