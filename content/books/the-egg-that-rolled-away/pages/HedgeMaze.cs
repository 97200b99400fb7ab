namespace Books.TheEggThatRolledAway;

/// <summary>The way home, between the hedges: three warm things for the nest, a gate, and somebody who walks in his sleep.</summary>
internal sealed class HedgeMaze : MazePage
{
    private static readonly (string Name, char Place)[] _warm = [("find-feather", 'f'), ("find-stone", 's'), ("find-moss", 'm')];

    protected internal override string Replay => "button";

    /// <summary>The sleepwalker keeps to one alley, which the way crosses.</summary>
    protected override string Map => """
        ################
        #f###s###z####N#
        #.###.#t#z##p#.#
        #...#.#.#z##.#G#
        #.#.#.#.#z##.#k#
        #.#.#....z.....#
        #.###.#.#z#.##.#
        #.###.#.#z#..#.#
        #.#x..###z#.##.#
        #v#.#####z#.##.#
        #eOw###zzz#..#m#
        ################
        """;

    protected override void Direct()
    {
        Thing[] nest = [Put("nest-back", at: At('N'), scale: 0.19f), Put("nest-front", at: At('N'), scale: 0.19f)];
        Put("trilobite", at: At('t'), scale: 0.4f)["head"].Sway(8, 1.1f);
        Put("ancient-snail", at: At('p'), scale: 0.2f)["worry"].Hidden();

        var closed = Place("Closed");
        var gate = Put("hedge-gate", scale: 0.72f, inside: closed);
        var bar = Gate(closed, 'G');
        var found = Counter();
        List<Order> calls = [];
        foreach (var (name, place) in _warm)
        {
            var spot = Place(name + "-spot");
            var warm = Put(name, scale: 0.68f, inside: spot).Breathe(0.08f, 0.9f);
            calls.Add(Resize(warm, 1.05f, 0.35f).AndBack().Then(Resize(warm, 1.05f, 0.35f).AndBack()));
            Find(spot, place, Play("star"), Hide(warm, 0.3f), found);
        }
        var missing = Together([.. calls]);
        WhenAt('k', Is(found, _warm.Length).Less(
            missing, Play("rustle"), Turn(gate, 9, 0.08f).AndBack().Then(Turn(gate, -9, 0.08f).AndBack())));

        // Whoever stops on the way sees where to go next.
        var rest = Wait(8);
        rest.Then(rest, Is(found, _warm.Length).Less(missing).Yes(Resize(nest, 0.27f, 0.4f).AndBack()));
        Fingers().With(rest);
        found.Reaches(_warm.Length, bar.Open, Play("unlock"), Hide(gate, 0.5f));

        var walker = Place("Sleepwalker");
        var sleeper = Put("sleepwalker", at: (0, -0.4f), scale: 0.24f, inside: walker).Mirrored();
        for (var leg = 1; leg <= 4; leg++)
            sleeper[$"leg-{leg}"].Sway(leg % 2 == 0 ? 18 : -18, 0.6f);
        Enemy(walker, 'z');
        LooksAhead(sleeper, walker);

        var follower = Place("Egg");
        Put("egg", at: (0, -0.38f), scale: 0.36f, inside: follower)["egg"].Sway(16, 0.5f);
        Follower(follower, 'e');

        var hero = Place("Ovi");
        var ovi = Put("ovi", at: (0, -0.41f), scale: 0.21f, inside: hero);
        ovi["drops"].Hidden();
        ovi["leg-near"].Sway(24, 0.18f);
        ovi["leg-far"].Sway(-24, 0.18f);
        Hero(hero, from: 'O', home: 'N');
        LooksAhead(ovi, hero);

        // Until Ovi has set off.
        var hand = this.ShowDrag(At('O'), At('w'), At('x'));
        WhenAt('w', hand.Off);
        WhenAt('v', hand.Off);

        WhenCaught(
            Play("sleepwalker"), Turn(ovi, 24, 0.15f).AndBack().Then(Turn(ovi, -24, 0.15f).AndBack()),
            Show(ovi["drops"], 0.1f), Wait(1.6f).Then(Hide(ovi["drops"], 0.3f)));
        WhenHome(Play("right-big"), Wait(1.8f).Then(Win()));
    }
}
