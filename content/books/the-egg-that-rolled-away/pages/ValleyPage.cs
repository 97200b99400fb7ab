namespace Books.TheEggThatRolledAway;

/// <summary>What the pages have in common: Ovi, her egg, the butterfly, and a volcano that has the hiccups.</summary>
internal abstract partial class ValleyPage : StoryPage
{
    // In seconds: enough for a child who reads it alone.
    private const float LongestRemark = 12;

    /// <summary>Ovi, who is always out of breath. She laughs, fans her tail and runs on the spot when she is touched.</summary>
    protected Thing PutOvi(Spot at, float scale = 1)
    {
        var ovi = Put("ovi", at, scale);
        ovi["drops"].Hidden();
        ovi["tail"].Sway(4, 1.8f);
        ovi["head"].Sway(2, 1.5f);
        ovi["crest"].Sway(4, 1.1f);
        ovi["arm-near"].Sway(5, 1.3f);
        Blink(ovi["lids.closed"], every: 3.3f);
        Tap(ovi).With(ByTurns(
            Together(Play("ovi-giggle"), Laugh(ovi)), Together(Play("ovi-cluck"), FanTail(ovi)), Together(Play("ovi-puff"), Run(ovi)))
            .Forever());
        return ovi;
    }

    /// <summary>Her tail opens like a fan and closes again.</summary>
    private Plain FanTail(Thing ovi) => Together(
        [.. Enumerable.Range(1, 5).Select(Order (i) => Turn(ovi[$"feather-{i}"], 10 * (i - 3), 0.35f, Ease.OutQuad).AndBack())]);

    /// <summary>Her legs hurry, and she gets out of breath.</summary>
    protected Plain Run(Thing ovi, float seconds = 1.2f) => Together(
        For(seconds, Turn(ovi["leg-near"], 28, 0.11f).AndBack()), For(seconds, Turn(ovi["leg-far"], -28, 0.11f).AndBack()),
        Show(ovi["drops"], 0.2f), Briefly(ovi["mouth.open"], ovi["mouth.smile"], seconds + 0.6f),
        Wait(seconds + 0.6f).Then(Hide(ovi["drops"], 0.3f)));

    /// <summary>The egg rolls unevenly, as eggs do, and comes to stand on its blunt end.</summary>
    /// <param name="turns">Fewer than 0 to the left.</param>
    protected Plain Roll(Thing egg, Spot to, float seconds, int turns)
    {
        var wobble = MoveBy(egg["egg"], 0, -0.22f, seconds / Math.Abs(turns) / 4).AndBack();
        return Together(
            Play("egg-roll"), Move(egg, to, seconds, Ease.Linear), Turn(egg["egg"], -360 * turns, seconds, Ease.Linear),
            For(seconds - 0.05f, wobble));
    }

    /// <summary>A friend says a line in a bubble, whose tip is at its lower right. Until then the narrator waits.</summary>
    /// <param name="after">Seconds until the friend begins.</param>
    /// <param name="isToTheRight">The bubble is to the right of its speaker, and the tip at its lower left.</param>
    protected Plain Remark(string line, Spot at, float after = 0, bool isToTheRight = false, float scale = 1)
    {
        var bubble = Place("Remark", at).InLayer(1).Hidden();
        var drawn = Put("bubble", scale: scale, inside: bubble);
        if (isToTheRight)
            drawn.Mirrored();
        var words = ReadAloud(line, at: (0, 0), width: 5.1f * scale, size: (int)(42 * scale), inside: bubble);
        var leave = Hide(bubble);
        words.Then(Narrator!.Resume, Wait(2).Then(leave));
        // The words come to no end if the child touches the narrator's meanwhile, or reads alone.
        Narrator.With(leave);
        return Together(
            Narrator.Pause, Wait(after).Then(Play("appear", volume: 0.4f), Show(bubble), words, Wait(LongestRemark).Then(leave)));
    }

    /// <summary>Tells the app whose game was won: it may have a reward for it.</summary>
    protected Plain TellOf(string friend) => CallApp("RecieveMessage", "method=" + friend, PutHost());

    /// <summary>The one that Ovi looked at. It is on every page, and never sorry.</summary>
    protected void PutButterfly(Spot at, float scale = 0.7f)
    {
        var air = Place("Air", at).Drift(1.2f, 4);
        var butterfly = Put("butterfly", scale: scale, inside: air).Float(0.3f, 1.3f);
        butterfly["wing-left"].Sway(20, 0.22f);
        butterfly["wing-right"].Sway(-20, 0.22f);
        butterfly.Answers("swish", Turn(butterfly, 360, 0.8f), MoveBy(butterfly, 1.3f, 0.6f, 0.6f).AndBack());
    }

    /// <summary>A stone, until it is touched: then it remembers that it has to be somewhere.</summary>
    protected void PutStone(Spot at, float scale)
    {
        var stone = PutFrames(["stone"], at, scale: scale);
        Tap(stone, "stone-steps", bounce: 0).With(Peek(stone, seconds: 2.4f),
            Wait(0.4f).Then(MoveBy(stone, 0.7f, 0, 0.9f).AndBack(), For(1.7f, Turn(stone, 4, 0.15f).AndBack())));
    }

    /// <summary>It sleeps far away. A touch gives it the hiccups.</summary>
    protected void PutVolcano(Spot at, float scale = 0.8f)
    {
        var volcano = Put("volcano", at, scale);
        volcano["puff"].Breathe(0.05f, 1.9f);
        Tap(volcano, bounce: 0).With(
            Briefly(volcano["eyes.awake"], volcano["eyes.asleep"], 3.4f),
            Hiccup(volcano), Wait(1.1f).Then(Hiccup(volcano)), Wait(2.4f).Then(Hiccup(volcano)));
    }

    private Plain Hiccup(Thing volcano) => Together(
        Play("volcano-hiccup"), Briefly(volcano["mouth.open"], volcano["mouth.smile"], 0.5f),
        MoveBy(volcano["puff"], 0, 0.9f, 0.25f, Ease.OutQuad).AndBack(), MoveBy(volcano, 0, 0.12f, 0.08f).AndBack());
}
