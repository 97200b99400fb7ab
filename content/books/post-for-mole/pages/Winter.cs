/*
 * Builds a night scene in which the camera moves in on a snail with a lantern while sleepers
 * breathe, stars answer and snow falls. Direct starts the slow approach and hands it to
 * DirectLantern together with the flare from PutLight, so that a touch on the lantern can stop the
 * one and light the other. PutLight has to run before the snail may hide, since HideInShell moves
 * the light it stores.
 */
namespace Books.PostForMole;

/// <summary>A night in the snow. The music hushes and the camera comes close to Snail's lantern.</summary>
internal sealed class Winter : GardenPage
{
    /// <summary>Their breath leaves the nose to one side.</summary>
    private static readonly (string Name, float X, float Y, float Scale, string Sound, (float X, float Y) Nose, float Breath)[] _sleepers =
    [
        ("winter-squirrel", -7.48f, -0.8f, 0.8f, "sleeper-b", (-7.8f, -0.2f), -0.5f),
        ("winter-birds", -4, 2.44f, 0.8f, "chirp", (-3.2f, 2.9f), 0.9f),
        ("winter-frog", -4, -2.18f, 0.86f, "croak-a", (-3.9f, -1.2f), 1),
        ("winter-hedgehog", 7.66f, -2.31f, 0.92f, "sleeper-a", (7.3f, -1.95f), -0.9f),
    ];

    private static readonly (float X, float Y, float Scale)[] _stars = [(-3.2f, 3.9f, 1), (2.2f, 4.3f, 0.8f), (3.7f, 3.3f, 0.7f)];

    /// <summary>As close as the camera may come without losing a star or a sleeper.</summary>
    private const float Closeness = 1.08f;
    private static readonly (float X, float Y) _close = (0.2f, 0);

    protected internal override Transition Transition => Transition.Fade;

    protected internal override bool IsNight => true;

    protected internal override string Background => "#272a54";

    protected internal override float Sharpness => Closeness;

    /// <summary>Seconds until the refrain is over.</summary>
    private const float Refrain = 8;

    /// <summary>
    /// Null until PutLight has run. The light stands apart from the lantern, which hangs on the
    /// snail's head, so HideInShell must move it as well: 3 to the left, from x 2.4 to -0.6, close
    /// to the snail.
    /// </summary>
    private Thing? _light;

    protected override void Direct()
    {
        var music = Open("winter");
        Wait(2).Then(Volume(music, to: 0.15f, seconds: 7));
        // Sets off after two seconds and takes seven, just as the music does to grow quiet, so
        // change both together. With the refrain and the way back it lasts 22 seconds.
        var approach = OneByOne(
            Wait(2), LookAt(_close, Closeness, seconds: 7), Wait(Refrain), LookAt((0, 0), zoom: 1, seconds: 5));

        DirectSky();
        var flare = PutLight();
        foreach (var (name, x, y, scale, sound, nose, breath) in _sleepers)
        {
            // The place sets the pace, so that sleepers differ: 1.82 seconds for the squirrel at x
            // -7.48, 1.37 for the hedgehog at 7.66. The birds and the frog share x -4 and
            // therefore one pace.
            var sleeper = PutFrames([name], at: (x, y), scale: scale).Breathe(0.02f, 1.6f - x * 0.03f);
            Tap(sleeper, bounce: 0.04f).With(Play(sound, volume: 0.5f), Peek(sleeper));
            Breath(nose, way: breath, every: 3.4f + x * 0.05f);
        }
        var snowman = PutFrames(["snowman"], at: (4.32f, -2.14f), scale: 0.92f);
        Tap(snowman, "snow-crunch").With(Peek(snowman), Turn(snowman, 5, 0.2f).AndBack());

        DirectLantern(flare, approach);
        Snow();
    }

    /// <summary>Lies on the snow, behind everybody. Returns what flares up.</summary>
    private Thing PutLight()
    {
        var lantern = (2.4f, -1.3f);
        _light = Place("Light");
        Put("lantern-glow", at: lantern, scale: 1.1f, inside: _light);
        Glow(PutGlow("lantern-glow", at: lantern, scale: 1.5f, inside: _light), seconds: 1.7f, strength: 0.5f).AndBack().Forever();
        // Larger than the two glows before it, and used by DirectLantern for touches and
        // beckoning, while the middle one pulses by itself.
        return PutGlow("lantern-glow", at: lantern, scale: 2.6f, inside: _light);
    }

