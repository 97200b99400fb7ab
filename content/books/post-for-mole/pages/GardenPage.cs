namespace Books.PostForMole;

/// <summary>What the pages have in common: Snail, who carries the post.</summary>
internal abstract class GardenPage : StoryPage
{
    /// <summary>The picture, the text and a tune of the garden.</summary>
    protected Sound Open() => Open("garden");

    /// <summary>Snail, who laughs, hides in her shell and hurries when she is touched.</summary>
    protected Thing PutSnail(Spot at, float scale = 1, bool hasPost = true, bool isWorried = false, Thing? inside = null)
    {
        var snail = Put("snail", at, scale, inside: inside);
        if (!isWorried)
            snail["worry"].Hidden();
        snail["feeler-left"].Sway(9, 1.3f);
        snail["feeler-right"].Sway(-11, 1.7f);
        snail["tail"].Sway(4, 2.1f);
        snail["shell"].Breathe(0.015f, 1.9f);
        Blink(snail["lids.closed"], every: 3.7f);
        if (hasPost)
            PutPost(snail);

        snail.Answers("snail-giggle",
            Laugh(snail),
            HideInShell(snail),
            Together(Hurry(snail), Turn(snail["head"], -10, 0.4f).AndBack(), Turn(snail["shell"], -7, 0.4f).AndBack()));
        return snail;
    }

    /// <summary>The letter on her shell. When it flutters, she looks up at it.</summary>
    protected Thing PutPost(Thing snail)
    {
        var letter = Put("letter", at: snail["letter"], turn: 6, inside: snail["shell"]);
        letter.Answers("letter-flutter", Together(
            MoveBy(letter, 0, 0.35f, 0.3f).AndBack(), For(0.6f, Turn(letter["letter"], 12, 0.075f).AndBack()),
            Turn(snail["head"], 9, 0.5f).AndBack(), MoveBy(snail["eyes"], -0.06f, 0.07f, 0.5f).AndBack()));
        return letter;
    }

    /// <summary>All but the shell gets tiny behind it, which sits down meanwhile. Then she peeps out again.</summary>
    protected virtual Plain HideInShell(Thing snail) => Together(
        Resize(snail["soft"], 0.2f, 0.6f, Ease.OutQuart).AndBack(), MoveBy(snail["shell"], 0, -0.58f, 0.6f, Ease.OutQuart).AndBack());

    /// <summary>A wave runs through her foot. She gets no faster by it.</summary>
    protected Plain Hurry(Thing snail) => Together(
        Resize(snail["foot-back"], 1.08f, 0.2f).AndBack(),
        Wait(0.2f).Then(Resize(snail["foot-middle"], 1.08f, 0.2f).AndBack()),
        Wait(0.4f).Then(Resize(snail["foot-front"], 1.08f, 0.2f).AndBack()));
}
