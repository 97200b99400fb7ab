namespace Books.PipFetchesTheColors;

/// <summary>A wheel turns the sun down like a lamp. By night it snows, and whoever slept wakes up.</summary>
internal sealed class Night : PolarPage
{
    /// <summary>The score of the child's touches of the night sky, each of which leaves stars there.</summary>
    internal const string Stars = "stars";

    /// <summary>The night stands above the evening, in one high picture of the sky.</summary>
    private const float SkyHeight = 8.1f;

    protected internal override bool IsNight => true;

    protected internal override string Background => "#272a54";

    protected override void Direct()
    {
        WhenAnyOpened(Music("polar-night", volume: 0.4f));
        var air = TapZone("Air", at: (0, 3.2f), width: 19.2f, height: 4.4f);
        var sky = Place("Sky");
        var heaven = Place("Heaven", inside: sky);
        var calm = Place("Calm");
        Put("night-sky", inside: heaven);
        var sun = PutSun(heaven);
        DirectMoon(heaven);
        // By night fingers leave stars and stardust in the sky, but not while they turn the wheel.
        var stars = Draw("drawn-star", scale: 0.5f, perSecond: 1.9f, width: 0.3f, seconds: 45);
        var dust = Draw("stardust", scale: 0.45f, perSecond: 10, width: 1.4f, seconds: 10);
        Put("evening-land", at: (0, 0.25f));
        var night = Put("night-land", at: (0, 0.25f)).Hidden();
        ReadAndRepeat(ReadAloud());

        Put("wheel-post", at: (-4.9f, -2.3f), scale: 0.8f);
        var wheel = Put("wheel", at: (-4.9f, -0.38f), scale: 0.8f);
        var arm = PutPip(at: (-7.35f, -2.4f), scale: 0.48f, colors: Colors.Length)["arm-right"];
        WhenAnyOpened(TurnTo(arm, 75, 0));
        var wake = DirectNeighbors();

        var show = Gesture(0.35f, (-4.9f, 1), (-4, 0.6f), (-3.5f, -0.4f), (-4, -1.4f));
        Wheel(wheel).Drives(Move(sky, (0, -SkyHeight), 3))
            .With(Play("wheel-creak"), For(1.8f, Turn(arm, 22, 0.22f).AndBack()), stars.Off, dust.Off, show.Off)
            .AtRest(IsVisible(night).Yes(stars, dust));
        Tap(wheel, "knock", bounce: 0.05f);

        var flurry = Swarm.Snow with { IsThereAtOnce = false, PerSecond = 8, Grows = (0.6f, 0.6f) };
        var snow = Pour(PutSwarm("flake", at: (0, 5.6f), flurry));
        // Night falls when the sun has sunk this far, and stays: the wheel leads the sky no longer, however far it still turns.
        var horizon = Box("Horizon", at: (0.6f, -3.2f), width: 4, height: 6, "#ffffff").SeeThrough(0);
        var tip = TipAfterRest();
        var draw = Gesture(0.35f, (-3.4f, 2.2f), (-2.2f, 3.6f), (-0.8f, 2.6f), (0.6f, 3.8f));
        var beckon = Beckon(by: IsVisible(night).Yes(draw).No(show), after: 5);
        Tap(air, bounce: 0).With(IsVisible(night).Yes(
            beckon.Off, draw.Off, Raise(Stars),
            AnyOf(Play("star", pitch: 0.8f), Play("star"), Play("star", pitch: 1.2f), Play("star", pitch: 1.35f))));
        WhenMeets(sun, horizon, ByTurns(Together(
            Raise(Toys), tip.Off, PutInto(heaven, calm), Move(heaven, (0, -SkyHeight), 2.2f, Ease.InOutSine),
            Show(night, 1), Change(sun["mouth.o"]), wake, snow, stars, dust, Progress)));
    }

    /// <summary>Fingers strew these over the sky, where they stay for a while.</summary>
    /// <param name="width">How far around the finger.</param>
    private Fingers Draw(string drawing, float scale, float perSecond, float width, float seconds)
    {
        var strewn = PutSwarm(drawing, at: default, scale: scale, swarm: new Swarm
        {
            Area = (width, width),
            PerSecond = perSecond,
            Seconds = (seconds, 1.2f * seconds),
            Turned = (-25, 25),
            Fades = (0, 0.1f),
        });
        Pour(strewn);
        return Fingers(Copies(strewn));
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
        var moon = Put("night-moon", at: (2.9f, 3.5f + SkyHeight), inside: sky).Sway(4, 3);
        moon.Answers("moon-hush", Turn(moon["cap"], -12, 0.4f).AndBack(), Turn(moon, 14, 0.5f).AndBack());
    }

    /// <summary>Returns how they wake at nightfall.</summary>
    private Plain DirectNeighbors()
    {
        var owl = PutOwl(at: (0.4f, -2.2f), scale: 0.7f);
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
        return Together(Change(owl["lids.open"]), Change(fox["lids.open"]), Change(lantern["light.on"]), Show(shine, 1));
    }
}