    /// <summary>The light goes into the shell with her.</summary>
    protected override Plain HideInShell(Thing snail) =>
        Together(base.HideInShell(snail), MoveBy(_light!, -3, -0.1f, 0.6f, Ease.OutQuart).AndBack());

    private void DirectLantern(Thing flare, Cue approach)
    {
        var snail = PutSnail(at: (-0.28f, -2.2f), scale: 0.85f);
        var lantern = Put("lantern", at: snail["hand"], scale: 1.3f, inside: snail["head"]);
        lantern["lantern"].Sway(7, 1.4f);
        lantern["flame"].Breathe(0.1f, 0.35f);
        Beckon(lantern, by: Together(
            Glow(flare, 1.2f).AndBack(), Turn(lantern["lantern"], 20, 0.4f).AndBack(), Gesture(0, (2.4f, -1.4f))));
        var tip = TipAfterRest();
        var hum = Together(Play("snail-hum", volume: 0.6f), Turn(snail["head"], 6, 0.6f).AndBack());
        var closeUp = LookAt(_close, Closeness, seconds: 2.5f).Then(hum, Wait(4).Then(LookAt((0, 0), zoom: 1, seconds: 3)));
        // The first touch ends the opening approach, which would otherwise move the same camera,
        // and starts the close-up. The second brings a laugh and a swinging lantern, the third the
        // close-up again. The flare comes with each touch.
        Tap(lantern, "lantern-glow").With(tip.Off, Glow(flare, 1.2f).AndBack(), ByTurns(
            Together(approach.Off, closeUp), Together(Laugh(snail), Turn(lantern["lantern"], 20, 0.4f).AndBack())).Forever());
    }

    /// <summary>Between moon and stars, a touch sends a shooting star.</summary>
    private void DirectSky()
    {
        var sky = TapZone("Sky", at: (1, 2.6f), size: 4.6f);
        var shooting = Put("star", scale: 0.5f).Hidden();
        // Flight and spin both take 1.1 seconds, so the star makes one full turn on its way.
        Tap(sky, "star", bounce: 0).With(Turn(shooting, -360, 1.1f),
            Fly(shooting, from: (-1.5f, 5.9f), to: (6.2f, 1.6f), seconds: 1.1f, Ease.OutSine));

        foreach (var (i, (x, y, scale)) in _stars.Index())
        {
            var star = Put("star", at: (x, y), scale: scale).Breathe(0.12f, 1.1f + 0.3f * i);
            star.Answers("star", Turn(star, 360, 0.8f), MoveBy(star, 0, -0.5f, 0.3f).AndBack());
        }
        var moon = PutFrames(["moon"], at: (-0.7f, 3.5f)).Sway(4, 3);
        Tap(moon, "sleeper-b").With(Peek(moon));
    }

    private void Breath(Spot at, float way, float every)
    {
        var breath = Put("breath", at, scale: 0.15f).Hidden();
        // Growing and drifting both end after 1.6 seconds, then the breath fades for 0.4. Only
        // then does it jump back and shrink, unseen. Without that, each breath would start where
        // the last one ended, already at full size. A round of two seconds fits into the shortest
        // interval, about 3.03 for the squirrel.
        Every(every, Show(breath, 0.3f), Resize(breath, 0.55f, 1.6f), OneByOne(
            MoveBy(breath, way, 0.15f, 1.6f, Ease.OutSine), Hide(breath, 0.4f), Move(breath, at, 0), Resize(breath, 0.15f, 0)));
    }

    /// <summary>Each flake falls at a pace of its own.</summary>
    private void Snow()
    {
        for (var i = 0; i < 18; i++)
        {
            var x = -9.4f + 1.1f * i;
            // The remainder is taken before the subtraction, so heights stay above -3 and at most
            // 5.6, within the fall that Pass expects. Flake 3 gives 11.1 % 8.6 = 2.5 and starts at
            // 3.1.
            var flake = Put("snowflake", at: (x, 5.6f - i * 3.7f % 8.6f), scale: 0.5f + i % 3 * 0.2f).SeeThrough(0.8f);
            // The falls take 8 to 13 seconds. Flake 3 needs 11 for a whole one, but only about 7.6
            // for its first, as it starts 6.1 above the end instead of 8.8.
            Pass(flake, from: (x, 5.8f), to: (x, -3), seconds: 8 + i * 5 % 6);
        }
    }
}
