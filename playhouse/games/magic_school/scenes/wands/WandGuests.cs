/*
 * Builds the guests that surround an earned wand. Each public method makes a new object that
 * belongs to no room yet, and leaves it to the caller to place it. Creatures and balloons go
 * through Guests, which puts one figure at each place, lets the method dress it by its index and
 * gives it a looping clip. Bubbles, fireworks and the rainbow stars are put together directly from
 * particles and trails.
 */
using Playhouse.Gameplay;

namespace Playhouse.Games.MagicSchool;

/// <summary>Builds those whom a wand calls in the hall. Here they stand around it and are glad; the middle is the wand's own.</summary>
internal static class WandGuests
{
    /// <summary>
    /// Three places on the left, then three on the right. Fireworks counts on this order for its
    /// delays, and the looks of butterflies, ghosts and balloons are matched to the places by
    /// index.
    /// </summary>
    private static readonly Vector2[] _inAir = [(-7.7f, 2.2f), (-5.4f, 0.3f), (-8.6f, -1.7f), (5.6f, 0.6f), (8.3f, 2.2f), (8.5f, -1.5f)];

    private static readonly Vector2[] _onGround = [(-7.9f, -2.6f), (-4.9f, -3.1f), (5, -3.1f), (8, -2.6f)];

    /// <summary>In a round about its place, with its wings never still.</summary>
    private static readonly Clip _flutter = new("flutter", 6,
        Clip.Move(Clip.Middle,
            (0, 0, 0), (0.8f, 0.6f, 0.5f), (1.7f, 0.8f, -0.2f), (2.6f, 0.3f, -0.7f), (3.5f, -0.4f, -0.4f), (4.4f, -0.8f, 0.3f),
            (5.3f, -0.5f, 0.7f), (6, 0, 0)),
        Clip.Turn(Clip.Middle, (0, -14), (1.3f, -4), (2.2f, 16), (3.9f, 10), (4.9f, -12), (6, -14)),
        Clip.Scale("left", Clip.ToAndFro(6, 14, (1, 1), (0.4f, 1.02f))),
        Clip.Scale("right", Clip.ToAndFro(6, 14, (1, 1), (0.4f, 1.02f))))
    { Loops = true, StaggersStart = true };

    /// <summary>
    /// The body is squashed to 0.78 just before it leaves the ground at 0.2 seconds, and again at
    /// 0.86, just after it lands at 0.8. The rest of the 1.5 seconds is a pause between hops.
    /// </summary>
    private static readonly Clip _hop = new("hop", 1.5f,
        Clip.Lift(Clip.Whole, Key.Corner(0.2f, 0), (0.5f, 1.1f), Key.Corner(0.8f, 0)),
        Clip.Stretch(Clip.Whole, (0, 1), (0.16f, 0.78f), (0.3f, 1.16f), (0.5f, 1), (0.75f, 1.08f), (0.86f, 0.78f), (1, 1.06f), (1.15f, 1)),
        Clip.Show("mouth", (0.2f, "open"), (0.9f, "smile")),
        Clip.Show("legs", (0.22f, "leap"), (0.78f, "sit")),
        Clip.Show("lids", (1.2f, "closed"), (1.32f, "open")))
    { Loops = true, StaggersStart = true };

    /// <summary>
    /// Ghosts and balloons share this clip. Its movement and its turn end on the values they start
    /// with, so the loop doesn't jump.
    /// </summary>
    private static readonly Clip _waft = new("waft", 3,
        Clip.Move(Clip.Middle, (0, -0.3f, 0), (0.75f, 0, 0.45f), (1.5f, 0.3f, 0), (2.25f, 0, -0.4f), (3, -0.3f, 0)),
        Clip.Turn(Clip.Middle, (0, -9), (1.5f, 9), (3, -9)),
        Clip.Turn("skin-arm-left", Clip.ToAndFro(3, 3, 0, -26)),
        Clip.Turn("skin-arm-right", Clip.ToAndFro(3, 3, 0, 26)),
        Clip.Turn("string", Clip.ToAndFro(3, 2, -8, 8)),
        Clip.Show("lids", (1.2f, "closed"), (1.35f, "open")),
        Clip.Show("mouth", (1.6f, "open"), (2.6f, "smile")))
    { Loops = true, StaggersStart = true };

