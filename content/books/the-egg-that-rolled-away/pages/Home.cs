/*
 * Stages the last stretch before the nest, with Ovi and her egg in it twice: large on the grass,
 * and small and hidden up in the nest. A touch of the arch opens HedgeMaze, and its first success
 * hides the large pair and shows the small one. Ferns, sleepwalker, postman and sky each have a
 * method of their own and share nothing with that story.
 */
namespace Books.TheEggThatRolledAway;

/// <summary>The egg has been found. Only the hedges lie between it and the nest.</summary>
internal sealed class Home : ValleyPage
{
    /// <summary>
    /// X places the fern and also shifts its swaying: -2.05 gives 1.495 seconds, 0.25 gives 1.725.
    /// </summary>
    private static readonly (float X, float Scale)[] _ferns = [(-2.05f, 0.8f), (-0.85f, 0.66f), (0.25f, 0.78f)];

    protected override void Direct()
    {
        Open("valley");
        DirectSky();

        Put("nest-back", at: (3.1f, 2.85f), scale: 0.34f);
        // Put between the nest's back and its front, as the egg is, so that the pair sits in the
        // nest and not before it.
        var safe = Put("ovi", at: (2.95f, 2.95f), scale: 0.24f).Hidden();
        safe["drops"].Hidden();
        var warm = Put("egg", at: (3.35f, 2.95f), scale: 0.3f).Hidden();
        Put("nest-front", at: (3.1f, 2.85f), scale: 0.34f);
        // Either of the two can be touched, but the laugh is Ovi's.
        Tap([safe, warm], "ovi-giggle").With(Laugh(safe));

        var arch = Put("arch", at: (2.7f, -2.05f), scale: 0.68f);
        arch["sign"].Sway(4, 1.6f);
        PutFlapper(at: (2.7f, 0.42f), scale: 0.5f);
        DirectFerns();
        DirectSleepwalker();
        DirectPostman();

        var egg = Put("egg", at: (-7.4f, -2.45f), scale: 0.66f);
        egg["egg"].Sway(7, 1.9f);
        egg.Answers("egg-tumble", Briefly(egg["peep.open"], egg["peep.closed"], 1.6f), Turn(egg["egg"], 360, 0.9f));
        var ovi = PutOvi(at: (-4.6f, -2.45f), scale: 0.8f);

        // The large pair fades while the small one appears, so the family is never gone from the
        // scene.
        var arrive = Together(
            Hide([ovi, egg], 0.3f), Show([safe, warm]), Play("right-big"), Remark("home-won", at: (3.3f, 0.1f), after: 1.5f));
        var tip = TipAfterRest();
        var home = Counter();
        var beckon = Beckon(by: Gesture(0, (2.7f, -1.2f)).With(Turn(arch["sign"], 14, 0.2f).AndBack()));
        // The counter is raised before the arrival plays and is tested for zero first. The maze
        // can be walked again, but the arrival, the remark and the telling happen once.
        Choose(arch, "hedge-gate", bounce: 0).With(
            tip.Off, Open<HedgeMaze>().Then(Is(home, 0).Yes(home, beckon.Off, arrive, TellOf("Ovi"))));
    }

    private void DirectSky()
    {
        var sun = Put("evening-sun", at: (-7, 1.35f), scale: 0.72f);
        sun["rays"].Spin(70);
        Blink(sun["lids.closed"], every: 4.6f);
        // Mouth and lids change for a moment and then return, while the sun sinks by 0.7 and rises
        // again.
        sun.Answers("evening-sun",
            Together(Briefly(sun["mouth.yawn"], sun["mouth.smile"]), Briefly(sun["lids.half"], sun["lids.open"])),
            MoveBy(sun, 0, -0.7f, 0.8f).AndBack());

        PutButterfly(at: (-1.8f, 2.6f));
    }

    /// <summary>They unroll at a touch, and roll up again when nobody looks.</summary>
    private void DirectFerns()
    {
        foreach (var (x, scale) in _ferns)
        {
            var fern = PutFrames(["fiddlehead"], at: (x, -2.5f), scale: scale).Sway(4, 1.7f + 0.1f * x);
            // Frame 1 is the rolled-up fern. Only from there does a touch unroll it to frame 3 and
            // set the nine seconds until it rolls up. On any other frame it just rustles, so a
            // second unrolling can't start on top of the first.
            Tap(fern).With(IsFrame(fern, 1)
                .Yes(Play("fern-unrolls"), PlayFrames(fern, 1, 3, secondsEach: 0.16f),
                    Wait(9).Then(PlayFrames(fern, 3, 1, secondsEach: 0.16f)))
                .No(Play("rustle"), Turn(fern, 16, 0.2f).AndBack()));
        }
    }

    /// <summary>He walks in his sleep, and never gets anywhere.</summary>
    private void DirectSleepwalker()
    {
        var walker = Put("sleepwalker", at: (7.5f, -2.5f), scale: 0.64f);
        // Even legs swing by 18 degrees and odd ones by -18, so that neighbours go opposite ways.
        // The walker itself stays where it is.
        for (var leg = 1; leg <= 4; leg++)
            walker[$"leg-{leg}"].Sway(leg % 2 == 0 ? 18 : -18, 1.1f);
        walker["head"].Sway(4, 2.2f);
        walker["tail"].Sway(9, 1.7f);
        // The bubble is not inside the walker, so it stays put when he hops, and has a touch of
        // its own.
        var bubble = Put("snore", at: (5.85f, -1.5f), scale: 0.5f);
        bubble.Breathe(0.3f, 2.2f);
        walker.Answers("sleepwalker",
            Together(Briefly(walker["lids.open"], walker["lids.closed"], 1.4f), Briefly(walker["mouth.o"], walker["mouth.smile"], 1.4f)),
            Together(Turn(walker["cap"], 16, 0.3f).AndBack(), MoveBy(walker, 0, 0.4f, 0.25f).AndBack()));
        // It vanishes at once, and 2.5 seconds later it comes back slowly.
        Tap(bubble, "bubble-bursts").With(Hide(bubble, 0), Wait(2.5f).Then(Show(bubble, 0.6f)));
    }

    /// <summary>The post was slow even then.</summary>
    private void DirectPostman()
    {
        var snail = Put("ancient-snail", at: (5.05f, -2.5f), scale: 0.42f);
        snail["worry"].Hidden();
        snail["feeler-left"].Sway(9, 1.3f);
        snail["feeler-right"].Sway(-11, 1.7f);
        Blink(snail["lids.closed"], every: 3.7f);
        // The place is read from the snail's letter part, but the stone belongs to the shell and
        // so goes where the shell goes.
        Put("stone-letter", at: snail["letter"], turn: 6, inside: snail["shell"]);
        snail.Answers("ancient-post", Laugh(snail), MoveBy(snail, 0.25f, 0, 1).AndBack());
    }
}
