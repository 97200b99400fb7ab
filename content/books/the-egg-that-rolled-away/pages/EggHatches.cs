namespace Books.TheEggThatRolledAway;

/// <summary>From close by: the egg cracks with each touch, and everybody holds their breath.</summary>
internal sealed class EggHatches : PopupPage
{
    /// <summary>Touches until somebody looks out, and the one that frees the baby.</summary>
    private const int Last = 4;

    protected internal override bool IsFullscreen => true;

    protected internal override string Replay => "button";

    protected override void Direct()
    {
        Backdrop();
        Thing[] behind = [Put("brahio", at: (-8.2f, -7.2f), scale: 1.3f), PutOvi(), Put("igua", at: (7.3f, -4.9f), scale: 1.2f)];
        Put("nest-back", at: (0, -5.3f), scale: 2.2f);
        var egg = PutFrames(["big-egg"], at: (0, -4.4f), scale: 1.1f);
        var baby = Put("baby", at: (0, -3.5f), scale: 1.25f).Hidden();
        var shell = Put("big-shell", at: (0, -3.9f), scale: 1.1f).Hidden();
        Put("nest-front", at: (0, -5.3f), scale: 2.2f);
        Thing[] watchers = [.. behind, Put("stego", at: (-8.1f, -6), scale: 1.15f)];
        string[] voices = ["brahio-hum", "ovi-giggle", "igua-laugh", "stego-plates"];
        foreach (var (i, watcher) in watchers.Index())
        {
            watcher.Answers(voices[i], MoveBy(watcher, 0, 0.4f, 0.25f).AndBack(), Turn(watcher["head"], 8, 0.3f).AndBack());
            watcher["head"].Sway(2.5f, 1.5f + 0.2f * i);
            watcher["tail"].Sway(4, 1.9f + 0.3f * i);
        }

        Button("close", Does.ClosePopup, at: (-8.5f, 4.35f), active: "close-pressed", anchored: true).InLayer(2);

        baby.Answers("baby-giggle", Turn(baby["body"], 360, 0.7f));
        var gasp = Together(Play("all-gasp"), MoveBy(watchers, 0, 0.2f, 0.6f).AndBack());
        var hurray = Together([.. watchers.SelectMany(IEnumerable<Order> (watcher) =>
            [Change(watcher["lids.happy"]), Change(watcher["mouth.open"]), MoveBy(watcher, 0, 0.5f, 0.25f).AndBack()])]);
        var after = Together([.. watchers.Select(Order (watcher) => Turn(watcher["head"], 7, 0.8f))]);

        var roll = Together(Play("baby-rolls"), Turn(baby["body"], 1080, 2.4f, Ease.InQuad), after,
            OneByOne(MoveBy(baby, -1.4f, 1.6f, 0.5f, Ease.OutQuad), MoveBy(baby, -12, -2.4f, 1.9f, Ease.InQuad)));
        var hand = this.ShowTaps((0.2f, -1.4f));
        var hatch = Together(
            hand.Off, Hide(egg, 0), Show([shell, baby], 0), Play("egg-opens"), hurray, MoveBy(baby, 0, 0.8f, 0.35f, Ease.OutQuad),
            Wait(2.2f).Then(Play("baby-peep"), roll), Wait(6).Then(Win()));

        var cracks = Counter();
        cracks.Reaches(Last - 1, gasp);
        cracks.Reaches(Last, hatch);
        Tap(egg, bounce: 0.05f).With(cracks, Is(cracks, 1).Yes(Play("egg-crick")).No(Play("egg-crack")), NextFrame(egg, 1, 4),
            Turn(egg, 6, 0.07f).AndBack());
        Beckon(egg, after: 4, by: Turn(egg, 7, 0.12f).AndBack());
    }

    private Thing PutOvi()
    {
        var ovi = Put("ovi", at: (3.9f, -4.4f), scale: 1.2f).Mirrored();
        ovi["drops"].Hidden();
        return ovi;
    }
}
