/*
 * Builds a popup in which four touches open an egg and a baby rolls away past its watchers. Direct
 * prepares the motions first and then hangs them on one counter: the third touch makes everybody
 * gasp, the fourth starts the hatching. That leads after a pause into the roll, and the end of the
 * roll into the win.
 */
namespace Books.TheEggThatRolledAway;

/// <summary>From close by: the egg cracks with each touch, and everybody holds their breath.</summary>
internal sealed class EggHatches : PopupPage
{
    /// <summary>Touches until somebody looks out, and the one that frees the baby.</summary>
    private const int Last = 4;

    /// <summary>As high as the baby leaps out of the nest.</summary>
    private static readonly (float X, float Y) _leap = (-0.8f, 0.6f);

    /// <summary>In front of everybody, on the grass.</summary>
    private const float Ground = -4.95f;

    protected internal override bool IsFullscreen => true;

    protected internal override string Replay => "button";

    protected override void Direct()
    {
        Backdrop();
        // What is put later lies in front, so the order matters: egg, baby and shell go between
        // the two halves of the nest, and the shell covers the baby's lower part.
        Thing[] behind = [Put("brahio", at: (-8.2f, -7.2f), scale: 1.3f), Put("igua", at: (3, -3.05f), scale: 0.85f)];
        Put("nest-back", at: (-0.8f, -4.95f), scale: 2);
        var egg = PutFrames(["big-egg"], at: (-0.8f, -4.05f), scale: 1.1f);
        var baby = Put("baby", at: (-0.8f, -3.15f), scale: 1.25f).Hidden();
        var shell = Put("big-shell", at: (-0.8f, -3.55f), scale: 1.1f).Hidden();
        Put("nest-front", at: (-0.8f, -4.95f), scale: 2);
        var ovi = Put("ovi", at: (6.7f, -4.75f), scale: 1.2f).Mirrored();
        ovi["drops"].Hidden();
        Thing[] watchers = [.. behind, ovi, Put("stego", at: (-8.5f, -6), scale: 1.15f)];
        // In the order of the watchers, who find their voice by index. A fifth watcher without a
        // voice would throw here.
        string[] voices = ["brahio-hum", "igua-laugh", "ovi-giggle", "stego-plates"];
        foreach (var (i, watcher) in watchers.Index())
        {
            watcher.Answers(voices[i], MoveBy(watcher, 0, 0.4f, 0.25f).AndBack(), Turn(watcher["head"], 8, 0.3f).AndBack());
            watcher["head"].Sway(2.5f, 1.5f + 0.2f * i);
            watcher["tail"].Sway(4, 1.9f + 0.3f * i);
        }

        // A second baby, put after the nest and the watchers. The first one sits behind the nest's
        // front, so at the top of the leap the two are swapped, at the same point and size.
        var runaway = Put("baby", at: _leap, scale: 1.25f).Hidden();
        Button("close", Does.ClosePopup, at: (-8.5f, 4.35f), active: "close-pressed", anchored: true).InLayer(2);

        baby.Answers("baby-giggle", Turn(baby["body"], 360, 0.7f));
        var gasp = Together(Play("all-gasp"), MoveBy(watchers, 0, 0.2f, 0.6f).AndBack());
        var hurray = Together([.. watchers.SelectMany(IEnumerable<Order> (watcher) =>
            [Change(watcher["lids.happy"]), Change(watcher["mouth.open"]), MoveBy(watcher, 0, 0.5f, 0.25f).AndBack()])]);
        // There is no way back here: the heads stay turned after the baby.
        var after = Together([.. watchers.Select(Order (watcher) => Turn(watcher["head"], 7, 0.8f))]);

        // Out of the nest, a laugh, and away past everybody's feet.
        var roll = OneByOne(
            Move(baby, _leap, 0.4f, Ease.OutQuad).With(Play("hop")),
            Move(runaway, (0.4f, Ground), 0.45f, Ease.InQuad).With(Hide(baby, 0), Show(runaway, 0), Resize(runaway, 1, 0.45f)),
            Wait(0.3f), MoveBy(runaway, 0, 0.4f, 0.2f, Ease.OutQuad).AndBack().With(
                Play("baby-giggle"), Change(runaway["mouth.open"]), Change(runaway["lids.happy"])),
            Wait(0.9f), Move(runaway, (11.5f, Ground), 2.4f, Ease.InQuad).With(
                Play("baby-rolls"), after, Turn(runaway["body"], -720, 2.4f, Ease.InQuad)));
        // Stopped by the hatching and not by the first touch, because the egg needs several.
        var hand = this.ShowTaps((-0.6f, -1.05f));
        var hatch = Together(
            hand.Off, Hide(egg, 0), Show([shell, baby], 0), Play("egg-opens"), hurray, MoveBy(baby, 0, 0.8f, 0.35f, Ease.OutQuad),
            Wait(2.2f).Then(Play("baby-peep"), roll));
        // Hangs on the roll itself, so the win waits until the baby has left at x 11.5.
        roll.Then(Win());

        var cracks = Counter();
        cracks.Reaches(Last - 1, gasp);
        cracks.Reaches(Last, hatch);
        // The count stands before the question, so the first touch finds 1 and plays the other
        // sound. Touches one to three lead the egg from frame 1 to 4, and the fourth hides it.
        Tap(egg, bounce: 0.05f).With(Progress, cracks, Is(cracks, 1).Yes(Play("egg-crick")).No(Play("egg-crack")), NextFrame(egg, 1, 4),
            Turn(egg, 6, 0.07f).AndBack());
        Beckon(egg, after: 4, by: Turn(egg, 7, 0.12f).AndBack());
    }
}
