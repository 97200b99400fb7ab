/*
 * Builds a sheet of paper, three ink pads and one stamp, and wires them together. A touch on a pad
 * calls the stamp's Dip with that pad's place and color, while a tap on the paper calls its
 * PrintAt. The stamp passes a decal to the hub on the paper, where one Prints component per shape
 * is registered. The index in the table of shapes ties decal, identifier and Prints together, and
 * all Prints share one queue of what lies on the paper.
 */
using Playhouse.Gameplay;
using Stage;

namespace Director.Trials.Blocks;

/// <summary>A board to stamp on. The ink pads give the stamp its color, and a tap on the stamp itself gives it another shape.</summary>
internal static class PrintBoard
{
    /// <summary>
    /// The position in this table is the number of the shape, used both for the hub's identifiers
    /// and for the decals, so a new shape needs only a new row.
    /// </summary>
    private static readonly (string Drawing, Clip Movement, string Sound)[] _shapes =
    [
        ("print-star", Movements.Spin, "star"), ("print-flower", Movements.Squash, "meadow/flower"),
        ("print-heart", Movements.Bounce, "bubble"), ("print-snail", Movements.Wobble, "boing"),
    ];

    /// <summary>
    /// The first pad is also where the stamp starts, with that ink.
    /// </summary>
    private static readonly (Vector2 At, Color Ink)[] _pads =
    [
        ((-5.1f, -3.95f), Color.Parse("#f2645a")), ((-3.6f, -3.95f), Color.Parse("#ffae2b")), ((-2.1f, -3.95f), Color.Parse("#3fa7d6")),
    ];

    public static void AddPrintBoard(this SceneObject meadow, Discoveries discoveries)
    {
        // What lies on the paper is below the board's pegs.
        var paper = meadow.Add(Content.Figure("print-board"), at: (-3.6f, -3.4f)).Get<Figure>()!.Part("paper");
        // So much smaller that each print lies on it as a whole.
        var room = paper.Add(new SimpleBoundsPositionClamper { _boundSize = new Bounds(Vector3.Zero, (3.3f, 2.5f)) });
        var prints = paper.Add(new DecalApplierHub());
        // One queue for all kinds, so that the limit in Prints counts the whole paper: once a 41st
        // print is on it the oldest fades, whatever its shape.
        var onPaper = new Queue<SceneObject>();
        foreach (var (shape, (_, movement, sound)) in _shapes.Index())
        {
            var printer = paper.Add(new Prints { _seen = onPaper, _movement = movement, _sound = Content.Sound(sound) });
            prints._decalsAppliers.Add(new DecalsAppliers(new Identifier(shape), printer));
        }

        // ToArray makes the pads here, ahead of the stamp. Left lazy, they would be made only in
        // the loop below, after it.
        var pads = _pads.Select(pad => AddPad(meadow, pad.At, pad.Ink)).ToArray();
        var stamp = AddStamp(meadow, prints, room);
        // Each pad passes on its own place and ink, so the stamp goes to the pad that was touched
        // and has that one as its home from then on.
        foreach (var (pad, (at, ink)) in pads.Zip(_pads))
            pad._reaction = () => stamp.Dip(at, ink);

        paper.OnTap(stamp.PrintAt);
        // A clumsy tap isn't to move the meadow.
        paper.Add<DragProxy>();
        // Finding hangs on a finished print, not on the touch, so a stamp that is dragged but let
        // go far from the paper doesn't count.
        stamp._printed.Add(() => discoveries.Find(paper));
        var handle = stamp.Get<Figure>()!.Part("handle");
        discoveries.Offer(paper, place => discoveries._hand.Drag(handle, place));
    }

    private static TouchReaction AddPad(SceneObject meadow, Vector2 at, Color ink)
    {
        var pad = meadow.Add(Content.Figure("ink-pad", scale: 0.68f), at);
        pad.Get<Figure>()!.Part("paint").Get<SpriteRenderer>()!.Color = ink;
        pad.Add(new BoxCollider { Size = (2.1f, 2.6f), Offset = (0, 0.8f), IsTrigger = true });
        return pad.Add(new TouchReaction { _sound = Content.Sound("pick-up"), _movement = Movements.Squash });
    }

    private static Stamp AddStamp(SceneObject meadow, DecalApplierHub paper, SimpleBoundsPositionClamper room)
    {
        var (at, ink) = _pads[0];
        var figure = meadow.Add(Content.Figure("stamp", scale: 0.75f), at);
        var emblem = figure.Get<Figure>()!.Part("emblem").Add("Shape", new SpriteRenderer());
        emblem.Transform.Scale = (0.4f, 0.4f, 1);
        // With the pad around it: a finger that misses it a little is meant for it.
        figure.Add(new BoxCollider { Size = (2, 2.4f), Offset = (0, 0.8f), IsTrigger = true });
        // The decals are made in table order because the stamp picks one by its shape number. The
        // draggable and the displacement are added to the figure here, as the stamp itself only
        // gets references to them.
        var stamp = new Stamp
        {
            _paper = paper,
            _room = room,
            _decals = [.. _shapes.Select((shape, number) => MakeDecal(shape.Drawing, number))],
            _rubber = figure.Get<Figure>()!.Part("paint").Get<SpriteRenderer>()!,
            _emblem = emblem.Get<SpriteRenderer>()!,
            _draggable = figure.Draggable(),
            _toPaper = figure.Add(new SmoothDisplacement { _speed = 0.1f }),
        };
        // Show reads the decals, the rubber and the emblem, so it can only come after the
        // initializer above. It gives the emblem the first shape and colors everything with the
        // first ink.
        stamp.Show(ink);
        // PrintAt starts this delay and DoAction ends it. The print is made after the 0.1 s of the
        // displacement, well before the 0.4 s are over and the stamp goes home; a delay shorter
        // than the way to the paper would call it back too early.
        figure.Add(new DelayedAction { _action = stamp, _actionData = new ActionData { _duration = 0.4f } });
        figure.WithTouchReaction(Movements.Squash, "pick-up").OnClick(stamp.Tap);
        // Comes last, because the stamp's OnWake subscribes to the draggable and takes the
        // figure's position as its first pad.
        return figure.Add(stamp);
    }

    /// <summary>
    /// The decal is a pattern that isn't put on the paper itself: Prints copies its sprite, color
    /// and position to each print. Its number equals the index in the identifier that AddPrintBoard
    /// registers for the same shape.
    /// </summary>
    private static SceneObject MakeDecal(string drawing, int number) =>
        new(drawing, new SpriteRenderer { Sprite = Content.Art(drawing) }, new ObjectIdentifier { _identifiersData = number });
}
