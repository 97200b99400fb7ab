/*
 * Lets the reader turn a wheel that draws the sky down until the sun meets the horizon, after
 * which it stays night. The wheel moves the sky, and the heaven inside it carries sun, moon and
 * picture. PutSun returns the thing that is watched, and DirectNeighbours the waking that is
 * played at nightfall. Whether the night land is visible is the state that the stars and the
 * fingers' trail depend on.
 */
namespace Books.PipFetchesTheColours;

/// <summary>A wheel turns the sun down like a lamp. By night it snows, and whoever slept wakes up.</summary>
internal sealed class Night : PolarPage
{
    /// <summary>The night stands above the evening, in one high picture of the sky.</summary>
    private const float SkyHeight = 8.1f;

    /// <summary>
    /// Places on the page, not in the moving sky. The order matters too, as size, tilt, pace and
    /// pitch come from the index.
    /// </summary>
    private static readonly (float X, float Y)[] _stars =
        [(-6.4f, 3.9f), (-4.4f, 2.8f), (-2.6f, 4.2f), (-1.9f, 2), (5.3f, 4.3f), (5.5f, 2.1f), (7.5f, 2.4f)];

    protected internal override bool IsNight => true;

    protected internal override string Background => "#272a54";

    protected override void Direct()
    {
        WhenAnyOpened(Music("polar-night", volume: 0.4f));
        var sky = Place("Sky");
        var heaven = Place("Heaven", inside: sky);
        // Stays where it is, so that the heaven can be moved into it at nightfall and be out of
        // the wheel's reach.
        var calm = Place("Calm");
        Put("night-sky", inside: heaven);
        var sun = PutSun(heaven);
        DirectMoon(heaven);
        Put("evening-land", at: (0, 0.25f));
        var night = Put("night-land", at: (0, 0.25f)).Hidden();
        ReadAndRepeat(ReadAloud());

        Put("wheel-post", at: (-4.9f, -2.3f), scale: 0.8f);
        var wheel = Put("wheel", at: (-4.9f, -0.38f), scale: 0.8f);
        TurnTo(PutPip(at: (-7.35f, -2.4f), scale: 0.48f, colours: Colours.Length)["arm-right"], 75, 0);
        var wake = DirectNeighbours();

        PutStars(night);
        // By night fingers leave stardust behind them, but not while they turn the wheel.
        var dust = Put("stardust", scale: 0.6f);
        Turn(dust, 360, 0.9f).Forever();
        MoveBy(dust, 0, -0.9f, 1.1f, Ease.InQuad);
        var draw = Fingers(Copies(dust)).LeavingATrail();
        var show = Gesture(0.35f, (-4.9f, 1), (-4, 0.6f), (-3.5f, -0.4f), (-4, -1.4f));
        // Turning switches off the trail and the hint. At rest the trail comes back only if night
        // has fallen, so in the evening fingers leave none.
        Wheel(wheel).Drives(Move(sky, (0, -SkyHeight), 3)).With(Play("wheel-creak"), draw.Off, show.Off)
            .AtRest(IsVisible(night).Yes(draw));
        Beckon(wheel, after: 5, by: show);

        // A changed copy, which leaves Swarm.Snow as it is: no flakes at the beginning, 8 a
        // second, and all at 0.6 of their size.
        var flurry = Swarm.Snow with { IsThereAtOnce = false, PerSecond = 8, Grows = (0.6f, 0.6f) };
        var snow = Pour(PutSwarm("flake", at: (0, 5.6f), flurry));
        // Night falls when the sun has sunk this far, and stays: the wheel leads the sky no longer, however far it still turns.
        var horizon = Box("Horizon", at: (0.6f, -5), width: 4, height: 6, "#ffffff").SeeThrough(0);
        var tip = TipAfterRest();
        // The heaven has to leave the sky before it goes on to -8.1 by itself. Still inside a sky
        // sunk to -5, it would end at -13.1.
        WhenMeets(sun, horizon, ByTurns(Together(
            Raise(Toys), tip.Off, PutInto(heaven, calm), Move(heaven, (0, -SkyHeight), 1.5f, Ease.OutQuad),
            Show(night, 1), Change(sun["mouth.o"]), wake, snow, draw)));
    }

    /// <summary>Each waits in the dark until somebody draws it there.</summary>
    private void PutStars(Thing night)
    {
        foreach (var (i, (x, y)) in _stars.Index())
        {
            // The index gives three sizes, 0.42, 0.5 and 0.58, and a tilt between -15 and 14. Star
            // 3, for instance, gets 39 % 30 - 15 = -6.
            var star = Put("drawn-star", at: (x, y), scale: 0.42f + i % 3 * 0.08f, turn: 13 * i % 30 - 15).Hidden();
            star.Breathe(0.05f, 1.1f + 0.1f * i);
            // The star is hidden, so a zone of its own takes the touch. By day the check fails and
            // nothing happens.
            Tap(TapZone("Spot", at: (x, y), size: 2), bounce: 0)
                .With(IsVisible(night).Yes(Play("star", pitch: 0.8f + 0.08f * i), Show(star, 0.2f), Turn(star, 360, 0.8f)));
        }
    }

    private Thing PutSun(Thing sky)
    {
        var sun = Put("sun", at: (0.6f, 3), inside: sky);
        sun["rays"].Spin(50);
        Blink(sun["lids.closed"], every: 5);
        sun.Answers("sun-giggle", Laugh(sun), Together(Laugh(sun), Turn(sun["rays"], 90, 0.8f)));
        return sun;
    }

    private void DirectMoon(Thing sky)
    {
        // Hangs one sky's height above its place at night, at y = 11.6, and comes down to 3.5 with
        // the heaven.
        var moon = Put("night-moon", at: (2.9f, 3.5f + SkyHeight), inside: sky).Sway(4, 3);
        moon.Answers("moon-hush", Turn(moon["cap"], -12, 0.4f).AndBack(), Turn(moon, 14, 0.5f).AndBack());
    }

    /// <summary>Returns how they wake at nightfall.</summary>
    private Plain DirectNeighbours()
    {
        var owl = Put("owl", at: (0.4f, -2.2f), scale: 0.7f);
        owl.Answers("owl-hoot", Turn(owl["owl"], 10, 0.3f).AndBack(), MoveBy(owl["owl"], 0, 0.4f, 0.25f).AndBack());
        var fox = Put("fox", at: (3.2f, -2.45f), scale: 0.85f);
        fox["tail"].Sway(4, 1.8f);
        fox.Answers("fox-sigh", Turn(fox["tail"], 20, 0.3f).AndBack(), Turn(fox["head"], 6, 0.3f).AndBack());
        var walrus = Put("walrus", at: (6.5f, -2.4f), scale: 0.82f);
        Blink(walrus["lids.closed"], every: 3.8f);
        walrus.Answers("tooth-brush",
            For(1, MoveBy(walrus["arm"], 0.12f, 0.05f, 0.08f).AndBack()), Briefly(walrus["lids.happy"], walrus["lids.open"]));
        var shine = Put("shine", at: (8.9f, -0.1f)).Breathe(0.05f, 1.2f).Hidden();
        var lantern = Put("night-lantern", at: (8.9f, -2.2f), scale: 0.8f);
        lantern.Answers("lantern-light",
            Together(Change(lantern["light.on"]), Show(shine, 0.3f)), Together(Change(lantern["light.off"]), Hide(shine, 0.3f)));
        // Only played at nightfall. The walrus isn't among them, as he blinks from the start.
        return Together(Change(owl["lids.open"]), Change(fox["lids.open"]), Change(lantern["light.on"]), Show(shine, 1));
    }
}
