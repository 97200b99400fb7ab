namespace Books.PostForMole;

/// <summary>What the pages have in common: the text, a tune, Snail and her friends.</summary>
internal abstract class GardenPage : Page
{
    /// <summary>Seconds of rest after which somebody who reads alone is told what to do.</summary>
    private const float Patience = 12;

    /// <summary>The picture and the text. The tune begins while the page is still turning.</summary>
    protected Sound Open(string tune = "garden")
    {
        Backdrop();
        ReadAndRepeat(ReadAloud());
        var music = Music(tune, volume: 0.4f);
        WhenAnyOpened(music);
        return music;
    }

    /// <summary>Begins with the page, and anew whenever the words on the paper are touched.</summary>
    protected void ReadAndRepeat(Plain reading) =>
        Tap(Box("Words", at: (0, -4.05f), width: 14.4f, height: 2.5f, "#ffffff").SeeThrough(0), bounce: 0).With(reading.FromTheStart());

    /// <summary>Comes unless it is stopped before.</summary>
    protected Wait TipAfterRest() => Wait(Patience).Then(Tip(Name + "-tip"));

    /// <summary>A button that is worth a touch grows for a moment.</summary>
    protected Motion Invite(Thing button) => Resize(button, 1.15f, 0.3f).AndBack();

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

    /// <summary>For everybody who has lids and a mouth.</summary>
    protected Plain Laugh(Thing friend) =>
        Together(Briefly(friend["mouth.open"], friend["mouth.smile"]), Briefly(friend["lids.happy"], friend["lids.open"]));

    /// <summary>Changes to one variant, and then to the usual one.</summary>
    protected Plain Briefly(Thing variant, Thing usual, float seconds = 1) =>
        Together(Change(variant), Wait(seconds).Then(Change(usual)));

    /// <summary>Shows its second picture for a moment.</summary>
    protected Frames Peek(Thing sleeper, float seconds = 1.4f) =>
        PlayFrames(sleeper, 1, 2, secondsEach: 0.05f).Then(Wait(seconds).Then(PlayFrames(sleeper, 2, 1, secondsEach: 0.05f)));

    /// <summary>A motion that goes on for some seconds only.</summary>
    protected Plain For(float seconds, Motion motion) => Together(motion.Forever().HomeIfStopped(), Wait(seconds).Then(motion.Off));

    /// <summary>Appears at one point, goes to another and is gone.</summary>
    protected Chain Fly(Thing thing, Spot from, Spot to, float seconds, Ease ease = Ease.OutQuad, float fade = 0.2f) =>
        OneByOne(Move(thing, from, 0).With(Show(thing, 0)), Move(thing, to, seconds, ease), Hide(thing, fade));

    /// <summary>Comes by again and again, and is already on its way when the page opens.</summary>
    protected void Pass(Thing thing, (float X, float Y) from, (float X, float Y) to, float seconds)
    {
        var share = (to.X - thing.At.X + to.Y - thing.At.Y) / (to.X - from.X + to.Y - from.Y);
        Move(thing, to, seconds * share, Ease.Linear).Then(Move(thing, from, 0).Then(Move(thing, to, seconds, Ease.Linear).Forever()));
    }
}
