/*
 * Builds a canvas with three stars that trail rainbows on looping curves, and a line that does the
 * same for the finger. Stars nests two objects for each star, and Fly moves the outer one sideways
 * and the inner one up and down, with keys that Swing takes from a sine. A second animator layer
 * fades the stars while the first keeps them flying. Rainbow and Sparkles make the trail and the
 * glitter for both stars and finger.
 */
namespace Playhouse.Games.MagicSchool;

/// <summary>
/// Stars that draw rainbows, as the child's finger does. They lie on the picture, where a unit is a pixel, so they stay there when the
/// hall is panned.
/// </summary>
internal static class MagicLines
{
    /// <summary>Seconds of one round of all stars together.</summary>
    private const float Seconds = 12;

    /// <summary>
    /// The fade and both delays before switching off share this time, so that nothing is switched
    /// off before the fade is over.
    /// </summary>
    private const float FadeSeconds = 0.7f;

    /// <summary>Below the corner's button and all screens.</summary>
    private const int Order = -1;

    /// <summary>
    /// Scales the contents of the canvas from units to pixels, so that the ways of the stars can be
    /// written in units like the rest of the scene.
    /// </summary>
    private static readonly Vector3 _unit = (Screen.PixelsPerUnit, Screen.PixelsPerUnit, 1);

    /// <summary>How far each swings from the middle, how often to the side and up in a round, and where it begins.</summary>
    private static readonly (Vector2 Way, int Across, int Up, float Turn)[] _stars =
    [
        ((8.4f, 3.4f), 2, 3, 0), ((7.8f, 4), 3, 4, 0.3f), ((8.7f, 2.8f), 1, 4, 0.55f),
    ];

    /// <summary>They fly on while they fade.</summary>
    private static readonly MachineLayer _light = new("Light",
        new MachineState("Seen", new Clip("seen", 1)),
        new MachineState(MenuTouchableObject.Leave, new Clip("leave", FadeSeconds,
            Clip.Fade("across-*", (0, 1), (FadeSeconds, 0)))
        { StaysAtEnd = true }));

    public static SceneObject Make() => new("Lines", new Canvas { Order = Order }, Stars(), Finger());

    /// <summary>
    /// The place of a star is the sum of its two parents' moves, which is why trail, sparkles and
    /// picture all hang from the inner one. The names "across-" and "up-" with the index are what
    /// Fly and the fading layer look for, so they must change together.
    /// </summary>
    private static SceneObject Stars()
    {
        var stars = new SceneObject("Stars");
        stars.Transform.Scale = _unit;
        for (var i = 0; i < _stars.Length; i++)
            stars.Add($"across-{i}").Add($"up-{i}",
                new SceneObject("Rainbow", Rainbow(life: 2.2f)),
                new SceneObject("Sparkles", Sparkles(rate: 8, ratePerUnit: 0.015f)),
                new SceneObject("star", new SpriteRenderer { Sprite = Content.Art("magic_school/magic-star") }));
        var animator = stars.Add(new Animator(new AnimatorMachine { States = [new("Fly", Fly())], Above = [_light] }));
        var lines = stars.Add(new MenuMagicLine { _animator = animator, _disableCallDelay = FadeSeconds });
        lines.MagicLineStart.Add(() => MagicSounds.Play(MagicSounds.MagicLine));
        // Leave is a state of the upper layer, so playing it does not stop Fly below.
        lines.MagicLineStop.Add(() => animator.Play(MenuTouchableObject.Leave));
        return stars;
    }

    /// <summary>
    /// Adds two tracks for each star to one clip, so all stars share a clock. Their counts of
    /// rounds are whole numbers, and so every star is back at its start after the 12 seconds.
    /// </summary>
    private static Clip Fly()
    {
        var items = new List<ClipItem> { Clip.Turn("star", Clip.ToAndFro(Seconds, 8, -18, 18)) };
        for (var i = 0; i < _stars.Length; i++)
        {
            var (way, across, up, turn) = _stars[i];
            items.Add(Clip.Move($"across-{i}", Swing(across, turn, (way.X, 0))));
            items.Add(Clip.Move($"up-{i}", Swing(up, turn, (0, way.Y))));
        }
        return new Clip("fly", Seconds, [.. items]) { Loops = true };
    }

    /// <summary>
    /// Gives 60 keys a round and one more that closes the loop. Two rounds make 121 keys, 0.1
    /// seconds apart; with a way of 8.4 and no turn the star is farthest to the side at key 15,
    /// after 1.5 seconds. The turn is a share of a round, not an angle. Rounds must be at least 1,
    /// since 0 would divide zero by zero and give a time that is no number.
    /// </summary>
    private static Key[] Swing(int rounds, float turn, Vector2 way)
    {
        const int KeysARound = 60;
        return [.. Enumerable.Range(0, rounds * KeysARound + 1).Select(i =>
        {
            var place = way * MathF.Sin(MathF.Tau * ((float)i / KeysARound + turn));
            return new Key(Seconds * i / (rounds * KeysARound), place.X, place.Y, Interpolation.Linear);
        })];
    }

    /// <summary>
    /// The sparkles are told not to play on their own, so that they wait for a line to begin, and
    /// get a burst of 12 for its start. The trail lives 4 seconds against 2.2 for the stars, so a
    /// drawing stays longer.
    /// </summary>
    private static SceneObject Finger()
    {
        var sparkles = Sparkles(rate: 14, ratePerUnit: 0.02f);
        (sparkles.PlayOnEnable, sparkles.Burst) = (false, 12);
        var trail = Rainbow(life: 4);
        var line = new MenuDrawLine { _lineParticle = sparkles, _lineTrail = trail, _disableCallDelay = FadeSeconds };
        line._begun.Add(() => MagicSounds.Play(MagicSounds.LineBegins));
        var finger = new SceneObject("Line", line, trail, new SceneObject("Sparkles", sparkles));
        finger.Transform.Scale = _unit;
        return finger;
    }

    /// <summary>
    /// Width and opacity both run to 0 at the end of life, so the tail thins out and clears instead
    /// of breaking off.
    /// </summary>
    private static TrailRenderer Rainbow(float life) => new()
    {
        Sprite = Content.Art("magic_school/rainbow"),
        Width = 64,
        Widths = Curve.Through((0, 0.7f), (0.1f, 1), (0.6f, 0.9f), (1, 0)),
        Colors = new Gradient { Alphas = [(0, 0.95f), (0.6f, 0.9f), (1, 0)] },
        Life = life,
        PointDistance = 22,
    };

    /// <summary>
    /// The rates per unit look tiny because a unit is a pixel here: 0.015 means one sparkle in
    /// about 67 pixels, on top of the steady rate by time.
    /// </summary>
    private static ParticleEmitter Sparkles(float rate, float ratePerUnit) => new()
    {
        Sprites = [Content.Art("shared/twinkle"), Content.Art("shared/little-star")],
        Rate = rate,
        RatePerUnit = ratePerUnit,
        Shape = new RoundShape { Size = (0.8f, 0.8f) },
        Life = (0.6f, 1.2f),
        Speed = (0.3f, 1.6f),
        Size = (0.35f, 0.8f),
        Spin = (-120, 120),
        Force = (0, -1.5f),
        StartColor = new Gradient((0, Color.White), (0.5f, Color.Parse("#ffe48a")), (1, Color.Parse("#ffb3cb"))),
        SizeOverLife = Curve.Through((0, 0.3f), (0.2f, 1), (1, 0)),
    };
}
