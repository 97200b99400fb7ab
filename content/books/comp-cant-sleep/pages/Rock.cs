namespace Books.CompCantSleep;

/// <summary>Pahi leans his head against a rock. The one that Comp finds is asleep already.</summary>
internal sealed class Rock : BedtimePage
{
    private static readonly (float X, float Y) _pahi = (2.7f, -2.4f), _comp = (-4.6f, -2.45f), _stone = (-2, -2.45f);

    protected internal override bool IsNight => true;

    protected internal override string Background => "#242c66";

    protected override void Direct()
    {
        Open("yawning");
        PutMoon(at: (0.2f, 3.9f), scale: 0.78f);
        PutGlowworm(at: (-4.4f, 2.6f), seconds: 7);
        var steps = Counter();
        var lamp = PutLamp(at: (-8, -2.1f), scale: 0.85f, steps);

        var rock = Put("big-rock", at: (6.5f, -2.4f), scale: 0.95f);
        var pahi = Put("pahi", at: _pahi, scale: 0.86f);
        pahi["tail"].Sway(4, 1.9f);
        pahi["arm-near"].Sway(4, 1.6f);
        var cushion = Put("pillow", at: (4.95f, 0.45f), scale: 0.72f, turn: 80).Hidden();
        var bump = Together(
            Turn(pahi["head"], 5, 0.25f).AndBack(),
            Wait(0.45f).Then(IsVisible(cushion).No(Play("soft-bump", volume: 0.5f), MoveBy(rock, 0.06f, 0, 0.06f).AndBack())));
        Every(5, bump);
        Tap(pahi, "pahi-snore", bounce: 0.03f).With(bump, Briefly(pahi["mouth.open"], pahi["mouth.smile"]));
        Tap(rock, "soft-bump", bounce: 0.02f).With(Turn(pahi["tail"], 20, 0.3f).AndBack());

        var tries = DirectStone();
        steps.Reaches(2, Asleep("Pahi", star: (4.2f, 3.8f)), Play("pahi-snore", volume: 0.6f));
        DirectPillow(pahi, cushion, steps, lamp, tries);
    }

    /// <summary>It wakes, hushes him, and looks for a quieter place. Comp finds out what he was leaning on.</summary>
    private Counter DirectStone()
    {
        var stone = PutFrames(["stone"], at: _stone, scale: 0.85f);
        var comp = PutComp(at: _comp, scale: 0.66f);
        var tries = Counter();
        var busy = Counter();
        var leaves = Together(
            Play("stone-shh"), PlayFrames(stone, 1, 2, secondsEach: 0.05f), Wait(1.1f).Then(
                Move(stone, (_stone.X + 1.9f, _stone.Y), 1.6f), For(1.6f, Turn(stone, 4, 0.15f).AndBack())));
        var lean = OneByOne(
            Move(comp, (_comp.X + 0.75f, _comp.Y), 0.6f).With(Run(comp, 0.6f)),
            Turn(comp, -22, 0.5f, Ease.InQuad).With(ShutEyes(comp, 1.6f)),
            Wait(0.7f).With(Play("soft-bump")), Wait(1.2f).With(leaves, Change(comp["mouth.o"])),
            Turn(comp, -68, 0.6f, Ease.OutBounce), Wait(0.9f).With(Play("soft-bump", volume: 0.5f), Change(comp["mouth.smile"])),
            TurnTo(comp, 0, 0.4f).With(Play("comp-giggle")), Move(comp, _comp, 0.8f).With(Run(comp, 0.8f)),
            Move(stone, _stone, 2).With(For(2, Turn(stone, 4, 0.15f).AndBack())),
            PlayFrames(stone, 2, 1, secondsEach: 0.05f));
        lean.Then(busy.Zero);
        Tap(comp, "comp-giggle").With(tries, Is(busy, 0).Yes(busy, lean));
        Tap(stone, "stone-shh", bounce: 0.04f).With(Is(busy, 0).Yes(Peek(stone)));
        Beckon(comp, after: 6, by: Gesture(0.4f, (_comp.X + 0.2f, _comp.Y + 0.9f)));
        return tries;
    }

    private void DirectPillow(Thing pahi, Thing cushion, Counter steps, Thing lamp, Counter tries)
    {
        Spot lies = (-6.5f, -2.2f), head = (4.6f, 0.3f);
        var pillow = Put("pillow", at: lies, scale: 0.62f);
        var pointAtPillow = Beckon(pillow, after: 5, by: Gesture(1.4f, lies, head));
        var pointAtLamp = Beckon(lamp, after: 5, by: Gesture(0.4f, (-6.6f, 0.3f)));
        Tap(pillow, "pick-up");
        tries.Reaches(1, IsVisible(pillow).Yes(pointAtPillow));
        Carry(pillow, to: head, within: 2).Then(
            pointAtPillow.Off, steps, Hide(pillow, 0), Show(cushion, 0), Play("tuck-in"), pointAtLamp,
            Briefly(pahi["mouth.open"], pahi["mouth.smile"], 1.6f));
    }
}
