namespace Books.CompCantSleep;

/// <summary>What the pages have in common: Comp, his bed, and the sky of a long evening.</summary>
internal abstract partial class BedtimePage : StoryPage
{
    /// <summary>Of the Comp that was put there last.</summary>
    protected Wait? Blinks { get; private set; }

    /// <summary>Comp, wide awake.</summary>
    protected Thing PutComp(Spot at, float scale)
    {
        var comp = Put("comp", at, scale);
        comp["tail"].Sway(5, 1.1f);
        comp["tuft"].Sway(6, 0.9f);
        comp["head"].Sway(2, 1.6f);
        comp["arm-near"].Sway(6, 1.3f);
        Blinks = Blink(comp["lids.closed"], every: 3.1f).FromTheStart();
        return comp;
    }

    /// <summary>An old eggshell with Comp in it, who sits up in his blanket.</summary>
    protected (Thing Comp, Thing Tail, Thing Blanket) PutBed(Spot at, float scale)
    {
        Put("bed-back", at, scale);
        var comp = PutComp(at.Beside(-0.9f * scale, 0.24f * scale), 1.39f * scale);
        comp["tail"].Hidden();
        var tail = Put("tail-tip", at.Beside(2.63f * scale, 1.76f * scale), 1.05f * scale).Sway(7, 0.7f);
        var blanket = Put("bed-blanket", at, scale);
        Put("bed-front", at, scale);
        return (comp, tail, blanket);
    }

    /// <summary>It pops up at the end of the blanket.</summary>
    protected Plain PopUp(Thing tail)
    {
        Spot up = tail;
        var springs = Move(tail, up, 0.5f, Ease.OutBounce);
        return Together(Move(tail, up.Beside(0, -1.4f), 0).Then(Show(tail, 0), springs));
    }

    /// <summary>What is true about a friend, for the grown-up. The friend wakes up and looks over the edge of the large box.</summary>
    protected void PutFacts(string line, Thing friend, string sound)
    {
        Spot up = friend;
        friend.Hidden();
        friend["head"].Sway(3, 1.4f);
        friend.Answers(sound, Briefly(friend["mouth.open"], friend["mouth.smile"]), MoveBy(friend, 0, 0.4f, 0.25f, Ease.OutQuad).AndBack());
        Change(friend["lids.open"]);
        Every(3.3f, Briefly(friend["lids.closed"], friend["lids.open"], 0.15f));
        // It is only there while nothing shows through the box, which fades for a little less than this wait.
        var peeks = OneByOne(
            Wait(0.25f), Move(friend, up.Beside(0, -2), 0), Show(friend, 0), Move(friend, up, 0.5f, Ease.OutQuad));
        PutClosedText(line, at: (-6.75f, 4.6f), expanded: (0, 0.6f, 13.4f, 5.1f))
            .Expanded(peeks)
            .Collapsing(peeks.Off, Hide(friend, 0));
    }

    /// <summary>He really tries.</summary>
    protected Plain ShutEyes(Thing comp, float seconds) =>
        Together(Blinks!.Off, Change(comp["lids.closed"]), Wait(seconds).Then(Change(comp["lids.open"]), Blinks));

    /// <summary>Both legs, for some seconds.</summary>
    protected Plain Run(Thing friend, float seconds, float pace = 0.1f) => Together(
        For(seconds, Turn(friend["leg-near"], 30, pace).AndBack()), For(seconds, Turn(friend["leg-far"], -30, pace).AndBack()));

    /// <summary>A bubble at a sleeper's nose, as large as its breath.</summary>
    protected Thing PutSnore(Spot at, float scale, float seconds)
    {
        var bubble = Put("snore", at, scale).Breathe(0.3f, seconds);
        Tap(bubble, "bubble").With(Hide(bubble, 0), Wait(2.5f).Then(Show(bubble, 0.6f)));
        return bubble;
    }

    /// <summary>A moon that can hardly keep its eyes open itself.</summary>
    protected Thing PutMoon(Spot at, float scale)
    {
        var moon = Put("moon", at, scale).Sway(4, 3);
        moon["cap"].Sway(5, 2);
        moon.Answers("moon-hums",
            Briefly(moon["lids.open"], moon["lids.half"], 1.6f),
            Together(Briefly(moon["mouth.o"], moon["mouth.smile"], 1.6f), Briefly(moon["lids.closed"], moon["lids.half"], 1.6f)));
        return moon;
    }

    protected void PutGlowworm(Spot at, float seconds)
    {
        var worm = Put("glowworm", inside: Place("Air", at).Drift(1.4f, seconds), scale: 0.6f).Float(0.35f, seconds * 0.3f);
        worm["wing"].Sway(24, 0.07f);
        worm["light"].Breathe(0.25f, 1.2f);
        worm.Answers("star-wakes", Resize(worm["light"], 2.4f, 0.4f).AndBack(), Turn(worm, 360, 0.8f));
    }

    /// <summary>He walks in his sleep, and has never had any trouble with it.</summary>
    protected void PutSleepwalker(Spot at, float scale)
    {
        var walker = Put("sleepwalker", at, scale);
        for (var leg = 1; leg <= 4; leg++)
            walker[$"leg-{leg}"].Sway(leg % 2 == 0 ? 18 : -18, 1.1f);
        walker["head"].Sway(4, 2.2f);
        walker.Answers("pahi-snore",
            Together(Briefly(walker["lids.open"], walker["lids.closed"], 1.4f), Briefly(walker["mouth.o"], walker["mouth.smile"], 1.4f)),
            Turn(walker["cap"], 16, 0.3f).AndBack());
        PutSnore(at.Beside(-2.6f * scale, 1.6f * scale), scale: 0.85f * scale, seconds: 2.2f);
    }
}
