/*
 * Assembles the party round from tables of three guests, four kinds of thing and three bubble
 * rows, which gives twelve things to drag. Build makes the seats first, because each thing's place
 * is added to a seat, then the bubbles and things, and then the ending and the SizesController
 * that runs the round. The controller offers one kind at a time, in the order of _kinds. Seats,
 * bears and the things of each set all follow the order of _guests, and the ending relies on that.
 */
using Playhouse.Gameplay;
using Playhouse.Shell;
using static Playhouse.Games.AnimalMixing.DragController;

namespace Playhouse.Games.AnimalMixing;

/// <summary>Three bears get ready for their garden party: each needs the hat, bow tie, balloon and cake of its size.</summary>
internal sealed class PartyGame() : AnimalGame("Party", AnimalGames.SizesScene)
{
    private const float Ground = -3.6f;
    private const float BubbleX = 7.75f;
    /// <summary>
    /// Used when the camera's aspect is below 1.4; SizesController then moves the spawn points
    /// here.
    /// </summary>
    private const float BubbleXOnNarrowScreen = 5.6f;
    /// <summary>
    /// The disc's collider radius times the bubble's scale in AddBubble: 2.1 * 0.77 is about 1.62.
    /// Change the three together.
    /// </summary>
    private const float BubbleRadius = 1.62f;

    // Shadows lie on the bears. Things, when they are lifted by ten, lie on the bubbles.
    private const int ShadowOrder = 5;
    /// <summary>
    /// DragObjectSize adds to this: 46 on offer, 56 in the hand, and 36 again once the thing is in
    /// its place, so a held thing is drawn over the waiting ones.
    /// </summary>
    private const int ThingOrder = 36;

    /// <summary>
    /// SizesController fills three spawn points by index, so there must be at least three rows. At
    /// 3.45 apart, bubbles 3.24 wide just clear each other.
    /// </summary>
    private static readonly float[] _bubbleRows = [3.45f, 0, -3.45f];

    // The pitches make a chord in the key of the tune.
    private static readonly Guest[] _guests =
    [
        new("Small", PositionPaste.First, X: -7.2f, Scale: 0.52f, Pitch: 1.26f, Tempo: 1.25f, Left: -9.7f, Right: -5),
        new("Middle", PositionPaste.Second, X: -3.1f, Scale: 0.74f, Pitch: 1, Tempo: 1, Left: -5, Right: -0.1f),
        new("Big", PositionPaste.Third, X: 2.2f, Scale: 1, Pitch: 0.749f, Tempo: 0.9f, Left: -0.1f, Right: 6),
    ];

    // In the order in which they are offered.
    private static readonly Kind[] _kinds =
    [
        new("Hat", ItemAnimations.Hat, "party-toot", PasteTweenType.Move, Tilt: -8, Size: (1.6f, 2.5f),
            Colors: ["#a07ee6", Dyes.Red, Dyes.Sky, Dyes.Grass, Dyes.Pink],
            Patterns: ["pattern.stars", "pattern.stripes", "pattern.hearts"],
            Place: seat => seat.Bear.Part("hat").Add("Place", at: (0, 1.14f))),
        new("Bow", ItemAnimations.Bow, "party-twang", PasteTweenType.Move, Tilt: 10, Size: (2.4f, 1.3f),
            Colors: ["#3fb0e4", Dyes.Red, Dyes.Violet, Dyes.Orange, Dyes.Grass],
            Patterns: ["pattern.dots", "pattern.stripes", "pattern.stars"],
            Place: seat => seat.Bear.Part("bow").Add("Place")),
        new("Balloon", ItemAnimations.Balloon, "party-squeak", PasteTweenType.Move, Tilt: 6, Size: (1.9f, 2.6f),
            Colors: ["#f2645a", Dyes.Orange, Dyes.Sun, Dyes.Mint, Dyes.Pink],
            Patterns: ["pattern.dots", "pattern.stars", "pattern.smile"], Place: OverPaw),
        new("Cake", ItemAnimations.Cake, "party-candle", PasteTweenType.Jump, Tilt: 0, Size: (2.2f, 2.3f),
            Colors: ["#ff9fb6", Dyes.Mint, Dyes.Violet, Dyes.Chocolate, Dyes.Sky],
            Patterns: ["pattern.cherries", "pattern.flowers", "pattern.berries"],
            Place: seat => seat.Spot.Add("Place", at: (0, 0.27f))),
    ];

