namespace Books.PostForMole;

// The birthday letter: Mole waves it, opens it when the story says so, and has more to read on its back.
internal sealed partial class Party
{
    /// <summary>Degrees of Mole's left arm: in the air with the envelope, and bent, to hold the open letter by its edge.</summary>
    private const float Waving = -100, Held = -12, Bent = 100;

    private void DirectLetter(Thing mole, Thing snail, Counter isRead)
    {
        var arm = mole["arm-left"];
        WhenAnyOpened(TurnTo(arm, Waving, 0));
        var envelope = Put("letter", turn: -Waving, inside: mole["hand-left"]);
        var letter = Put("letter-open", at: (0, -0.8f), scale: 0.9f, inside: mole["lap"]).Hidden();
        FoldTo(letter["upper"], 90, 0);

        var opened = Counter();
        var wave = Turn(arm, 16, 0.3f).AndBack().FromTheStart();
        wave.Then(Is(opened, 0).Yes(wave));
        opened.Reaches(1, Play("rustle"), TurnTo(envelope, -Held - Bent, 0.5f),
            TurnTo(mole["arm-right"], -Held, 0.5f), TurnTo(mole["forearm-right"], -Bent, 0.5f),
            TurnTo(mole["forearm-left"], Bent, 0.5f), TurnTo(arm, Held, 0.5f).Then(
                Hide(envelope, 0), Show(letter, 0), FoldTo(letter["upper"], 0, 0.6f, Ease.OutBounce),
                MoveBy(mole["eyes"], 0, -0.09f, 0.3f)));
        var text = ReadAloud("party", "party-letter");
        ReadAndRepeat(text[0]);
        text[0].Then(opened);
        Wait(12).Then(opened);

        text[1].Then(isRead, Play("mole-laugh"), Laugh(mole), HideInShell(snail));
        var turnOver = PutBackOf(letter, isRead);
        Tap((Thing[])[envelope, letter], "letter-flutter").With(Is(opened, 0).Yes(opened).More(turnOver));
        Beckon(letter, after: 9, by: For(0.6f, Turn(letter["letter"], 9, 0.1f).AndBack()));
    }

    /// <summary>Returns how the letter is turned over. Whoever does it while the narrator still reads hears the postscript later.</summary>
    private Plain PutBackOf(Thing letter, Counter isRead)
    {
        var (paw, middle) = ((3.3f, -1.1f), (-0.4f, 1.35f));
        var back = Put("letter-back", at: paw).InLayer(1).Hidden();
        var postscript = ReadAloud("postscript", at: (0, 1.05f), width: 4.1f, size: 46, inside: back);
        Resize(back, 0.3f, 0);
        FlipTo(back, -90, 0);

        var isAsked = Counter();
        var putBack = Together(isAsked.Zero, postscript.Off, OneByOne(
            AllOf(Move(back, paw, 0.5f), Resize(back, 0.3f, 0.5f), FlipTo(back, -90, 0.5f)),
            AllOf(Hide(back, 0), FlipTo(letter["letter"], 0, 0.15f))));
        var rest = Wait(10).Then(putBack);
        postscript.With(rest);
        isRead.With(Is(isAsked, 0).More(postscript));
        Tap(back, "letter-flutter", bounce: 0.03f).With(rest.Off, putBack);
        return Together(isAsked, rest, FlipTo(letter["letter"], 90, 0.15f).Then(Show(back, 0),
            Move(back, middle, 0.6f), Resize(back, 1, 0.6f), FlipTo(back, 0, 0.6f).Then(Is(isRead, 0).More(postscript))));
    }
}
