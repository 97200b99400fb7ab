namespace Books.CompCantSleep;

/// <summary>What the pages have in common: Comp, his bed, the blossom that lights everybody to sleep, and the sky of a long evening.</summary>
internal abstract class BedtimePage : StoryPage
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

    /// <summary>An old eggshell with Comp in it, who sits up in his blanket. The tip of his tail is put there by <paramref name="tail"/>.</summary>
    protected (Thing Comp, Thing Blanket) PutBed(Spot at, float scale, Func<Spot, float, Thing>? tail = null)
    {
        Put("bed-back", at, scale);
        var comp = PutComp(at.Beside(-0.9f * scale, 0.24f * scale), 1.39f * scale);
        comp["tail"].Hidden();
        tail?.Invoke(at.Beside(2.63f * scale, 1.76f * scale), 1.05f * scale);
        var blanket = Put("bed-blanket", at, scale);
        Put("bed-front", at, scale);
        return (comp, blanket);
    }

    /// <summary>He really tries.</summary>
    protected Plain ShutEyes(Thing comp, float seconds) =>
        Together(Blinks!.Off, Change(comp["lids.closed"]), Wait(seconds).Then(Change(comp["lids.open"]), Blinks));

    /// <summary>Both legs, for some seconds.</summary>
    protected Plain Run(Thing friend, float seconds, float pace = 0.1f) => Together(
        For(seconds, Turn(friend["leg-near"], 30, pace).AndBack()), For(seconds, Turn(friend["leg-far"], -30, pace).AndBack()));

    /// <summary>It shines until it is touched. A light that is out is one of the steps to bed.</summary>
    protected Thing PutLamp(Spot at, float scale, Counter steps, bool isMirrored = false)
    {
        var bell = isMirrored ? -1.66f * scale : 1.66f * scale;
        var shine = Put("lamp-light", at.Beside(bell, 2.8f * scale), scale: 0.9f * scale).Breathe(0.05f, 1.4f);
        var lamp = Put("lamp", at, scale);
        if (isMirrored)
            lamp.Mirrored();
        lamp["bell"].Sway(5, 1.5f);
        var dark = Counter();
        Tap(lamp, bounce: 0.05f).With(Turn(lamp["bell"], 14, 0.2f).AndBack(), Is(dark, 0)
            .Yes(dark, steps, Play("lamp-out"), Change(lamp["light.off"]), Hide(shine, 0.6f))
            .No(dark.Zero, steps.Back, Play("lamp-on"), Change(lamp["light.on"]), Show(shine, 0.3f)));
        return lamp;
    }

    /// <summary>Breathes out a bubble, again and again.</summary>
    protected void Snore(Spot at, float scale, float seconds)
    {
        var bubble = Put("snore", at, scale);
        bubble.Breathe(0.3f, seconds);
        Tap(bubble, "bubble").With(Hide(bubble, 0), Wait(2.5f).Then(Show(bubble, 0.6f)));
    }

    /// <summary>For everybody who is asleep a star wakes, and the app hears of it.</summary>
    protected Plain Asleep(string friend, Spot star)
    {
        var sleepy = Put("star", star, scale: 0.9f).Hidden();
        sleepy.Breathe(0.1f, 1.5f);
        sleepy.Answers("star-wakes", Turn(sleepy, 360, 0.9f), MoveBy(sleepy, 0, -0.5f, 0.4f).AndBack());
        return Together(
            CallApp("RecieveMessage", "method=" + friend, PutHost()), Play("star-wakes"), Show(sleepy, 0.5f),
            Resize(sleepy, 1.5f, 0.4f).AndBack());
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
}
