namespace Books.CompCantSleep;

/// <summary>Velo sleeps standing up and runs a race in every dream. Comp runs one too.</summary>
internal sealed class Race : BedtimePage
{
    /// <summary>Each has a lane.</summary>
    private static readonly (float X, float Y) _velo = (0.9f, -1.75f), _comp = (-4.3f, -2.45f);

    protected override void Direct()
    {
        Open("wide-awake");
        PutGlowworm(at: (-1.6f, 2.6f), seconds: 6);
        var steps = Counter();
        var judge = PutJudge();
        var lamp = PutLamp(at: (-7.9f, -1.4f), scale: 0.9f, steps);

        var velo = Put("velo", at: _velo, scale: 0.86f);
        velo["blanket"].Hidden();
        velo["head"].Sway(3, 1.7f);
        velo["tail"].Sway(4, 1.5f);
        velo["arm-near"].Sway(6, 1.1f);
        Motion[] trot =
        [
            Turn(velo["leg-near"], 16, 0.4f).AndBack().Forever().HomeIfStopped().FromTheStart(),
            Turn(velo["leg-far"], -16, 0.4f).AndBack().Forever().HomeIfStopped().FromTheStart(),
        ];
        velo.Answers("velo-snore",
            Run(velo, 0.9f), Together(MoveBy(velo, 0, 0.6f, 0.25f, Ease.OutQuad).AndBack(), Briefly(velo["mouth.open"], velo["mouth.smile"])));

        var comp = PutComp(at: _comp, scale: 0.62f);
        var asleep = Counter();
        asleep.Reaches(1, Asleep("Velo", star: (3.6f, 3.7f)), trot[0].Off, trot[1].Off, Play("velo-snore"));
        steps.Reaches(2, asleep);
        DirectBlanket(velo, steps, lamp, DirectRace(comp, velo, judge, asleep));
    }

    /// <summary>Velo is always first, and never knows.</summary>
    private Counter DirectRace(Thing comp, Thing velo, Thing judge, Counter asleep)
    {
        var tries = Counter();
        var running = Counter();
        var cheer = Together(Play("snail-cheers"), For(0.8f, Turn(judge["flag"], -34, 0.13f).AndBack()));
        var overtakes = OneByOne(
            Wait(0.5f), Move(velo, (12, _velo.Y), 2.1f, Ease.InQuad), Move(velo, (-12.5f, _velo.Y), 0), Wait(0.8f),
            Move(velo, _velo, 2.6f, Ease.OutQuad));
        var race = OneByOne(
            Move(comp, (12, _comp.Y), 3, Ease.InQuad), Move(comp, (-12.5f, _comp.Y), 0), Wait(0.6f), Move(comp, _comp, 1.7f, Ease.OutQuad));
        race.Then(running.Zero, Play("comp-sigh"), Change(comp["mouth.smile"]), Turn(comp["body"], -7, 0.3f).AndBack());
        var go = Together(
            race, ShutEyes(comp, 3), Run(comp, 5), Change(comp["mouth.open"]), Play("comp-runs"), Wait(2.5f).Then(cheer),
            Is(asleep, 0).Yes(overtakes, Run(velo, 5.5f, 0.12f), Wait(1.9f).Then(cheer)));
        Tap(comp, "comp-giggle").With(tries, Is(running, 0).Yes(running, go));
        Beckon(comp, after: 6, by: Gesture(0.4f, (_comp.X + 0.2f, _comp.Y + 0.9f)));
        return tries;
    }

    private void DirectBlanket(Thing velo, Counter steps, Thing lamp, Counter tries)
    {
        Spot lies = (-1.9f, -2.3f), back = (_velo.X, _velo.Y + 1.7f);
        var blanket = Put("velo-blanket", at: lies, scale: 0.7f);
        var pointAtBlanket = Beckon(blanket, after: 5, by: Gesture(1.4f, lies, back));
        var pointAtLamp = Beckon(lamp, after: 5, by: Gesture(0.4f, (-6.4f, 1)));
        Tap(blanket, "pick-up");
        tries.Reaches(1, IsVisible(blanket).Yes(pointAtBlanket));
        Carry(blanket, to: back, within: 2).Then(
            pointAtBlanket.Off, steps, Hide(blanket, 0), Show(velo["blanket"], 0), Play("tuck-in"), pointAtLamp,
            Briefly(velo["mouth.open"], velo["mouth.smile"], 1.6f));
    }

    private Thing PutJudge()
    {
        var judge = Put("judge", at: (6.4f, -1.45f), scale: 0.66f);
        judge["beetle"].Sway(3, 1.2f);
        Blink(judge["lids.closed"], every: 3.7f);
        judge.Answers("snail-cheers", Turn(judge["flag"], -40, 0.2f).AndBack(), MoveBy(judge["beetle"], 0, 0.5f, 0.2f).AndBack());
        return judge;
    }
}
