/*
 * Sets the summer scene in one pass through Direct: the background and its animals first, then the
 * mushrooms, and Snail last. Longer journeys belong to an invisible place and the small movements
 * to the things inside it, so that ants, seed and Snail can travel and wobble at once. The
 * mushrooms share one tip, which is turned off when one of them is tapped.
 */
namespace Books.PostForMole;

/// <summary>Summer on the mossy log: ants march past Snail, and four mushrooms can sing her melody.</summary>
internal sealed class Log : GardenPage
{
    /// <summary>
    /// Position matters: index 0 gets the flag trick and the others lift a load, so the captain
    /// must stay first. Seven ants at a gap of 3.2 make 22.4, just the way from -11.2 to 11.2, so
    /// the row closes evenly when it begins again. Another ant needs a new gap or edge.
    /// </summary>
    private static readonly string[] _ants = ["ant-captain", "ant-crumb", "ant-leaf", "ant-berry", "ant-crumb", "ant-leaf", "ant-berry"];

    /// <summary>
    /// The place in this list picks the picture: the first entry becomes mushroom-1, so both must
    /// keep the same order.
    /// </summary>
    private static readonly (float X, string Note, string Color)[] _mushrooms =
    [
        (1.5f, "mushroom-f", "#f58a5a"), (3.18f, "mushroom-a", "#ffb84e"),
        (4.76f, "mushroom-c", "#f2a0aa"), (6.28f, "mushroom-d", "#c8a4e8"),
    ];

    protected override void Direct()
    {
        Open();
        DirectSun();
        DirectSeed();
        DirectWoodpecker();
        DirectAnts();

        // Frame 3 is the far end. A tap there plays back to 1, and a tap on any other frame plays
        // from 1 to 3.
        var knothole = PutFrames(["knothole"], at: (-1.1f, -1.68f), scale: 0.92f);
        Tap(knothole).With(IsFrame(knothole, 3)
            .Yes(Play("mouse-peep"), PlayFrames(knothole, 3, 1, secondsEach: 0.2f))
            .No(Play("mouse-peep"), PlayFrames(knothole, 1, 3, secondsEach: 0.25f)));

        DirectMushrooms();

        // She only ever goes forward.
        var way = Place("Way");
        // Snail stands inside the place that moves, so her own wobbling isn't disturbed. It
        // carries her 1.6 to the right in a minute, from -5.4 to -3.8.
        var snail = PutSnail(at: (-5.4f, -0.92f), inside: way);
        Move(way, to: (1.6f, 0), seconds: 60, Ease.Linear);
        Every(1.5f, Hurry(snail));
    }

    private void DirectMushrooms()
    {
        var tip = TipAfterRest();
        foreach (var (i, (x, sound, color)) in _mushrooms.Index())
        {
            var mushroom = Put($"mushroom-{i + 1}", at: (x, -2.42f)).Breathe(0.02f, 1.5f + 0.2f * i);
            var note = Put("note", scale: 0.8f).Sway(20, 0.4f).Tinted(color).Hidden();
            // Shared by the tap and the beckoning. The sound belongs to the tap alone, so a
            // beckoning mushroom sings without its note being heard.
            var singing = Together(
                Briefly(mushroom["mouth.open"], mushroom["mouth.smile"]), Briefly(mushroom["eyes.happy"], mushroom["eyes.open"]),
                Fly(note, from: (x, -0.5f), to: (x + 0.4f, 1.3f), seconds: 0.9f));
            Tap(mushroom, sound, bounce: 0.18f).With(singing, tip.Off);
            // The delays are 7, 7.2, 7.4 and 7.6 seconds, so the mushrooms beckon from left to
            // right and not at once.
            Beckon(mushroom, after: 7 + 0.2f * i, by: Together(singing, Gesture(0, (x, -1.5f))));
        }
    }

    private void DirectSun()
    {
        var sun = Put("sun", at: (-1.6f, 3.5f), scale: 0.9f);
        sun["rays"].Spin(50);
        sun["glasses"].Sway(3, 2.7f);
        sun.Answers("sun-warm",
            Together(MoveBy(sun["glasses"], 0, 0.5f, 0.5f).AndBack(), Change(sun["mouth.laugh"])),
            Together(Turn(sun["rays"], 90, 0.8f), Change(sun["mouth.smile"])));
    }

    private void DirectSeed()
    {
        // Three layers, one for each movement: the air drifts, the breeze floats, and the seed
        // itself sways and turns over when touched.
        var air = Place("Air", at: (-6.8f, 3.1f)).Drift(3, 9);
        var breeze = Place("Breeze", inside: air).Float(0.5f, 2.3f);
        var seed = Put("seed", inside: breeze).Sway(16, 1.6f);
        seed.Answers("swish", Turn(seed, 360, 1.2f));
    }

    private void DirectWoodpecker()
    {
        var woodpecker = Put("woodpecker", at: (5.2f, 2.4f));
        woodpecker["tail"].Sway(5, 1.1f);
        var peck = For(0.5f, Turn(woodpecker["head"], 14, 0.065f).AndBack());
        Every(5.3f, Play("wood-peck", volume: 0.3f), peck);
        woodpecker.Answers("wood-peck",
            peck,
            Together(Turn(woodpecker["wing"], -55, 0.12f).AndBack(), MoveBy(woodpecker, 0, 0.5f, 0.3f).AndBack()));
    }

    /// <summary>They come from behind Snail, one after the other and without end.</summary>
    private void DirectAnts()
    {
        const float Gap = 3.2f, Edge = 11.2f;
        foreach (var (i, name) in _ants.Index())
        {
            // Spreads the ants over the way from the start: the first is at 9, the second at 5.8,
            // the last at -10.2, still inside the edge.
            var way = Place("March", at: (9 - Gap * i, -0.66f));
            Pass(way, from: (-Edge, -0.66f), to: (Edge, -0.66f), seconds: 21);
            var ant = Put(name, scale: 0.9f, inside: way).Float(0.06f, 0.22f);
            for (var leg = 1; leg <= 3; leg++)
            {
                // The middle leg swings against its neighbours, and the far side against the near
                // one. So near 1, near 3 and far 2 go together, while the other three go the
                // opposite way.
                ant[$"leg-near-{leg}"].Sway(leg == 2 ? -34 : 34, 0.22f);
                ant[$"leg-far-{leg}"].Sway(leg == 2 ? 34 : -34, 0.22f);
            }
            Blink(ant["eyes.happy"], every: 3 + 0.4f * i);
            Order show = i == 0
                ? For(0.9f, Turn(ant["flag"], 22, 0.15f).AndBack())
                : MoveBy(ant["load"], 0, 0.9f, 0.35f, Ease.OutQuad).AndBack();
            Tap(ant, "ant-hurry").Says("hurry").With(
                Briefly(ant["mouth.open"], ant["mouth.smile"]), ByTurns(show, MoveBy(ant, 0, 0.5f, 0.22f).AndBack()).Forever());
        }
    }
}
