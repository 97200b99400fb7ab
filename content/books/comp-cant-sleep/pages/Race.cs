/*
 * Runs Comp's attempts to sleep as Velo does, on his feet and with his eyes shut, while Velo races
 * through a dream. Direct puts the judge, Velo, the blanket and Comp, and gives Try two versions
 * of RunAfter that differ only in Velo's timing. Bringing the blanket to Velo leads to FallAsleep,
 * which also stops the trotting legs. RunAfter reads Asleep, so afterwards Comp runs without Velo.
 */
namespace Books.CompCantSleep;

/// <summary>Velo sleeps standing up and runs a race in every dream. Comp runs one too.</summary>
internal sealed class Race : BedtimePage
{
    /// <summary>Each has a lane.</summary>
    private static readonly (float X, float Y) _velo = (0.9f, -1.75f), _comp = (-4.5f, -2.45f);

    protected override void Direct()
    {
        Open("wide-awake");
        PutGlowworm(at: (4.2f, 3), seconds: 6);
        PutLamp(at: (-7.9f, -1.4f), scale: 0.9f);
        var judge = PutJudge();

        var velo = Put("velo", at: _velo, scale: 0.9f);
        velo["blanket"].Hidden();
        velo["head"].Sway(3, 1.7f);
        velo["tail"].Sway(4, 1.5f);
        velo["arm-near"].Sway(6, 1.1f);
        velo.Answers("velo-snore",
            Run(velo, 0.9f),
            Together(MoveBy(velo, 0, 0.6f, 0.25f, Ease.OutQuad).AndBack(), Briefly(velo["mouth.open"], velo["mouth.smile"])));
        // The legs swing by opposite angles, 16 and -16, in the same time. Both go on forever, so
        // both must be turned off when Velo falls asleep.
        var trot = Turn(velo["leg-near"], 16, 0.4f).AndBack().Forever().HomeIfStopped().FromTheStart();
        var trotFar = Turn(velo["leg-far"], -16, 0.4f).AndBack().Forever().HomeIfStopped().FromTheStart();

        Put("clothes-line", at: (1.6f, 4.6f));
        var blanket = Put("velo-blanket", at: (1.6f, 3.8f), scale: 0.8f);
        var point = Bring(blanket, to: (_velo.X, _velo.Y + 1.7f), within: 2.6f, friend: velo,
            Show(velo["blanket"], 0), Briefly(velo["mouth.open"], velo["mouth.smile"], 1.6f));

        FallAsleep("Velo", steps: 2, nose: (3.35f, 1.1f), star: (5.9f, 2.6f), trot.Off, trotFar.Off);
        var comp = PutComp(at: _comp, scale: 0.7f);
        var cheer = Together(Play("judge-cheers"), For(0.8f, Turn(judge["flag"], -34, 0.13f).AndBack()));
        Try(comp, (blanket, point), RunAfter(comp, velo, 0.4f, 2.2f, cheer), RunAfter(comp, velo, 1, 1.2f, cheer));

        var reader = Put("velo", at: (-4.6f, 0.3f));
        reader["blanket"].Hidden();
        reader["tail"].Hidden();
        PutFacts("velo-facts", reader, "velo-snore");
    }

    /// <summary>Velo starts later or earlier, but is always first, and never knows.</summary>
    private Chain RunAfter(Thing comp, Thing velo, float start, float seconds, Plain cheer)
    {
        // Velo leaves at the right, jumps unseen to the left and comes back. The wait fills up to
        // 3.4 seconds whatever the timing: 0.4 + 2.2 + 0.8, or 1 + 1.2 + 1.2. Start and seconds
        // together must therefore not exceed 3.4. Velo is off after 2.6 or 2.2 seconds, ahead of
        // Comp, who needs 3.
        var lap = OneByOne(
            Wait(start), Move(velo, (12, _velo.Y), seconds, Ease.InQuad), Move(velo, (-12.5f, _velo.Y), 0), Wait(3.4f - start - seconds),
            Move(velo, _velo, 2.6f, Ease.OutQuad));
        // While Asleep is 0, the judge cheers twice: at 1.9 seconds for Velo and at 2.5 for Comp.
        // After that only Comp's cheer remains.
        return OneByOne(
            Move(comp, (12, _comp.Y), 3, Ease.InQuad).With(
                ShutEyes(comp, 3), Run(comp, 5), Change(comp["mouth.open"]), Play("comp-runs"), Wait(2.5f).Then(cheer),
                Is(Asleep, 0).Yes(lap, Run(velo, 5.5f, 0.12f), Wait(1.9f).Then(cheer))),
            Move(comp, (-12.5f, _comp.Y), 0), Wait(0.6f), Move(comp, _comp, 1.7f, Ease.OutQuad),
            Wait(0.1f).With(Turn(comp["body"], -7, 0.3f).AndBack(), Play("comp-sigh"), Change(comp["mouth.smile"])));
    }

    private Thing PutJudge()
    {
        var judge = Put("judge", at: (6.4f, -1.45f), scale: 0.66f);
        judge["beetle"].Sway(3, 1.2f);
        Blink(judge["lids.closed"], every: 3.7f);
        judge.Answers("judge-cheers", Turn(judge["flag"], -40, 0.2f).AndBack(), MoveBy(judge["beetle"], 0, 0.5f, 0.2f).AndBack());
        return judge;
    }
}
