namespace Books.PipFetchesTheColors;

/// <summary>Three things belong on the sled. When all lie there, Pip jumps on, and soon passes by far away.</summary>
internal sealed class Pack : PolarPage
{
    private static readonly (string Name, float X, float Y, float Turn, string Sound, float OnSledge)[] _luggage =
    [
        ("jar", -6.75f, -1.09f, 0, "jar-clink", 5.1f), ("brush", -1.35f, -1.95f, -14, "brush", 6.08f),
        ("bun", -4.05f, -1.55f, 0, "pop-small", 7.2f),
    ];

    /// <summary>How high the sled's deck is.</summary>
    private const float Deck = -1.36f;

    protected override void Direct()
    {
        Open();
        DirectDistance();
        DirectNeighbors();
        foreach (var (x, width) in ((float, float)[])[(-6.75f, 3.4f), (-4.05f, 3.4f)])
            Shadow((x, -2.5f), width);

        // It stands where the page does, so that what is put into it stays where it lies. It comes home in front of everything.
        var ride = Place("Ride").InLayer(1);
        Shadow((5.6f, -2.5f), 6.6f, inside: ride);
        var shadow = Shadow((1.3f, -2.45f), 2.6f, inside: ride);
        Put("sledge", at: (5.6f, -2.5f), inside: ride).Answers("knock", MoveBy(ride, 0, 0.14f, 0.1f).AndBack());
        var pip = PutPip(at: (1.3f, -2.42f), scale: 0.52f, inside: ride);
        var packed = Counter().With(TipAfterRest().Off);
        Put("ice-block", at: (-6.75f, -2.55f));
        Put("baking-stone", at: (-4.05f, -2.55f), scale: 0.95f);
        // Each returns to it when the page opens again, and so behind the mound.
        var luggage = Place("Luggage").InLayer(1);
        List<Thing> things = [];
        Cue next = Together();
        foreach (var (name, x, y, turn, sound, place) in _luggage)
        {
            var ghost = Put(name + "-place", at: (place, Deck), scale: 0.76f, inside: ride).Breathe(0.04f, 0.8f);
            var thing = Put(name, at: (x, y), scale: 0.76f, turn: turn, inside: luggage);
            // Wherever it is put down on the sled, it finds its own place.
            Carry(thing, to: (place, Deck), within: 2.4f, seconds: 0.25f).With(TurnTo(thing, 0, 0.2f))
                .IfMissed(Play("slide-back"), TurnTo(thing, turn, 0.2f))
                .Then(PutInto(thing, ride), Hide(ghost, 0.1f), Play("put-down"), Laugh(pip), packed);
            Tap(thing, sound);
            things.Add(thing);
            next = IsVisible(ghost).Yes(Gesture(1.2f, (x, y + 0.5f), (place, Deck + 0.6f))).No(next);
        }
        // All of them call for it at once.
        Beckon([.. things], after: 5, by: Wait(0.05f).Then(next));
        Put("mound", at: (-1.35f, -2.5f), scale: 0.85f).InLayer(1);
        Put("sledge-rail", at: (5.6f, -2.5f), inside: ride);

        packed.Reaches(_luggage.Length, Raise(Toys), Wait(0.6f).Then(SetOff(ride, pip, shadow)));
    }

    /// <summary>Pip hops on behind his luggage, and away they go. They pass by in the distance, and come round again.</summary>
    private Chain SetOff(Thing ride, Thing pip, Thing shadow)
    {
        // It vanishes behind Grandma's igloo.
        var distance = Window("Distance", at: (5.2f, 1.4f), width: 9.9f, height: 2.6f);
        var far = Put("far-sledge", at: (5.8f, -0.98f), scale: 0.25f, inside: distance).Mirrored().Clipped();
        Thing[] standing = [pip["leg-left"], pip["leg-right"], shadow];
        return OneByOne(
            AllOf(Move(pip, (3.55f, 0.6f), 0.35f, Ease.OutQuad).With(Play("pip-hurray"), Flap(pip))),
            Move(pip, (3.75f, -1.5f), 0.25f, Ease.InQuad).With(Hide(standing, 0.1f)),
            Wait(0.4f),
            Move(ride, (14, 0), 1.8f, Ease.InQuad).With(Play("whoosh")),
            Move(far, (-6.7f, -0.98f), 9, Ease.Linear),
            Move(ride, (-20, 0), 0), Move(ride, ride, 2.4f, Ease.OutQuad).With(Play("whoosh"), Flap(pip)));
    }

    private void DirectDistance()
    {
        var air = Place("Air", (-1, 3.7f)).Drift(3, 6);
        PutGull(at: (0, 0), scale: 0.55f, inside: air);

        var doorway = Window("Grandmas-door", at: (-1.75f, 0.3f), width: 1.2f, height: 1.6f);
        var seal = Put("grandma-seal", at: (0, -1.9f), scale: 0.26f, inside: doorway).Clipped();
        Blink(seal["lids.closed"], every: 4.1f);
        var sneeze = Together(Change(seal["mouth.o"]), Turn(seal["head"], 12, 0.55f).AndBack(0.1f),
            Wait(0.6f).Then(Change(seal["mouth.open"])), Wait(1.6f).Then(Change(seal["mouth.smile"])));
        Tap(seal, "seal-hatchoo", bounce: 0).With(sneeze);
    }

    private void DirectNeighbors()
    {
        var washing = Put("washing", at: (3.2f, -0.85f), scale: 0.42f);
        foreach (var (i, piece) in ((string[])["sock", "drawers", "mitten", "scarf"]).Index())
            washing[piece].Sway(6, 0.9f + 0.13f * i).Answers("swish", Turn(washing[piece], 18, 0.2f).AndBack());

        PutHare(at: (-8.75f, -2.45f), scale: 0.62f);
    }
}
