/*
 * Builds a garden page where a snail is fed from five berries, while a butterfly, a wasp and a
 * blackbird answer touches of their own. Direct puts everything once and wires orders that run
 * later, on a touch or after a wait. A berry's state is the frame it shows, and the berries share
 * one counter that makes the snail laugh.
 */
namespace Books.PostForMole;

/// <summary>One little bite, then another: the berries vanish, and grow again.</summary>
internal sealed class Strawberries : GardenPage
{
    // What a berry goes through, as its drawings count it.
    private const int Bud = 1, Ripe = 3, Eaten = 6;

    private static readonly (float X, float Y, float Scale)[] _berries =
        [(-2.15f, 2.52f, 1), (-0.35f, 3.1f, 1), (5.02f, 2.9f, 1), (6.92f, 3.08f, 1), (8.52f, 2.48f, 0.9f)];

    protected override void Direct()
    {
        Open();
        DirectButterfly();
        DirectWasp();
        DirectBlackbird();

        var snail = PutSnail(at: (-5.7f, -2.24f));
        var yum = PutWords("yum", at: (-2.7f, -1.3f), width: 3, size: 76, color: "#c9433f").InLayer(1).Hidden();
        // Follows the bite's flight. The touch has opened the mouth, and the puff and the smile
        // after it close it again.
        var chew = Together(
            Fly(yum, from: (-2.7f, -1.3f), to: (-1.6f, -0.9f), seconds: 0.9f), Play("berry-munch"),
            Briefly(snail["mouth.puff"], snail["mouth.smile"]), Turn(snail["head"], 5, 0.15f).AndBack());
        var tip = TipAfterRest();
        var eaten = Counter();
        // Zero begins the count anew, so the laugh comes with the third berry, the sixth and so
        // on. A berry that grew back and is eaten again counts too.
        eaten.Reaches(3, Play("bubble"), Laugh(snail), Resize(snail["shell"], 1.2f, 0.5f).AndBack(), eaten.Zero);

        foreach (var (i, (x, y, scale)) in _berries.Index())
        {
            var berry = PutFrames(["berry"], at: (x, y), scale: scale, first: Ripe).Sway(5, 1.9f + 0.2f * i);
            var regrow = Together(Play("appear", volume: 0.5f), PlayFrames(berry, Bud, Ripe, secondsEach: 0.5f));
            // From 3, three touches lead over 4 and 5 to 6, and only the last one counts. The
            // frame is asked again after five seconds, because a touch may have regrown the berry
            // by then.
            var shrink = NextFrame(berry, Ripe, Eaten)
                .Then(IsFrame(berry, Eaten).Yes(eaten, Wait(5).Then(IsFrame(berry, Eaten).Yes(regrow))));
            var bite = Put("bite").InLayer(1).Hidden();
            var fly = Fly(bite, from: (x, y - 2 * scale), to: snail["mouth.open"], seconds: 0.3f + 0.03f * i, Ease.InQuad, fade: 0)
                .Then(chew);
            // An eaten berry only grows back when touched: nothing flies and the snail's mouth
            // stays as it is.
            Tap(berry, "pop-small", bounce: 0.12f)
                .With(tip.Off, IsFrame(berry, Eaten).Yes(regrow).No(shrink, Change(snail["mouth.open"]), fly));
            Beckon(berry, after: 7 + 0.2f * i, by: Together(Turn(berry, 20, 0.3f).AndBack(), Gesture(0, (x, y - 1.8f * scale))));
        }
    }

    private void DirectButterfly()
    {
        var air = Place("Air", at: (-6.5f, 0.9f)).Drift(3, 6);
        var butterfly = Put("butterfly", inside: air).Float(0.6f, 1.4f);
        butterfly["wing-left"].Sway(22, 0.2f);
        butterfly["wing-right"].Sway(-22, 0.2f);
        butterfly.Answers("swish", MoveBy(butterfly, 2.5f, 0.8f, 0.8f).AndBack(), Turn(butterfly, -360, 0.9f));
    }

    /// <summary>Nothing wakes him.</summary>
    private void DirectWasp()
    {
        var wasp = Put("wasp", at: (2.1f, -2.38f));
        wasp["belly"].Breathe(0.06f, 1.3f);
        wasp.Answers("wasp-snore", Turn(wasp["head"], 12, 0.5f).AndBack(), MoveBy(wasp, 0.3f, 0, 0.3f).AndBack());
        foreach (var (i, pause) in ((int, float)[])[(1, 2.6f), (2, 3.7f)])
        {
            // The first snore is half as large and drifts to x 1, the second is full size and
            // drifts to x 0.5.
            var snore = Put("snore", at: (1.5f, -1.2f), scale: 0.5f * i).Hidden();
            Every(pause, Fly(snore, from: (1.5f, -1.2f), to: (1.5f - 0.5f * i, 0.4f), seconds: 1.6f));
        }
    }

    private void DirectBlackbird()
    {
        var blackbird = Put("blackbird", at: (7.4f, -2.26f));
        blackbird["tail"].Sway(8, 1.2f);
        Blink(blackbird["eyes.closed"], every: 3.4f);
        blackbird.Answers("blackbird",
            Together(Briefly(blackbird["beak.open"], blackbird["beak.closed"]), Turn(blackbird["head"], -10, 0.2f).AndBack()),
            Together(MoveBy(blackbird, -0.8f, 0.9f, 0.35f).AndBack(), Turn(blackbird["wing"], 40, 0.1f).AndBack()));
    }
}
