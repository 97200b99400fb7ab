/*
 * Stages the hatching: guests stand round a nest whose egg opens the EggHatches game. The first
 * time that game reports back, a counter swaps the egg for the shell and the baby, and starts the
 * roll built by DirectBaby. The baby is two Things, one put before the nest's front and one after
 * it, which trade places at the top of the leap. Everything they share is made in Direct, so the
 * Things must exist before the orders that name them.
 */
namespace Books.TheEggThatRolledAway;

/// <summary>Everybody has come to see the egg hatch, and the baby rolls away from them all.</summary>
internal sealed class Hatching : ValleyPage
{
    /// <summary>As high as it leaps out of the nest, and into it again.</summary>
    private static readonly (float X, float Y) _leap = (0.2f, 0.2f);

    /// <summary>
    /// Both the baby's starting place and the end of its roll, so a new roll begins where the last
    /// one stopped.
    /// </summary>
    private static readonly (float X, float Y) _nest = (0.2f, -1.1f);

    /// <summary>On the grass before the nest, and in front of everybody.</summary>
    private static readonly (float X, float Y) _grass = (1.7f, -2.42f);

    /// <summary>
    /// Seconds is the time of the slow drift, and three tenths of it the time of the float: 5 gives
    /// 1.5. Different values keep the worms out of step.
    /// </summary>
    private static readonly (float X, float Y, float Seconds)[] _glowworms = [(-1.3f, 3.1f, 5), (0.6f, 2.3f, 6), (2.6f, 3.4f, 7)];

    protected override void Direct()
    {
        Open("evening");
        // Only built here. It is handed on to the hatching below, which plays it last, with the
        // remark.
        var again = InviteToReadAgain(Does.Open<Title>());
        PutVolcano(at: (-1.6f, -0.15f), scale: 0.5f);
        Put("land");
        DirectGlowworms();

        var brahio = Put("brahio", at: (-5.7f, -1.9f), scale: 0.8f);
        var blue = Put("twin-blue", at: (-6.7f, 0.05f), scale: 0.5f);
        var ovi = PutOvi(at: (3.5f, -2.25f), scale: 0.78f).Mirrored();
        var igua = PutIgua(at: (6.6f, -2.25f), scale: 0.72f);
        PutFlapper(at: (6.6f, 2.15f), scale: 0.5f);
        var stego = Put("stego", at: (-6.5f, -2.5f), scale: 0.66f);
        var pink = Put("twin-pink", at: (-3.5f, -2.5f), scale: 0.5f);
        // Ovi and Igua are left out, since PutOvi and PutIgua make them. They join the watchers
        // further down.
        Thing[] guests = [brahio, blue, stego, pink];
        // Blinks come every 2.9, 3.4, 3.9 and 4.4 seconds, so that the four don't blink together.
        foreach (var (i, guest) in guests.Index())
            Greet(guest, 2.9f + 0.5f * i);

        Put("nest-back", at: (0.2f, -2.3f));
        var egg = PutFrames(["big-egg"], at: (0.2f, -1.85f), scale: 0.52f);
        var shell = Put("big-shell", at: (0.2f, -1.7f), scale: 0.52f).Hidden();
        var baby = Put("baby", at: _nest, scale: 0.6f).Hidden();
        Put("nest-front", at: (0.2f, -2.3f));
        var runaway = Put("baby", at: _leap, scale: 0.6f).Hidden();

        // All six watchers go in, because each of them laughs and turns its head when the baby
        // rolls away.
        var roll = DirectBaby(baby, runaway, [.. guests, igua, ovi]);
        var born = Counter();
        var beckon = Beckon(by: Gesture(0, (0.2f, -0.65f)).With(For(0.6f, Turn(egg, 6, 0.1f).AndBack())));
        // The egg goes and the shell and baby come in no time at all, so no moment shows both or
        // neither.
        born.Reaches(1,
            beckon.Off, Hide(egg, 0), Show([shell, baby], 0), Play("baby-peep"), Wait(1.5f).Then(roll),
            Wait(5).Then(Remark("hatching-won", at: (0.1f, 2.5f)), again));
        var tip = TipAfterRest();
        // The counter goes up only from zero, so playing the game again later doesn't hatch the
        // baby twice.
        Choose(egg, "egg-crick", bounce: 0).With(tip.Off, Open<EggHatches>().Then(Is(born, 0).Yes(born)));
    }

