/*
 * Lets Comp try to sleep on the water, first by himself and then on Plezio, until a pillow has
 * been brought to Plezio. Direct sets the scene and hands two chains to Try: Sink for the first
 * attempt and Ride for the next. Sink swaps Comp for a second figure that is cut off at the water
 * line, and swaps him back on the shore. Both chains must leave Comp at _shore, upright and facing
 * as before, because an attempt can be repeated from there.
 */
namespace Books.CompCantSleep;

/// <summary>Plezio floats like a boat. Comp isn't one.</summary>
internal sealed class Lake : BedtimePage
{
    /// <summary>
    /// The window in Sink, the ripples and the landing all take their height from this, so they
    /// move together when it changes.
    /// </summary>
    private const float WaterLine = -1.95f;

    private static readonly (float X, float Y) _shore = (-5.8f, -1.65f), _plezio = (3.1f, -1.35f);

    /// <summary>Where Comp's feet are while he lies on the water, sits in it, leaves it, and skips over it.</summary>
    private static readonly (float X, float Y)
        _floating = (-1.2f, -1.45f), _sitting = (-2.6f, -2.7f), _landing = (-4.9f, WaterLine), _skip = (-2.2f, -1.5f);

    protected internal override bool IsNight => true;

    protected internal override string Background => "#35458f";

    protected override void Direct()
    {
        Open("yawning");
        PutMoon(at: (3.5f, 3.6f), scale: 0.72f);
        PutGlowworm(at: (-0.2f, 1.8f), seconds: 6);
        PutLamp(at: (-8.1f, -1.2f), scale: 0.8f);

        // This is the pillow in its final place, larger and tilted. It stays hidden until the
        // loose one has been brought within reach of the point beside Plezio's head.
        var cushion = Put("pillow", at: (_plezio.X - 2.35f, _plezio.Y + 0.85f), scale: 1.05f, turn: -6).Hidden();
        var plezio = Put("plezio", at: _plezio, scale: 0.84f).Float(0.08f, 1.9f);
        plezio["head"].Sway(2, 1.9f);
        plezio["flipper-near"].Sway(5, 1.6f);
        plezio["arm-near"].Sway(-4, 1.8f);
        plezio.Answers("plezio-gurgle",
            Together(Briefly(plezio["mouth.open"], plezio["mouth.smile"]), Turn(plezio["flipper-near"], 26, 0.3f).AndBack()),
            Turn(plezio["body"], 7, 0.5f).AndBack(),
            For(1, Turn(plezio["tail"], 16, 0.16f).AndBack()));
        Put("water", at: (_plezio.X + 0.1f, _plezio.Y + 0.1f), scale: 0.82f).Drift(0.15f, 2.2f);
        FallAsleep("Plezio", steps: 2, nose: (-0.5f, 0.5f), star: (0.4f, 4));

        var frog = PutFrames(["lily"], at: (7.9f, -2.05f), scale: 0.5f).Sway(2, 1.7f);
        Tap(frog, "plezio-gurgle", bounce: 0.06f).With(Peek(frog, seconds: 2));

        var pillow = Put("pillow", at: (-7.5f, -2), scale: 0.6f);
        var point = Bring(pillow, to: (_plezio.X - 2.2f, _plezio.Y + 0.9f), within: 5, friend: null,
            Show(cushion, 0), Briefly(plezio["mouth.open"], plezio["mouth.smile"], 1.6f));
        var comp = PutComp(at: _shore, scale: 0.68f);
        Try(comp, (pillow, point), Sink(comp), Ride(comp, plezio));

        var reader = Put("plezio", at: (-1.2f, 1.85f));
        foreach (var part in (string[])["flipper-near", "flipper-far", "arm-near", "arm-far"])
            reader[part].Hidden();
        PutFacts("plezio-facts", reader, "plezio-gurgle");
    }

