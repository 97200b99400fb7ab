/*
 * Ends the story: Comp goes to his own bed, gets his blanket, and falls asleep after four steps.
 * Direct hides the figure in the bed, its tail and its cover at first, and shows each when its
 * moment comes. Comp and the blanket may arrive in either order, and whichever is later sets off
 * the tickling that pops up the tail. TuckIn shares the Steps counter with Direct: it waits for
 * three steps and adds one more.
 */
namespace Books.CompCantSleep;

/// <summary>The bed that Comp left is still warm. When he is asleep, somebody else is still awake.</summary>
internal sealed class Home : BedtimePage
{
    private static readonly (float X, float Y) _bed = (-4.4f, -2.5f), _comp = (-0.6f, -2.5f);

    /// <summary>They sleep far away, each as it likes best.</summary>
    private static readonly (string Name, float X, float Y, string Sound)[] _friends =
    [
        ("far-velo", -1.5f, 0.35f, "velo-snore"), ("far-plezio", 0.2f, 0.35f, "plezio-gurgle"), ("far-pahi", 1.8f, 0.35f, "pahi-snore"),
    ];

    protected internal override bool IsNight => true;

    protected internal override string Background => "#1a2150";

    protected override void Direct()
    {
        Open("lullaby");
        var again = InviteToReadAgain(Does.Open<Title>());
        var moon = PutMoon(at: (-3.9f, 3.7f), scale: 0.85f);
        PutGlowworm(at: (-0.6f, 2.2f), seconds: 8);
        foreach (var (name, x, y, sound) in _friends)
        {
            // The farther right a friend lies, the longer its breath: 1.8 - 0.15 = 1.65 at x -1.5,
            // but 1.98 at x 1.8. So the three don't breathe in step.
            var friend = Put(name, at: (x, y), scale: 0.55f).Tinted("#c3c9f5").Breathe(0.02f, 1.8f + 0.1f * x);
            Tap(friend).With(Play(sound, volume: 0.5f), Turn(friend, 5, 0.3f).AndBack());
        }
        PutLamp(at: (-8.5f, -2.1f), scale: 0.85f);

        var (sleeper, tail, cover) = PutBed(_bed, scale: 0.72f);
        cover["lump"].Hidden();
        foreach (var later in (Thing[])[sleeper, tail, cover])
            later.Hidden();
        Tap(sleeper, "comp-giggle").With(For(0.7f, Turn(tail, 14, 0.12f).AndBack()));
        // Not before he has stopped laughing.
        var sleeps = Wait(0.4f).Then(
            Change(sleeper["lids.closed"]), Turn(sleeper["head"], -9, 1.2f), Briefly(moon["lids.closed"], moon["lids.half"], 6),
            Narrator!.Off, Say("home-won"));
        FallAsleep("Comp", steps: 4, nose: (_bed.X + 0.49f, _bed.Y + 2.02f), star: (-0.9f, 4.1f), Blinks!.Off, sleeps, again);
        TuckIn(tail);

        Put("song-sheet", at: (6.2f, 0.25f));
        PutScroll("lullaby", at: (6.05f, 0.25f), width: 5, height: 3.9f, size: 27);

        // Something tickles him, as it did before. Now he knows who it is.
        var tickles = Wait(0.4f).Then(PopUp(tail), Play("tail-tickles"), Laugh(sleeper));
        var blanket = Put("comp-blanket", at: (1.4f, -1.95f), scale: 0.72f);
        // The tickling needs both Comp in the bed and the cover over him. Here it starts only if
        // the sleeper is already visible; otherwise the last move of Comp below finds the cover
        // visible and starts it.
        var point = Bring(blanket, to: (_bed.X + 0.4f, _bed.Y + 1.1f), within: 2.6f, friend: null,
            Show(cover, 0), IsVisible(sleeper).Yes(tickles));
        var comp = PutComp(at: _comp, scale: 0.72f);
        Try(comp, (blanket, point), OneByOne(
            Move(comp, (-2.7f, 0), 0.5f, Ease.OutQuad).With(Play("hop"), Change(comp["mouth.open"])),
            Move(comp, (_bed.X - 0.6f, -1.6f), 0.5f, Ease.InQuad),
            Hide(comp, 0.1f).With(Show(sleeper, 0.1f), Play("tuck-in"), Steps, IsVisible(cover).Yes(tickles))));
    }

    /// <summary>When all else is done, a touch sends it under the blanket. Before, it only wags.</summary>
    private void TuckIn(Thing tail)
    {
        Spot up = tail;
        Beckon(by: Is(Steps, 3).Yes(IsVisible(tail).Yes(Gesture(0.4f, up.Beside(0.2f, 1)))), after: 5);
        // The step is counted only after the tail has sunk by 1.5 and is hidden, so Comp can't
        // drop off while it still sticks out.
        var slips = Move(tail, up.Beside(0, -1.5f), 0.9f, Ease.InQuad).Then(Hide(tail, 0), Steps);
        Tap(tail, "comp-giggle").With(
            Is(Steps, 3).Yes(slips, Play("tail-tickles")).No(For(0.7f, Turn(tail, 14, 0.12f).AndBack())));
    }
}
