/*
 * Shows Pahi sleeping with his head against a rock, and Comp trying the same with a stone that
 * turns out to be alive. Direct sets up the bumping head, the pillow that quiets it, and the two
 * attempts for Try: Lean and then CarryOff. Both chains move Comp and the stone together, and both
 * have to bring them back to _comp and _stone with the stone on its first frame, or the next
 * attempt would begin in the wrong place.
 */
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
        PutMoon(at: (1.4f, 3.8f), scale: 0.78f);
        PutGlowworm(at: (-0.9f, 1.9f), seconds: 7);
        PutLamp(at: (-8, -2.1f), scale: 0.85f);

        var rock = Put("big-rock", at: (6.5f, -2.4f), scale: 0.95f);
        // Turned almost upright, because it ends up between Pahi's head and the side of the rock.
        // Whether it is visible also tells the bump below if there is still something to hear.
        var cushion = Put("pillow", at: (5.05f, 0.55f), scale: 0.8f, turn: 78).Hidden();
        var pahi = Put("pahi", at: _pahi, scale: 0.86f);
        pahi["tail"].Sway(4, 1.9f);
        pahi["arm-near"].Sway(4, 1.6f);
        // The head nods every time, but the sound and the nudge of the rock come 0.45 seconds
        // later and only without the cushion. The condition is checked at each bump, so the pillow
        // silences the rock from then on without stopping the nodding.
        var bump = Together(
            Turn(pahi["head"], 5, 0.25f).AndBack(),
            Wait(0.45f).Then(IsVisible(cushion).No(Play("soft-bump", volume: 0.5f), MoveBy(rock, 0.06f, 0, 0.06f).AndBack())));
        Every(5, bump);
        Tap(pahi, "pahi-snore", bounce: 0.03f).With(bump, Briefly(pahi["mouth.open"], pahi["mouth.smile"]));
        Tap(rock, "soft-bump", bounce: 0.02f).With(Turn(pahi["tail"], 20, 0.3f).AndBack());
        FallAsleep("Pahi", steps: 2, nose: (4.6f, 0.1f), star: (-0.3f, 4));

        var pillow = Put("pillow", at: (-6.55f, -1.95f), scale: 0.62f);
        var point = Bring(pillow, to: (4.6f, 0.3f), within: 4.2f, friend: null,
            Show(cushion, 0), Briefly(pahi["mouth.open"], pahi["mouth.smile"], 1.6f));
        var stone = PutFrames(["stone"], at: _stone, scale: 0.85f);
        Tap(stone, "stone-shh", bounce: 0.04f);
        var comp = PutComp(at: _comp, scale: 0.66f);
        Try(comp, (pillow, point), Lean(comp, stone), CarryOff(comp, stone));

        var reader = Put("pahi", at: (-5, 0.85f), scale: 0.95f);
        reader["tail"].Hidden();
        PutFacts("pahi-facts", reader, "pahi-snore");
    }

    /// <summary>It wakes, hushes him, and looks for a quieter place. Comp finds out what he was leaning on.</summary>
    private Chain Lean(Thing comp, Thing stone)
    {
        // The stone stays for 1.1 seconds after it wakes, then walks 1.9 to the right. Comp's wait
        // beside it is 1.2 seconds, so he tips over just after his support has begun to leave.
        var leaves = Together(
            Play("stone-shh"), PlayFrames(stone, 1, 2, secondsEach: 0.05f), Wait(1.1f).Then(
                Move(stone, (_stone.X + 1.9f, _stone.Y), 1.6f), For(1.6f, Turn(stone, 4, 0.15f).AndBack())));
        var returns = Together(
            Move(stone, _stone, 1.1f).Then(PlayFrames(stone, 2, 1, secondsEach: 0.05f)), For(1.1f, Turn(stone, 4, 0.12f).AndBack()));
        // Turn adds to the angle he has: -22 for leaning and -68 for falling make -90, flat on the
        // ground. He is raised by 0.7 as he falls and lowered by the same 0.7 as he gets up.
        // TurnTo goes to 0 whatever came before.
        return OneByOne(
            Move(comp, (_comp.X + 0.75f, _comp.Y), 0.6f).With(Run(comp, 0.6f)),
            Turn(comp, -22, 0.5f, Ease.InQuad).With(ShutEyes(comp, 1.6f)),
            Wait(0.7f).With(Play("soft-bump")), Wait(1.2f).With(leaves, Change(comp["mouth.o"])),
            Turn(comp, -68, 0.6f, Ease.OutBounce).With(MoveBy(comp, 0, 0.7f, 0.3f)),
            Wait(0.9f).With(Play("soft-bump", volume: 0.5f), Change(comp["mouth.smile"])),
            TurnTo(comp, 0, 0.4f).With(Play("comp-giggle"), MoveBy(comp, 0, -0.7f, 0.4f)),
            Move(comp, _comp, 0.8f).With(Run(comp, 0.8f), returns));
    }

    /// <summary>Next time he settles on top of it, and it goes for a walk.</summary>
    private Chain CarryOff(Thing comp, Thing stone)
    {
        var steps = For(2.2f, Turn([comp, stone], 3, 0.15f).AndBack());
        // Comp and the stone are moved as a pair, 1.9 out and 1.9 back in equal times, so he stays
        // on top and the stone ends where it began. Keep both distances the same. He lands 1.35
        // above the stone's own spot.
        return OneByOne(
            Move(comp, (-3.4f, -0.1f), 0.35f, Ease.OutQuad).With(Play("hop")),
            Move(comp, (_stone.X - 0.1f, _stone.Y + 1.35f), 0.3f, Ease.InQuad),
            Wait(1.2f).With(Play("soft-bump"), ShutEyes(comp, 3.6f)),
            Wait(0.5f).With(Play("stone-shh"), PlayFrames(stone, 1, 2, secondsEach: 0.05f)),
            MoveBy([comp, stone], 1.9f, 0, 2.2f).With(steps), Wait(0.6f).With(Change(comp["mouth.o"])),
            MoveBy([comp, stone], -1.9f, 0, 2.2f).With(steps), PlayFrames(stone, 2, 1, secondsEach: 0.05f),
            Move(comp, (-3.4f, -0.1f), 0.3f, Ease.OutQuad).With(Play("hop"), Change(comp["mouth.smile"])),
            Move(comp, _comp, 0.35f, Ease.InQuad));
    }
}
