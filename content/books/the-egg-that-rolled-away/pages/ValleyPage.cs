namespace Books.TheEggThatRolledAway;

/// <summary>What the pages have in common: Ovi, her egg and their tune.</summary>
internal abstract class ValleyPage : StoryPage
{
    /// <summary>Ovi, who is always out of breath. She laughs, fans her tail and runs on the spot when she is touched.</summary>
    protected Thing PutOvi(Spot at, float scale = 1, Thing? inside = null)
    {
        var ovi = Put("ovi", at, scale, inside: inside);
        ovi["drops"].Hidden();
        ovi["tail"].Sway(4, 1.8f);
        ovi["head"].Sway(2, 1.5f);
        ovi["crest"].Sway(4, 1.1f);
        ovi["arm-near"].Sway(5, 1.3f);
        Blink(ovi["lids.closed"], every: 3.3f);
        ovi.Answers("ovi-giggle", Laugh(ovi), FanTail(ovi), Run(ovi));
        return ovi;
    }

    /// <summary>Her tail opens like a fan and closes again.</summary>
    protected Plain FanTail(Thing ovi) => Together(
        [.. Enumerable.Range(1, 5).Select(Order (i) => Turn(ovi[$"feather-{i}"], 10 * (i - 3), 0.35f, Ease.OutQuad).AndBack())]);

    /// <summary>Her legs hurry, and she gets out of breath.</summary>
    protected Plain Run(Thing ovi, float seconds = 1.2f) => Together(
        For(seconds, Turn(ovi["leg-near"], 28, 0.11f).AndBack()), For(seconds, Turn(ovi["leg-far"], -28, 0.11f).AndBack()),
        Show(ovi["drops"], 0.2f), Briefly(ovi["mouth.open"], ovi["mouth.smile"], seconds + 0.6f),
        Wait(seconds + 0.6f).Then(Hide(ovi["drops"], 0.3f)));
}
