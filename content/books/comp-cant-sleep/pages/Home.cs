namespace Books.CompCantSleep;

/// <summary>The bed that Comp left is still warm. When he is asleep, somebody else is still awake.</summary>
internal sealed class Home : BedtimePage
{
    private static readonly (float X, float Y) _bed = (-3.7f, -2.5f), _comp = (0.2f, -2.5f);

    /// <summary>They sleep far away, each as it likes best.</summary>
    private static readonly (string Name, float X, float Y, string Sound)[] _friends =
    [
        ("far-pahi", 1.9f, -0.85f, "pahi-snore"), ("far-velo", -6.5f, -0.75f, "velo-snore"), ("far-plezio", -1, -0.95f, "plezio-gurgle"),
    ];

    protected internal override bool IsNight => true;

    protected internal override string Background => "#1a2150";

    protected internal override Transition Transition => Transition.Fade;

    protected override void Direct()
    {
        Open("lullaby");
        var again = Button("again", Does.Open<Title>(), at: (8.55f, -4.2f), active: "again-pressed", anchored: true).InLayer(11);
        Every(20, Invite(again));
        var moon = PutMoon(at: (-3.9f, 3.7f), scale: 0.85f);
        PutGlowworm(at: (-0.6f, 2.2f), seconds: 8);
        foreach (var (name, x, y, sound) in _friends)
        {
            var friend = Put(name, at: (x, y)).Tinted("#c3c9f5").Breathe(0.02f, 1.8f + 0.1f * x);
            Tap(friend).With(Play(sound, volume: 0.5f), Turn(friend, 5, 0.3f).AndBack());
        }

        var steps = Counter();
        var lamp = PutLamp(at: (-8.3f, -2.3f), scale: 0.85f, steps);
        Thing? tail = null;
        var (comp, cover) = PutBed(_bed, scale: 0.72f, (at, scale) => tail = Put("tail-tip", at, scale).Hidden());
        comp.Hidden();
        cover.Hidden();
        cover["lump"].Hidden();
        var blinks = Blinks!;
        tail!.Sway(6, 0.9f);
        Tap([comp, tail], "comp-giggle").With(For(0.7f, Turn(tail, 14, 0.12f).AndBack()));

        var sleeps = Together(
            blinks.Off, Change(comp["lids.closed"]), Asleep("Comp", star: (-0.9f, 4.1f)), Briefly(moon["lids.closed"], moon["lids.half"], 6),
            Wait(1.5f).Then(Narrator!.Off, Say("home-won")));
        steps.Reaches(3, sleeps);
        var atLamp = Beckon(lamp, after: 5, by: Gesture(0.4f, (-6.9f, 0.1f)));
        DirectBlanket(comp, cover, tail, steps, GoToBed(comp, steps), atLamp);
    }

    /// <summary>One hop, and he is where he began.</summary>
    private Counter GoToBed(Thing inBed, Counter steps)
    {
        var comp = PutComp(at: _comp, scale: 0.72f);
        var home = Counter();
        var hop = OneByOne(
            Move(comp, (-1.6f, 0.2f), 0.5f, Ease.OutQuad).With(Play("hop"), Change(comp["mouth.open"])),
            Move(comp, (-4.3f, -1.6f), 0.5f, Ease.InQuad), Hide(comp, 0.1f).With(Show(inBed, 0.1f), Play("tuck-in"), steps));
        Tap(comp, "comp-yawn").With(Is(home, 0).Yes(home, hop));
        Beckon(comp, after: 6, by: Gesture(0.4f, (_comp.X + 0.2f, _comp.Y + 0.9f)));
        return home;
    }

    /// <summary>Something tickles him, as it did before. Now he knows who it is.</summary>
    private void DirectBlanket(Thing comp, Thing cover, Thing tail, Counter steps, Counter home, Beckon atLamp)
    {
        Spot lies = (2, -2.25f), bed = (_bed.X + 0.4f, _bed.Y + 1.1f), up = tail;
        var blanket = Put("comp-blanket", at: lies, scale: 0.72f);
        var atBlanket = Beckon(blanket, after: 5, by: Gesture(1.4f, lies, bed));
        Tap(blanket, "pick-up");
        home.Reaches(1, IsVisible(blanket).Yes(atBlanket));
        Carry(blanket, to: bed, within: 2.4f).Then(
            atBlanket.Off, steps, Hide(blanket, 0), Show(cover, 0), Play("tuck-in"), atLamp, Wait(0.6f).Then(
                Move(tail, up.Beside(0, -1), 0).Then(Show(tail, 0), Move(tail, up, 0.5f, Ease.OutBounce), Play("tail-tickles"), Laugh(comp))));
    }
}
