namespace Books.TheEggThatRolledAway;

/// <summary>The way home, between the hedges: three warm things for the nest, a gate, and somebody who walks in his sleep.</summary>
internal sealed class HedgeMaze : MazePage
{
    /// <summary>Each has a hollow of its own in the sign on the gate, at X from its middle.</summary>
    private static readonly (string Name, char Place, float X)[] _warm =
        [("find-feather", 'f', -0.76f), ("find-stone", 's', -0.02f), ("find-moss", 'm', 0.75f)];

    protected internal override string Replay => "button";

    /// <summary>The sleepwalker keeps to one alley, which the way crosses. It is long enough to get by while he is away.</summary>
    protected override string Map => """
        ################
        #f###s###z####N#
        #.###.#t#z##p#.#
        #...#.#.#z##.#G#
        #.#.#.#.#z##.#k#
        #.#.#....z.....#
        #.###.#.#z#.##.#
        #.###.#.#z#..#.#
        #.#...###z#.##.#
        #.#.###z#z#.##.#
        #eO.###zzz#..#m#
        ################
        """;

    protected override void Direct()
    {
        var home = At('N').Beside(0, 0.05f);
        var nest = Put("maze-nest", at: home, scale: 0.8f);
        Put("trilobite", at: At('t'), scale: 0.4f)["head"].Sway(8, 1.1f);
        Put("ancient-snail", at: At('p'), scale: 0.2f)["worry"].Hidden();

        var closed = Place("Closed");
        var gate = Put("hedge-gate", scale: 0.72f, inside: closed);
        var bar = Gate(closed, 'G');
        var onGate = At('G').Beside(-0.1f, 0.74f);
        var sign = Put("gate-sign", at: onGate, scale: 0.96f);
        var found = Counter();
        List<Order> calls = [];
        List<Order> toNest = [];
        foreach (var (name, place, x) in _warm)
        {
            var spot = Place(name + "-spot");
            var warm = Put(name, scale: 0.68f, inside: spot).Breathe(0.08f, 0.9f);
            calls.Add(Resize(warm, 1.05f, 0.35f).AndBack().Then(Resize(warm, 1.05f, 0.35f).AndBack()));

            // It flies to its hollow, and from there into the nest when the gate opens.
            var kept = Put(name, at: At(place), scale: 0.68f).Hidden();
            Find(spot, place, Play("star"), Hide(warm, 0), Show(kept, 0), Resize(kept, 0.66f, 0.9f),
                Move(kept, onGate.Beside(x, 0), 0.9f).Then(Play("snap-in"), MoveBy(kept, 0, 0.25f, 0.15f, Ease.OutQuad).AndBack()), found);
            toNest.Add(Together(Resize(kept, 0.4f, 0.7f), Move(kept, home.Beside(0.6f * x, 0.2f), 0.7f)));
        }

        var family = Place("Family", home).Hidden();
        Put("ovi", at: (-0.1f, -0.25f), scale: 0.24f, inside: family)["drops"].Hidden();
        Put("egg", at: (0.4f, -0.25f), scale: 0.36f, inside: family);
        var brim = Put("maze-nest-front", at: home, scale: 0.8f);

        var missing = Together([.. calls]);
        WhenAt('k', Is(found, _warm.Length).Less(
            missing, Play("rustle"), Turn([gate, sign], 7, 0.08f).AndBack().Then(Turn([gate, sign], -7, 0.08f).AndBack())));

        // Whoever stops on the way sees where to go next.
        var rest = Wait(8);
        rest.Then(rest, Is(found, _warm.Length).Less(missing).Yes(Resize([nest, brim], 0.95f, 0.4f).AndBack()));
        Fingers().With(rest);
        // The last one is still on its way to the gate.
        found.Reaches(_warm.Length, bar.Open, Wait(1.4f).Then(Play("unlock"), Hide([gate, sign], 0.5f), Together([.. toNest])));

        var walker = Place("Sleepwalker");
        var sleeper = Put("sleepwalker", at: (0, -0.4f), scale: 0.24f, inside: walker).Mirrored();
        for (var leg = 1; leg <= 4; leg++)
            sleeper[$"leg-{leg}"].Sway(leg % 2 == 0 ? 18 : -18, 0.6f);
        Enemy(walker, 'z');
        LooksAhead(sleeper, walker);

        var follower = Place("Egg");
        var egg = Put("egg", at: (0, -0.38f), scale: 0.36f, inside: follower);
        egg["egg"].Sway(16, 0.5f);
        Follower(follower, 'e');

        var hero = Place("Ovi");
        var ovi = Put("ovi", at: (0, -0.41f), scale: 0.21f, inside: hero);
        ovi["drops"].Hidden();
        ovi["leg-near"].Sway(24, 0.18f);
        ovi["leg-far"].Sway(-24, 0.18f);
        Hero(hero, from: 'O', home: 'N');
        LooksAhead(ovi, hero);

        this.ShowNext(hero);

        WhenCaught(
            Play("sleepwalker"), Turn(ovi, 24, 0.15f).AndBack().Then(Turn(ovi, -24, 0.15f).AndBack()),
            Show(ovi["drops"], 0.1f), Wait(1.6f).Then(Hide(ovi["drops"], 0.3f)));
        WhenHome(Play("right-big"), Hide([ovi, egg], 0.15f), Show(family, 0.15f), MoveBy(family, 0, 0.45f, 0.25f, Ease.OutQuad).AndBack(),
            Wait(2.2f).Then(Win()));
    }
}