    /// <summary>
    /// The whirl's seconds have to equal the clip's length, and its rounds have to be whole, for
    /// the loop to close.
    /// </summary>
    private static readonly Clip _whirl =
        new("whirl", 2, [.. MagicWhirlwind.Whirl(seconds: 2, rounds: 2, way: 0.16f)]) { Loops = true, StaggersStart = true };

    /// <summary>Around the wand, with a rainbow behind.</summary>
    private static readonly Clip _orbit = new("orbit", 6, Clip.Turn("orbit", Key.Linear(0, 0), Key.Linear(6, -360))) { Loops = true };

    public static SceneObject Butterflies()
    {
        // One entry for each place in the air. With fewer entries than places, the lookup by index
        // would throw.
        string[] wings = ["rose", "sky", "sun", "mint", "violet", "rose"];
        return InAir("butterfly", 1.35f, _flutter, (figure, i) => figure.Get<Figure>()!.Show($"wing.{wings[i]}"));
    }

    public static SceneObject Ghosts()
    {
        string[] colors = ["#ffffff", "#ffe0ec", "#fff3c9", "#e6dcff", "#ffffff", "#d8f5ec"];
        return InAir("ghost", 1.2f, _waft, (figure, i) => figure.Tinted(Color.Parse(colors[i])));
    }

    public static SceneObject Balloons()
    {
        (string Shape, string Color)[] looks =
        [
            ("heart", "#f2645a"), ("star", "#ffc83a"), ("round", "#b07fe8"), ("flower", "#ff8fb4"), ("round", "#55b6ee"),
            ("heart", "#7fd06a"),
        ];
        // Shape and color are independent: the tint gives the color, and the shown skin gives the
        // shape, so one drawing serves all six.
        return InAir("magic-balloon", 1.25f, _waft, (figure, i) =>
        {
            figure.Tinted(Color.Parse(looks[i].Color));
            figure.Get<Figure>()!.Show($"skin.{looks[i].Shape}");
        });
    }

    public static SceneObject Frogs()
    {
        (string Hat, string Skin)[] looks = [("crown", "#8ccf5a"), ("flower", "#5fd0b0"), ("wizard", "#ffcf4a"), ("bow", "#b79bf0")];
        // Four looks for the four places on the ground; a fifth place would need a fifth look.
        var frogs = Guests("frog", 1, _onGround, _hop, (figure, i) =>
        {
            figure.Tinted(Color.Parse(looks[i].Skin));
            figure.Get<Figure>()!.Show($"hat.{looks[i].Hat}");
        });
        foreach (var place in _onGround)
        {
            // The leaves use the same places as the frogs, one under each. Order -1 keeps them
            // behind the frogs, and their delay of 0.3 seconds lets them appear before the first
            // frog, which comes at 0.5.
            var leaf = new SpriteRenderer { Sprite = Content.Art("magic_wands/lily-pad"), Order = -1 };
            frogs.Add("Lily pad", at: place, leaf, new PopInOnEnable { _delay = 0.3f });
        }
        return frogs;
    }

    public static SceneObject Whirlwinds()
    {
        // Nothing is dressed here, as both whirlwinds look the same. The leaves are added once for
        // the pair.
        var whirlwinds = Guests("whirlwind", 0.78f, [(-7.2f, -2.4f), (7.2f, -2.4f)], _whirl, static (_, _) => { });
        whirlwinds.Add("Leaves", MagicWhirlwind.Leaves());
        return whirlwinds;
    }