    public override string Folder => "sizes";

    protected override (SpeechType Type, string[] Clips)[] Lines => [(SpeechType.IntroductionStart, ["say-party"])];

    protected override void Build(SceneObject root)
    {
        AddZones(root);
        root.AddGarden();
        var seats = _guests.Select(guest => AddSeat(root, guest)).ToArray();
        var bubbles = _bubbleRows.Select(y => AddBubble(root, y)).ToArray();
        var sets = _kinds.Select(kind => new StackSize([.. seats.Select(seat => AddThing(root, kind, seat))])).ToArray();
        // The bears subscribe to the things' Missed events in OnWake, so the list has to be filled
        // before they wake. It can't be set in AddSeat, because the things don't exist yet.
        foreach (var seat in seats)
            seat.Bear.Get<PartyBear>()!._things = [.. sets.SelectMany(set => set._objectSize)];

        Animator[] bears = [.. seats.Select(seat => seat.Bear.Get<Animator>()!)];
        // The last set must be the cakes: the ending looks for their "flame" part and plays their
        // "Out" state. A kind added after Cake in _kinds would break this.
        root.Add(PartyEnding.Make(bubbles, bears, cakes: [.. sets[^1]._objectSize.Select(cake => cake.SceneObject.GetBelow<Animator>()!)]));
        // With _useHide left off, things already placed stay on the bears while the next set is
        // offered. Only bubbles and bears are listed for the reset, since each thing resets its
        // own animator when it is offered.
        var game = root.Add(new SizesController
        {
            _stackSize = sets,
            _spawnPosition = [.. bubbles.Select(bubble => bubble.Transform.Parent!)],
            _spawnPositionXOnNarrowScreen = [.. bubbles.Select(_ => BubbleXOnNarrowScreen)],
            _useClouds = true,
            _delayBeforeShowRaccoon = PartyEnding.Length,
            _sceneMusic = Sound("party-tune"),
            _finalSound = Sound("party-ready"),
            _animatorsToRebind = [.. bubbles, .. bears],
        });
        // Raised PartyEnding.Length seconds after the last drop, when the ending clip has run its
        // course.
        game.GameCompleted.Add(game.EnableFinalAnimation);

        var sounds = root.Add("Sounds");
        sounds.Add(new SizesSoundsController
        {
            music = sounds.AddMusic("Music"),
            final = sounds.Add(new SoundSource()),
            wrong = sounds.AddSound("slide-back"),
        });
        root.AddCheers();
        root.AddHints();
    }

    private static void AddZones(SceneObject root)
    {
        var zones = root.Add("Zones", new SortingGroup { Order = SortingOrders.Backdrop });
        // A zone bears the name of its size because a thing's DropName is its _positionPaste as
        // text; the two must match.
        zones.Add(new ColliderSwitcher
        {
            _sideColliders2D = [.. _guests.Select(guest => zones.AddZone(guest.Size.ToString(), guest.Column, isOn: false))],
        });
    }

    private static Seat AddSeat(SceneObject root, Guest guest)
    {
        var spot = root.Add(guest.Name, at: (guest.X, Ground));
        // The scale sits on the spot, so bear, stump and everything hung on them shrink together,
        // and sizes below are given as for the big bear.
        spot.Transform.Scale = (guest.Scale, guest.Scale, 1);

        var bear = spot.Add(Figure("party-bear"));
        var figure = bear.Get<Figure>()!;
        bear.Add(new Animator(BearAnimations.Machine(guest.Tempo)));
        // Reaches from the feet at 0 up to 6.4, before the spot's scale, and lets PartyBear feel a
        // touch.
        bear.Add(new BoxCollider { Offset = (0, 3.2f), Size = (4, 6.4f) });
        bear.Add(new SoundSource { Pitch = guest.Pitch });
        bear.Add(new PartyBear { _size = guest.Size, _column = guest.Column, _eyes = figure.Part("glasses").Transform });

        spot.Add(Figure("party-stump"), at: (0, -0.6f)).WithTouchReaction(Movements.Shiver, "knock");
        return new Seat(guest, spot, figure);
    }