    /// <summary>
    /// It leaps out of the nest, laughs, rolls away past everybody's feet, and back again. Then it rests, until somebody touches it.
    /// </summary>
    private Check DirectBaby(Thing baby, Thing runaway, Thing[] watchers)
    {
        Blink(baby["lids.closed"], every: 2.7f);
        runaway.Answers("baby-giggle", MoveBy(runaway, 0, 0.8f, 0.25f, Ease.OutQuad).AndBack());
        var laugh = Together(Play("baby-giggle"), Laugh(runaway), MoveBy(runaway, 0, 0.4f, 0.2f, Ease.OutQuad).AndBack());
        // Three full turns within the 2.2 seconds of the run to the right. The way back turns as
        // far the other way, so the body ends upright.
        var leaves = Together(
        [
            Play("baby-rolls"), Turn(runaway["body"], -1080, 2.2f, Ease.InQuad),
            .. watchers.Select(Order (watcher) => Together(Laugh(watcher), Turn(watcher["head"], -8, 1.1f).AndBack())),
        ]);
        var returns = Together(Play("baby-rolls"), Turn(runaway["body"], 1080, 2.2f, Ease.OutQuad));
        // Baby and runaway have the same scale and swap at the same spot, first on the way out and
        // then on the way in. Change one of the two and the swap will show.
        var roll = OneByOne(
            Move(baby, _leap, 0.4f, Ease.OutQuad), Move(runaway, _leap, 0).With(Hide(baby, 0), Show(runaway, 0)),
            Move(runaway, _grass, 0.4f, Ease.InQuad), Wait(0.2f), laugh, Wait(1.2f),
            Move(runaway, (11.5f, _grass.Y), 2.2f, Ease.InQuad).With(leaves), Wait(1.2f),
            Move(runaway, _grass, 2.2f, Ease.OutQuad).With(returns),
            Move(runaway, _leap, 0.4f, Ease.OutQuad), Hide(runaway, 0).With(Show(baby, 0)), Move(baby, _nest, 0.4f, Ease.InQuad));
        // One while the baby is out, zero while it rests. A touch in between finds one and does
        // nothing, so two rolls can't pull at the same Things. The end of the roll sets it back.
        var away = Counter();
        var go = Is(away, 0).Yes(away, roll);
        roll.Then(away.Zero);
        baby.Answers("baby-giggle", go);
        return go;
    }

    /// <summary>
    /// The blink time also sets the pace of the swaying: 2.9 gives the head 1.88 and the tail 1.87,
    /// while 4.4 gives 2.18 and 2.32.
    /// </summary>
    private void Greet(Thing guest, float blink)
    {
        guest["head"].Sway(3, 1.3f + 0.2f * blink);
        guest["tail"].Sway(5, 1 + 0.3f * blink);
        Blink(guest["lids.closed"], every: blink);
        guest.Answers("igua-laugh", Laugh(guest), MoveBy(guest, 0, 0.4f, 0.25f).AndBack());
    }

    private void DirectGlowworms()
    {
        foreach (var (x, y, seconds) in _glowworms)
        {
            // The worm sits inside a drifting place and floats there on its own, so the two
            // movements add up to a wandering flight.
            var air = Place("Air", (x, y)).Drift(1.4f, seconds);
            var worm = Put("glowworm", inside: air, scale: 0.7f).Float(0.35f, seconds * 0.3f);
            worm["wing"].Sway(24, 0.07f);
            worm["light"].Breathe(0.25f, 1.2f);
            worm.Answers("glowworm", Resize(worm["light"], 2.4f, 0.4f).AndBack(), Turn(worm, 360, 0.8f));
        }
    }
}
