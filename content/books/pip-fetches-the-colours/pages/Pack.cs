/*
 * Lets the reader send jar, bun and brush to their places on the sledge by touching them. For each
 * one Direct puts a breathing ghost on the sledge and the thing itself on the ground, and a touch
 * moves the thing over the ghost, which then vanishes while Pip laughs. DirectDistance and
 * DirectNeighbours add what can be touched besides, and share nothing with the packing.
 */
namespace Books.PipFetchesTheColours;

/// <summary>Three things belong on the sledge. When all lie there, Pip jumps on, and soon passes by far away.</summary>
internal sealed class Pack : PolarPage
{
    /// <summary>
    /// X and Y are where it lies at first, while OnSledge counts from the middle of the ride.
    /// </summary>
    private static readonly (string Name, float X, float Y, float Turn, string Sound, float OnSledge, float Scale)[] _luggage =
    [
        ("jar", -6.75f, -1.02f, 0, "jar-clink", -0.2f, 0.8f),
        ("bun", -4, -1.38f, 0, "pop-small", 1.5f, 0.8f),
        ("brush", -1.35f, -1.75f, -14, "brush", 0.62f, 0.8f),
    ];

    protected override void Direct()
    {
        Open();
        DirectDistance();
        var far = Put("far-sledge", at: (11, 1.1f), scale: 0.26f).Mirrored();
        DirectNeighbours();

        var ride = Place("Ride", at: (5.6f, -2.5f));
        Put("sledge", inside: ride);
        var pip = PutPip(at: (1.35f, -2.3f), scale: 0.52f);
        var tip = TipAfterRest();
        var packed = Counter().With(tip.Off);
        Put("ice-block", at: (-6.75f, -2.55f));
        Put("baking-stone", at: (-4, -2.55f), scale: 0.95f);
        foreach (var (name, x, y, turn, sound, place, scale) in _luggage)
        {
            var ghost = Put(name + "-place", at: (place, 1.18f), scale: scale, inside: ride).Breathe(0.03f, 0.9f);
            var thing = Put(name, at: (x, y), scale: scale, turn: turn);
            var settle = Together(Hide(ghost, 0.1f), Play("put-down"), Laugh(pip), packed);
            // The goal is the ghost's place in page units: the ride stands at (5.6, -2.5), so the
            // jar goes to 5.6 - 0.2 = 5.4, and -2.5 + 1.18 gives -1.32. Whoever moves the ride
            // must change both numbers here. The ghost goes only after the thing has arrived.
            Tap(thing, sound).With(TurnTo(thing, 0, 0.5f), Move(thing, (5.6f + place, -1.32f), 0.6f, Ease.InOutQuad).Then(settle));
        }
        Put("mound", at: (-1.35f, -2.5f), scale: 0.85f);
        Put("sledge-rail", inside: ride);
    }

    private void DirectDistance()
    {
        var air = Place("Air", (-2, 3.6f)).Drift(3, 6);
        PutGull(at: (0, 0), scale: 0.55f, inside: air);

        var doorway = Window("Grandmas-door", at: (4.89f, -0.1f), width: 1.15f, height: 1.5f);
        // Counted from the middle of the doorway, and cut off at its edges, so only what fits into
        // the door is seen of her.
        var seal = Put("grandma-seal", at: (0.02f, -2.05f), scale: 0.27f, inside: doorway).Clipped();
        Blink(seal["lids.closed"], every: 4.1f);
        // The head leans for 0.55 seconds and snaps back in 0.1, just as the mouth opens at 0.6.
        // At 1.6 she smiles again.
        var sneeze = Together(Change(seal["mouth.o"]), Turn(seal["head"], 12, 0.55f).AndBack(0.1f),
            Wait(0.6f).Then(Change(seal["mouth.open"])), Wait(1.6f).Then(Change(seal["mouth.smile"])));
        Tap(seal, "seal-hatchoo", bounce: 0).With(sneeze);
    }

    private void DirectNeighbours()
    {
        var washing = Put("washing", at: (0.8f, -1), scale: 0.62f);
        foreach (var (i, piece) in ((string[])["sock", "drawers", "mitten", "scarf"]).Index())
            washing[piece].Sway(6, 0.9f + 0.13f * i).Answers("swish", Turn(washing[piece], 40, 0.25f).AndBack());
    }
}
