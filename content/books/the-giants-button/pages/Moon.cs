/*
 * Plays a night scene that a touch of the bells sets off: fireflies pour out, the button in the
 * oak lights up, Owlet falls asleep and Bodo looks on. Direct builds this chain from its end to
 * its beginning and hands it to DirectFireflies, which holds the trigger. DirectBodo returns his
 * looks instead of playing them, so that they fit between two camera moves. Apart from the chain,
 * the figures have their own answers to a touch.
 */
namespace Books.TheGiantsButton;

/// <summary>Fireflies light the button, Owlet falls asleep, and over the trees somebody decides to leave it there.</summary>
internal sealed class Moon : StandingPage
{
    /// <summary>
    /// A steady stream, not a burst: with 7 a second that last 4 to 7 seconds each, some 28 to 49
    /// are in the air once it has run for a while.
    /// </summary>
    private static readonly Swarm _fireflies = new()
    {
        Area = (9, 3),
        PerSecond = 7,
        Seconds = (4, 7),
        Speed = 0.2f,
        Trembles = 0.9f,
        Grows = (0.7f, 1),
        Fades = (0.3f, 0.4f),
    };

    protected internal override bool IsNight => true;

    protected override void Direct()
    {
        Open("moon");
        var bodo = DirectBodo();
        Put("forest", at: OnPaper(0, 3));
        var oak = Put("oak", at: OnPaper(4.2f, 1), scale: 0.78f);
        var owlet = Put("owlet", at: (-2, 3.6f), scale: 0.75f, inside: oak);
        Put("nest", at: (-2, 3.35f), inside: oak);
        var shine = PutGlow("moon-glow", at: (-3.5f, 2), scale: 1.5f, inside: oak);
        var button = Put("button-moon", at: (-3.5f, 1.1f), scale: 0.9f, inside: oak);
        // Dark until the chain below shows it.
        button["light"].Hidden();
        DirectSleepers();

        // The last step brings the camera back to the middle and to zoom 1; without it the page
        // would stay enlarged.
        var sleeps = OneByOne(
            LookAt(OnPaper(0.3f, -0.8f), zoom: 1.1f, seconds: 2),
            Wait(0.4f).With(Play("owlet-yawn"), Change(owlet["lids.closed"])),
            Wait(2.2f).With(bodo), LookAt((0, 0), zoom: 1, seconds: 2));
        // The sleep waits a second, so that the button's light, which takes 0.8, is up before the
        // camera moves.
        var light = Together(
            Play("moon-lit"), Show(button["light"], 0.8f), Glow(shine, 1.2f), Wait(1).Then(sleeps));
        button.Answers("thread", Turn(button, 14, 0.5f).AndBack());
        // Change lasts, so one answer leaves Owlet awake until the other, or the chain, closes the
        // lids again.
        owlet.Answers("owlet-hoot",
            Together(Change(owlet["lids.open"]), Turn(owlet["wing-left"], 40, 0.15f).AndBack()),
            Together(Change(owlet["lids.closed"]), Turn(owlet["head"], 9, 0.6f).AndBack()));
        DirectFireflies(light);
    }

    private void DirectFireflies(Order light)
    {
        var bells = Put("bells", at: OnPaper(-4.3f, -0.8f));
        var swarm = Pour(PutSwarm("firefly", at: OnPaper(-0.5f, 0.5f, up: 2.6f), _fireflies, scale: 0.9f));
        var tip = TipAfterRest();
        Beckon(bells, after: 6, by: Gesture(0.4f, bells));
        // Every touch counts and pours fireflies, but the count comes to 1 with the first touch,
        // and that one starts the light.
        var woken = Counter();
        woken.Reaches(1, light);
        Tap(bells, "fireflies").With(tip.Off, swarm, woken,
            Turn(bells["bell-left"], 16, 0.3f).AndBack(), Turn(bells["bell-right"], -16, 0.35f).AndBack());
    }

    /// <summary>Only his hat and his eyes. Returns how he looks at the button, at Owlet, and smiles.</summary>
    private Chain DirectBodo()
    {
        var bodo = Put("bodo", at: OnPaper(-1.5f, 3.6f)).Float(0.05f, 2.2f);
        Blink(bodo["lids.happy"], every: 4.7f);
        bodo.Answers("giant-hm",
            MoveBy(bodo["pupils"], -0.1f, 0, 0.4f).AndBack(), MoveBy(bodo["pupils"], 0.1f, 0.05f, 0.4f).AndBack());
        // Two looks of a second each, there and back, then the smile. Nothing plays until the
        // caller puts the chain to use.
        return OneByOne(
            MoveBy(bodo["pupils"], 0.1f, 0, 0.5f).AndBack(), MoveBy(bodo["pupils"], 0.1f, 0.08f, 0.5f).AndBack(),
            Wait(0.2f).With(Briefly(bodo["lids.happy"], bodo["lids.open"], seconds: 2)));
    }

    private void DirectSleepers()
    {
        var mice = Put("mice-asleep", at: OnPaper(-1.3f, -1.5f), scale: 0.8f);
        mice["blanket"].Breathe(0.03f, 1.6f);
        mice.Answers("sleeping", Turn(mice, 3, 0.4f).AndBack(), MoveBy(mice["blanket"], 0, 0.1f, 0.5f).AndBack());

        var frog = Put("frog-asleep", at: OnPaper(2, -1), scale: 0.8f);
        // Asleep from the start. The croak opens the lids halfway and closes them after a second,
        // so the frog falls asleep again without help.
        Change(frog["lids.closed"]);
        frog["head"].Sway(2, 1.8f);
        frog.Answers("frog-croak",
            Together(Change(frog["lids.half"]), Wait(1).Then(Change(frog["lids.closed"]))), Turn(frog["head"], 8, 0.4f).AndBack());
    }
}