    private static Animator AddBubble(SceneObject root, float y)
    {
        // The height belongs to the row, because on a narrow screen SizesController sets the spawn
        // point's local position to (x, 0, 0). Held in the bubble itself, it would be lost and all
        // three would meet in the middle.
        var bubble = OfferBubble.Add(root.Add("Row", at: (0, y)), "Bubble", at: (BubbleX, 0), scale: 0.77f, showState: "Show");
        // On the disc, so that it leaves with the bubble.
        bubble.Get<Figure>()!.Part("disc").Add(new CircleCollider { Radius = 2.1f });
        bubble.SceneObject.Parent!.Add(new TouchReaction { _movement = Movements.Squash, _sound = Sound("bubble") });
        return bubble;
    }

    private static DragObjectSize AddThing(SceneObject root, Kind kind, Seat seat)
    {
        // Each call adds a new place object to the seat, so it is made once per thing.
        var (guest, place) = (seat.Guest, kind.Place(seat));
        var picture = Figure(kind.Drawing);
        picture.Add(new Animator(kind.Machine));
        var thing = new DragObjectSize
        {
            _positionPaste = guest.Size,
            _pasteTweenType = kind.Flight,
            _magnificationFactor = guest.Scale,
            _previewAngle = kind.Tilt,
        };

        // However small it is, a finger takes it anywhere in its bubble.
        root.AddDraggable(
            guest.Name + kind.Name, at: place.Transform.Position, thing, picture, reach: BubbleRadius / guest.Scale, ThingOrder);
        // The thing now stands where it belongs, and DragObjectSize.SetObjectController reads that
        // pose as the goal of its flight. The scale equals _magnificationFactor, so it lands as
        // large as it was offered.
        thing.Transform.Scale = seat.Spot.Transform.Scale;
        // Heard when the thing lands and again when it is touched in its place.
        var voice = thing.Get<SoundSource>()!;
        (voice.Clip, voice.Pitch) = (Sound(kind.Sound), guest.Pitch);
        thing.SceneObject.Add(new SetAnimationTrigger { animator = seat.Bear.Get<Animator>()!, animatorTrigger = "Happy" });

        place.Add(new SortingGroup { Order = ShadowOrder });
        var colors = root.Get<ColorDealer>()!;
        colors.Add(kind.Drawing, kind.Colors, [picture], patterns: kind.Patterns);
        // The touch area starts disabled and ItemSlot enables it once the thing is pasted, so an
        // empty place doesn't answer touches.
        var slot = place.Add(new ItemSlot
        {
            _thing = thing,
            _shadow = place.Add(Props.Shadow(kind.Drawing, Color.White)).Add(new Animator(ItemAnimations.Shadow)),
            _touchArea = place.Add(new BoxCollider { Size = kind.Size, Enabled = false }),
        });
        slot._touched.Add(() => colors.Change(picture));
        return thing;
    }

    /// <summary>The string ends in the paw, and the balloon stays above it however the arm turns.</summary>
    private static SceneObject OverPaw(Seat seat) =>
        seat.Bear.Part("arm-right").Add("Paw", at: (0.92f, -1.02f), new Constraint(seat.Spot.Transform) { Moves = false })
            .Add("Place", at: (0.72f, 1.18f));

    /// <param name="Left">Left edge of the bear's column.</param>
    private sealed record Guest(string Name, PositionPaste Size, float X, float Scale, float Pitch, float Tempo, float Left, float Right)
    {
        /// <summary>
        /// Serves both as drop zone and as the area in which the bear declines a wrong thing.
        /// Neighbours share an edge, so there is no gap from -9.7 to 6: a miss at x = -4 is
        /// declined by the middle bear alone.
        /// </summary>
        public Rect Column => Rect.Between((Left, -5.5f), (Right, 5.5f));
    }

    /// <param name="Spot">Object at the bear's feet that has its scale and stands still.</param>
    private sealed record Seat(Guest Guest, SceneObject Spot, Figure Bear);

    private sealed record Kind(
        string Name, AnimatorMachine Machine, string Sound, PasteTweenType Flight, float Tilt, Vector2 Size, string[] Colors,
        string[] Patterns, Func<Seat, SceneObject> Place)
    {
        /// <summary>
        /// "Hat" gives "party-hat", the key for the figure, its shadow and its colours, so renaming
        /// a kind needs matching art.
        /// </summary>
        public string Drawing => $"party-{Name.ToLowerInvariant()}";
    }
}