    /// <summary>
    /// Prewarming for 4 seconds at 7 a second means some 28 bubbles are there at once when the sky
    /// appears. None of those has burst yet, since each lives at least 4 seconds.
    /// </summary>
    public static SceneObject Bubbles() => new("Bubbles", new ParticleEmitter
    {
        Sprites = [Content.Art("magic_school/soap-bubble")],
        Shape = new BoxShape { Size = (21, 12) },
        Rate = 7,
        PrewarmTime = 4,
        Life = (4, 6),
        Size = (0.2f, 0.55f),
        Velocity = ((-0.3f, 0.3f), (0.5f, 1.1f)),
        SizeOverLife = Curve.Through((0, 0), (0.1f, 1), (0.97f, 1), (1, 0)),
    });

    public static SceneObject Fireworks()
    {
        string[] colors = ["#ff5f7e", "#ffd23e", "#5fd0ff", "#ff8ad8", "#5fe8b4", "#ff9430"];
        var fireworks = new SceneObject("Fireworks");
        // The index also picks the place, so there must not be more colors than places in the air.
        for (var i = 0; i < colors.Length; i++)
        {
            // The division is one of whole numbers. For i from 0 to 5 the delays are 0, 0.8, 1.6,
            // 0.4, 1.2 and 2 seconds, so a firework goes up every 0.4 seconds, by turns on the
            // left and on the right.
            var firework = Bursts.Firework(Color.Parse(colors[i]), delay: (i % 3 * 2 + i / 3) * 0.4f);
            firework.Loops = true;
            // Six steps of 0.4 seconds, so the first firework is due again one step after the
            // last.
            firework.Duration = 2.4f;
            firework.Size = (1.1f, 1.9f);
            fireworks.Add("Firework", at: _inAir[i], firework);
        }
        return fireworks;
    }

    /// <summary>Two of them draw a rainbow around the wand.</summary>
    public static SceneObject Stars()
    {
        // The name is what the clip turns, so the two have to match.
        var orbit = new SceneObject("orbit");
        // The stars face each other across the middle. A turn takes 6 seconds, or 60 degrees a
        // second, so a trail that lives 2.6 seconds spans 156 degrees, and the two together nearly
        // close the ring.
        foreach (var x in (float[])[-4.7f, 4.7f])
            orbit.Add("Star", at: (x, 0), new SpriteRenderer { Sprite = Content.Art("magic_school/magic-star"), Order = 1 },
                new TrailRenderer
                {
                    Sprite = Content.Art("magic_school/rainbow"),
                    Width = 0.6f,
                    Widths = Curve.Through((0, 0.7f), (0.1f, 1), (0.6f, 0.9f), (1, 0)),
                    Colors = new Gradient { Alphas = [(0, 0.95f), (0.6f, 0.9f), (1, 0)] },
                    Life = 2.6f,
                });
        // The animator sits on the parent because the clip looks for "orbit" by name below it.
        // From 0 to -360 degrees at an even pace, the end looks like the start, and the stars
        // circle without a halt.
        var stars = new SceneObject("Stars", orbit, new Animator(new AnimatorMachine { States = [new("Orbit", _orbit)] }));
        // The middle of the turn has to be the wand's place, or the rainbow would run around the
        // middle of the stage instead.
        orbit.Transform.LocalPosition = WandFinale.Place;
        return stars;
    }

    private static SceneObject InAir(string drawing, float size, Clip clip, Action<SceneObject, int> dress) =>
        Guests(drawing, size, _inAir, clip, dress);

    /// <summary>
    /// The dress action is called once for each place with the figure and its index, before the
    /// figure gets its animator.
    /// </summary>
    private static SceneObject Guests(string drawing, float size, Vector2[] places, Clip clip, Action<SceneObject, int> dress)
    {
        var guests = new SceneObject("Guests");
        for (var i = 0; i < places.Length; i++)
        {
            var figure = Content.Figure($"magic_school/{drawing}", size);
            dress(figure, i);
            figure.Add(new Animator(new AnimatorMachine { States = [new(clip.Name, clip)] }));
            // The figure sits inside an object of its own at the place, so popping in and the
            // looping clip work on different objects. Guests come one after another: with six
            // places the delays run from 0.5 to 1.1 seconds.
            guests.Add("Guest", at: places[i], new SortingGroup(), new PopInOnEnable { _delay = 0.5f + i * 0.12f }).Add(figure);
        }
        return guests;
    }
}