    /// <summary>He lies down on the water and smiles. Then his feet go under, and he wades home with a leaf on his head.</summary>
    private Chain Sink(Thing comp)
    {
        // What is below the water can't be seen.
        var above = Place("Water", at: (3, -0.05f), inside: Window("Above-the-water", at: (-3, WaterLine + 2), width: 8, height: 4));
        // The window's middle is at (-3, 0.05) and its content is shifted by (3, -0.05), so the
        // two cancel out and the bather can use the same spots as Comp. With a height of 4, the
        // window ends 2 below its middle, which is just the water line.
        var bather = Put("comp", at: _floating, scale: 0.68f, turn: 90, inside: above).Clipped().Hidden();
        Thing PutLeaf(Thing on) => Put("pad", at: (-0.1f, 1.35f), scale: 0.74f, inside: on["head"]).Hidden();
        // Each figure wears its own leaf at the same place on its head. When the figures are
        // swapped the leaves are swapped too, and it looks like one leaf.
        var (wetLeaf, leaf) = (PutLeaf(on: bather), PutLeaf(on: comp));
        var ripples = Put("water", at: (_floating.X - 0.9f, WaterLine + 0.1f), scale: 0.36f).Hidden();
        var splutters = Together(
            Play("glug"), Show(wetLeaf, 0.1f), Change(bather["lids.open"]), Change(bather["mouth.o"]),
            For(0.9f, Turn(bather, 6, 0.07f).AndBack()));
        // The ripples go 1.4 in 0.9 seconds and the bather 2.3 in 1.5, which is nearly the same
        // speed, so they stay around him. They fade while his feet rise to the water line.
        var wades = Together(
            Run(bather, 1.5f, 0.2f), MoveBy(ripples, -1.4f, 0, 0.9f, Ease.Linear), Wait(0.6f).Then(Hide(ripples, 0.4f)));
        // The bather is put in place, turned and given closed eyes before he is shown, since an
        // earlier attempt left him at the landing with his eyes open. The ripples return to their
        // own place for the same reason. Comp likewise moves to the landing while hidden. The
        // final flips set both figures facing as at the start.
        return OneByOne(
            Move(comp, (-3.2f, -0.4f), 0.35f, Ease.OutQuad).With(Play("hop"), TurnTo(comp, 90, 0.7f)),
            Move(comp, _floating, 0.35f, Ease.InQuad),
            Move(bather, _floating, 0).With(TurnTo(bather, 90, 0), Change(bather["lids.closed"]), Move(ripples, ripples, 0)),
            Hide(comp, 0).With(Show(bather, 0), Show(ripples, 0.1f), Play("splash", volume: 0.5f)),
            MoveBy(bather, 0, -0.12f, 0.8f).AndBack(),
            Move(bather, _sitting, 0.6f).With(TurnTo(bather, 0, 0.6f), MoveBy(ripples, _sitting.X - _floating.X + 0.9f, 0, 0.6f)),
            Wait(1.3f).With(splutters),
            FlipTo(bather, 180, 0).With(Change(bather["mouth.smile"])),
            Move(bather, _landing, 1.5f, Ease.Linear).With(wades),
            Move(comp, _landing, 0).With(TurnTo(comp, 0, 0)), FlipTo(comp, 180, 0),
            Show(comp, 0).With(Hide(bather, 0), Show(leaf, 0), Hide(wetLeaf, 0)),
            Move(comp, _shore, 0.5f).With(Run(comp, 0.5f)),
            FlipTo(comp, 0, 0).With(FlipTo(bather, 0, 0), Play("comp-giggle"), Hide(leaf, 0.3f)));
    }

    /// <summary>Next time he skips over the water to a boat that floats. It is ticklish.</summary>
    private Chain Ride(Thing comp, Thing plezio)
    {
        var giggle = Together(
            Play("plezio-gurgle"), Briefly(plezio["mouth.open"], plezio["mouth.smile"]),
            For(0.9f, Turn(plezio["body"], 4, 0.1f).AndBack()));
        // He turns by 90 degrees during the first two hops, 0.25 seconds each, and back again
        // during the last two. On Plezio he lies at (4.6, 0.25), which follows from _plezio, while
        // the high points of the jumps are fixed and must be adjusted if Plezio is moved.
        return OneByOne(
            Move(comp, (-4, -0.6f), 0.25f, Ease.OutQuad).With(Play("hop"), TurnTo(comp, 90, 0.5f)),
            Move(comp, _skip, 0.25f, Ease.InQuad),
            Move(comp, (2, 2), 0.5f, Ease.OutQuad).With(Play("splash", volume: 0.4f)),
            Move(comp, (_plezio.X + 1.5f, _plezio.Y + 1.6f), 0.4f, Ease.InQuad), Wait(1.6f).With(Play("put-down"), ShutEyes(comp, 1.8f)),
            Wait(0.8f).With(giggle, Change(comp["mouth.o"])),
            Move(comp, (2, 2), 0.4f, Ease.OutQuad).With(Play("boing", volume: 0.6f)), Move(comp, _skip, 0.5f, Ease.InQuad),
            Move(comp, (-4, -0.6f), 0.25f, Ease.OutQuad).With(Play("splash", volume: 0.4f), TurnTo(comp, 0, 0.5f)),
            Move(comp, _shore, 0.25f, Ease.InQuad),
            Wait(0.1f).With(Play("comp-giggle"), Change(comp["mouth.smile"])));
    }
}
