namespace Books.CompCantSleep;

/// <summary>Plezio floats like a boat. Comp isn't one.</summary>
internal sealed class Lake : BedtimePage
{
    private static readonly (float X, float Y) _shore = (-5.8f, -1.65f), _water = (-2.3f, -2.35f), _plezio = (3.1f, -1.35f);

    protected internal override bool IsNight => true;

    protected internal override string Background => "#35458f";

    protected override void Direct()
    {
        Open("yawning");
        PutMoon(at: (3.5f, 3.6f), scale: 0.72f);
        PutGlowworm(at: (-0.2f, 1.8f), seconds: 6);
        PutLamp(at: (-8.1f, -1.2f), scale: 0.8f);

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

        var pillow = Put("pillow", at: (-7.5f, -2.1f), scale: 0.6f);
        var point = Bring(pillow, to: (_plezio.X - 2.2f, _plezio.Y + 0.9f),
            Show(cushion, 0), Briefly(plezio["mouth.open"], plezio["mouth.smile"], 1.6f));
        var comp = PutComp(at: _shore, scale: 0.68f);
        Try(comp, (pillow, point), Sink(comp), Ride(comp, plezio));

        var reader = Put("plezio", at: (-1.2f, 1.85f));
        foreach (var part in (string[])["flipper-near", "flipper-far", "arm-near", "arm-far"])
            reader[part].Hidden();
        PutFacts("plezio-facts", reader, "plezio-gurgle");
    }

    /// <summary>He lies down on the water, smiles, and is gone. A leaf comes back to the shore with him.</summary>
    private Chain Sink(Thing comp)
    {
        var leaf = Put("pad", at: (_shore.X + 0.05f, _shore.Y + 1.95f), scale: 0.5f).Hidden();
        var bubbles = Together([.. ((float[])[-0.5f, 0.1f, 0.7f]).Select(Order (x, i) =>
        {
            var bubble = Put("bubble", at: _water, scale: 0.6f).Hidden();
            return Wait(0.3f * i).Then(Fly(bubble, (_water.X + x, _water.Y - 0.2f), (_water.X + x, _water.Y + 1.1f), 1));
        })]);
        var ripples = Put("water", at: (_water.X - 0.1f, _water.Y + 0.15f), scale: 0.36f).Hidden();
        return OneByOne(
            Move(comp, (-4.2f, 0.3f), 0.35f, Ease.OutQuad).With(Play("hop"), TurnTo(comp, 90, 0.7f)),
            Move(comp, (_water.X + 1.1f, _water.Y + 0.55f), 0.35f, Ease.InQuad),
            MoveBy(comp, 0, -0.15f, 0.7f).AndBack().With(Play("splash", volume: 0.5f), Show(ripples, 0.1f), ShutEyes(comp, 2.4f)),
            Wait(0.3f), MoveBy(comp, 0, -2.6f, 1.1f, Ease.InQuad).With(Play("glug"), Change(comp["mouth.o"])),
            Wait(0.2f).With(bubbles, Hide(ripples, 0.6f)), Hide(comp, 0), Wait(1.2f),
            Move(comp, _shore, 0).With(TurnTo(comp, 0, 0)),
            Show(comp, 0.2f).With(Show(leaf, 0.2f), Play("splash", volume: 0.5f), For(0.8f, Turn(comp, 6, 0.07f).AndBack())),
            Wait(2.4f).With(Change(comp["mouth.smile"])),
            Hide(leaf, 0.3f).With(Play("comp-giggle")));
    }

    /// <summary>Next time he takes a boat that floats. It is ticklish.</summary>
    private Chain Ride(Thing comp, Thing plezio)
    {
        var giggle = Together(
            Play("plezio-gurgle"), Briefly(plezio["mouth.open"], plezio["mouth.smile"]),
            For(0.9f, Turn(plezio["body"], 4, 0.1f).AndBack()));
        return OneByOne(
            Move(comp, (-1, 2.4f), 0.6f, Ease.OutQuad).With(Play("hop"), TurnTo(comp, 90, 1.1f)),
            Move(comp, (_plezio.X + 1.5f, _plezio.Y + 1.6f), 0.6f, Ease.InQuad), Wait(1.6f).With(Play("put-down"), ShutEyes(comp, 1.8f)),
            Wait(0.8f).With(giggle, Change(comp["mouth.o"])),
            Move(comp, (-1.6f, 2.8f), 0.6f, Ease.OutQuad).With(Play("boing", volume: 0.6f), TurnTo(comp, 0, 1.1f)),
            Move(comp, _shore, 0.6f, Ease.InQuad), Wait(0.3f).With(Play("comp-giggle"), Change(comp["mouth.smile"])));
    }
}
