namespace Books.CompCantSleep;

/// <summary>Plezio floats on her back like a boat. Comp isn't one.</summary>
internal sealed class Lake : BedtimePage
{
    private static readonly (float X, float Y) _shore = (-6.1f, -1.7f), _water = (-2.3f, -2.35f), _plezio = (3.1f, -1.35f);

    protected internal override bool IsNight => true;

    protected internal override string Background => "#35458f";

    protected override void Direct()
    {
        Open("yawning");
        PutMoon(at: (3.5f, 3.6f), scale: 0.72f);
        PutGlowworm(at: (-2.6f, 2.2f), seconds: 6);
        var steps = Counter();
        var lamp = PutLamp(at: (-8.1f, -1.2f), scale: 0.8f, steps);

        var cushion = Put("pillow", at: (_plezio.X - 2.2f, _plezio.Y + 0.35f), scale: 0.86f, turn: -8).Hidden();
        var plezio = Put("plezio", at: _plezio, scale: 0.84f).Float(0.08f, 1.9f);
        plezio["head"].Sway(2, 1.9f);
        plezio["flipper-near"].Sway(5, 1.6f);
        plezio["arm-near"].Sway(-4, 1.8f);
        plezio.Answers("plezio-gurgle",
            Together(Briefly(plezio["mouth.open"], plezio["mouth.smile"]), Turn(plezio["flipper-near"], 26, 0.3f).AndBack()),
            Turn(plezio["body"], 7, 0.5f).AndBack(),
            For(1, Turn(plezio["tail"], 16, 0.16f).AndBack()));
        var surface = Put("water", at: (_plezio.X + 0.1f, _plezio.Y + 0.1f), scale: 0.82f).Drift(0.15f, 2.2f);

        var frog = PutFrames(["lily"], at: (7.9f, -2.05f), scale: 0.5f).Sway(2, 1.7f);
        Tap(frog, "plezio-gurgle", bounce: 0.06f).With(Peek(frog, seconds: 2));

        var tries = DirectBoat();
        steps.Reaches(2, Asleep("Plezio", star: (-3.9f, 3.9f)), Play("plezio-gurgle", volume: 0.6f));
        DirectPillow(plezio, cushion, steps, lamp, tries);
    }

    /// <summary>He lies down on the water, smiles, and is gone. A leaf comes back to the shore with him.</summary>
    private Counter DirectBoat()
    {
        var comp = PutComp(at: _shore, scale: 0.62f);
        var leaf = Put("pad", at: (_shore.X + 0.1f, _shore.Y + 2.45f), scale: 0.5f).Hidden();
        var bubbles = Array.ConvertAll([-0.5f, 0.1f, 0.7f], x => Put("bubble", at: (_water.X + x, _water.Y), scale: 0.6f).Hidden());
        var rise = Together([.. bubbles.Select(Order (bubble, i) => Wait(0.3f * i).Then(
            Fly(bubble, (bubble.At.X, bubble.At.Y - 0.2f), (bubble.At.X, bubble.At.Y + 1.1f), 1)))]);

        var tries = Counter();
        var away = Counter();
        var boat = OneByOne(
            Move(comp, (-4.2f, 0.3f), 0.35f, Ease.OutQuad).With(Play("hop"), TurnTo(comp, 90, 0.7f)),
            Move(comp, (_water.X + 1.1f, _water.Y + 0.55f), 0.35f, Ease.InQuad),
            MoveBy(comp, 0, -0.15f, 0.7f).AndBack().With(Play("splash", volume: 0.5f), ShutEyes(comp, 2.4f)),
            Wait(0.3f), MoveBy(comp, 0, -2.6f, 1.1f, Ease.InQuad).With(Play("glug"), Change(comp["mouth.o"])),
            Wait(0.2f).With(rise), Hide(comp, 0), Wait(1.2f),
            Move(comp, (_shore.X, _shore.Y), 0).With(TurnTo(comp, 0, 0)),
            Show(comp, 0.2f).With(Show(leaf, 0.2f), Play("splash", volume: 0.5f), For(0.8f, Turn(comp, 6, 0.07f).AndBack())),
            Wait(2.4f).With(Change(comp["mouth.smile"])),
            Hide(leaf, 0.3f).With(Play("comp-giggle")));
        boat.Then(away.Zero);
        Tap(comp, "comp-giggle").With(tries, Is(away, 0).Yes(away, boat));
        Beckon(comp, after: 6, by: Gesture(0.4f, (_shore.X + 0.2f, _shore.Y + 0.9f)));
        return tries;
    }

    private void DirectPillow(Thing plezio, Thing cushion, Counter steps, Thing lamp, Counter tries)
    {
        Spot lies = (-4.1f, -2.2f), head = (_plezio.X - 2.2f, _plezio.Y + 0.9f);
        var pillow = Put("pillow", at: lies, scale: 0.6f);
        var pointAtPillow = Beckon(pillow, after: 5, by: Gesture(1.4f, lies, head));
        var pointAtLamp = Beckon(lamp, after: 5, by: Gesture(0.4f, (-6.8f, 1)));
        Tap(pillow, "pick-up");
        tries.Reaches(1, IsVisible(pillow).Yes(pointAtPillow));
        Carry(pillow, to: head, within: 2).Then(
            pointAtPillow.Off, steps, Hide(pillow, 0), Show(cushion, 0), Play("tuck-in"), pointAtLamp,
            Briefly(plezio["mouth.open"], plezio["mouth.smile"], 1.6f));
    }
}
