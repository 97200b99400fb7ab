/*
 * Builds an evening scene out of particle emitters and wires taps to them. Crown, fountain, gift,
 * crystal and potion answer through OnTap, which hangs a Tapped on them; the sky has its own,
 * whose taps go to the soap bubbles first and then to the fireworks. The plain factory methods
 * only return a configured emitter, and Build decides where it hangs. AddPotion and AddFireworks
 * also add the component that drives their emitters, so their numbers have to fit what SoapBubbles
 * and Fireworks do.
 */
using Stage;

namespace Director.Trials;

/// <summary>An evening on the meadow, full of small wonders: whatever is tapped sparkles, bubbles or bursts.</summary>
internal sealed class ParticlesTrial : Trial
{
    private static readonly Color _pink = Color.Parse("#ff9fb6");
    private static readonly Color _gold = Color.Parse("#ffd34e");
    private static readonly Color _mint = Color.Parse("#6fd3b5");
    private static readonly Color _sky = Color.Parse("#8fd3f4");
    private static readonly Color _violet = Color.Parse("#a98be0");
    private static readonly Color _red = Color.Parse("#f2645a");
    private static readonly Color _orange = Color.Parse("#ff9d4d");

    protected internal override void Build(SceneObject root)
    {
        root.Add("Camera", new Camera());
        var sky = new Tapped();
        // As large as the view of 19.2 by 10.8, so that a tap beside all other things still has
        // something to land on.
        root.Add("Sky", new BoxCollider { Size = (19.2f, 10.8f) }, sky);
        var meadow = Evening(root);

        // Hangs on the house, so the place is counted from there. About 2.5 * 3.75, or nine puffs,
        // are in the air at a time, and the prewarming has them there from the start.
        meadow.Part("house").Add("Smoke", at: (0.32f, 1.05f), Smoke());
        var leaves = meadow.Part("crown").Add("Leaves", Leaves()).Get<ParticleEmitter>()!;
        // These 25 come on top of the few leaves that fall by themselves.
        OnTap(meadow.Part("crown"), _ => leaves.Emit(25));

        var fireworks = AddFireworks(root);
        var bubbles = AddPotion(root);
        // Pop both tests and acts: it tells whether a bubble was hit, and only a miss sends up a
        // rocket to that place.
        sky._at.Add(at =>
        {
            if (!bubbles.Pop(at))
                fireworks.Launch(at);
        });

        var fountain = root.Add("Fountain", at: (3.9f, -4.7f), new SpriteRenderer { Sprite = Art("fountain") }, new BoxCollider());
        var water = fountain.Add("Water", at: (0, 1.7f), Water()).Get<ParticleEmitter>()!;
        OnTap(fountain, _ => water.Emit(60));

        var gift = root.Add("Gift", at: (-4, -3.6f), new SpriteRenderer { Sprite = Art("gift") }, new BoxCollider());
        gift.Transform.Scale = (0.8f, 0.8f, 1);
        var party = gift.Add("Party", at: (0, 0.6f), Confetti());
        // The stars have no tap of their own: they neither play on enable nor loop, and count on
        // the Restart of the party above them.
        party.Add("Stars", Stars());
        OnTap(gift, _ => party.Get<ParticleEmitter>()!.Restart());

        var crystal = root.Add("Crystal", at: (7.6f, -3.6f), new SpriteRenderer { Sprite = Art("crystal") }, new BoxCollider());
        // The glitter follows the outline of the crystal's picture, so the renderer has to be
        // there first.
        var glitter = crystal.Add("Glitter", Glitter(crystal.Get<SpriteRenderer>()!)).Get<ParticleEmitter>()!;
        OnTap(crystal, _ => glitter.Emit(60));

        var wand = root.Add("Wand", at: (-1.5f, 1.2f), new SpriteRenderer { Sprite = Art("wand") }, new BoxCollider(), new Wand());
        wand.Transform.Scale = (0.6f, 0.6f, 1);
        // Sits off the wand's middle and moves with it, which is what makes RatePerUnit add
        // sparkles along the way.
        wand.Add("Sparkles", at: (0.7f, 0.7f), Sparkles());
    }

    /// <summary>Chimney smoke: grows, thins out and drifts with the wind.</summary>
    private static ParticleEmitter Smoke() => new()
    {
        Sprites = [Art("puff")],
        Rate = 2.5f,
        PrewarmTime = 4,
        Life = (3, 4.5f),
        Size = (0.25f, 0.35f),
        Turn = (0, 360),
        Spin = (-30, 30),
        Velocity = ((0.1f, 0.25f), (0.4f, 0.55f)),
        SizeOverLife = Curve.Through((0, 0.4f), (0.3f, 1), (1, 2.2f)),
        ColorOverLife = Fading(0.15f, 0.3f),
        StartColor = Color.Parse("#c9c6e8cc"),
    };

    /// <summary>
    /// The sideways speed changes its sign three times in a life, so a leaf sways as it sinks. It
    /// starts at size 0 and is full grown after 12% of its life, which hides its sudden birth;
    /// Fading(0, 0.15f) keeps it opaque until the last 15%.
    /// </summary>
    private static ParticleEmitter Leaves() => new()
    {
        Sprites = [Art("leaf")],
        Shape = new RoundShape { Size = (3.6f, 2.4f) },
        Rate = 1.5f,
        PrewarmTime = 5,
        Life = (4, 6),
        Size = (0.5f, 0.8f),
        Turn = (0, 360),
        Spin = (-120, 120),
        StartColor = new Gradient((0, _gold), (0.5f, _orange), (1, _red)),
        Velocity = new() { X = Curve.Through((0, 0), (0.2f, 0.7f), (0.45f, -0.5f), (0.7f, 0.8f), (1, -0.3f)), Y = (-0.9f, -0.6f) },
        SizeOverLife = Curve.Through((0, 0), (0.12f, 1), (1, 1)),
        ColorOverLife = Fading(0, 0.15f),
    };

    /// <summary>
    /// A drop with speed 5 is back at its starting height after 2 * 5 / 9.81, about 1.02 seconds,
    /// so a life of 1.05 to 1.15 ends it just below. Some 110 * 1.1 = 121 drops are alive at a
    /// time; a tap adds 60, which MaxCount must leave room for. Prewarming for longer than one life
    /// shows the full jet at once.
    /// </summary>
    private static ParticleEmitter Water() => new()
    {
        Sprites = [Art("drop")],
        Shape = new ConeShape { Opening = 20, Width = 0.2f },
        MaxCount = 300,
        Rate = 110,
        PrewarmTime = 2,
        Life = (1.05f, 1.15f),
        Speed = (4.6f, 5.4f),
        Size = (0.2f, 0.55f),
        Force = (0, -9.81f),
        StartColor = (_sky, Color.White),
        ColorOverLife = Fading(0.05f, 0.2f),
    };

    /// <summary>
    /// Waits for Restart, then throws all 70 pieces at once and stops. The sideways force differs
    /// from -1 to 1, so that the pieces drift apart as they fall.
    /// </summary>
    private static ParticleEmitter Confetti() => new()
    {
        Sprites = [Art("confetti")],
        Shape = new ConeShape { Opening = 70, Width = 0.8f },
        PlayOnEnable = false,
        Loops = false,
        Burst = 70,
        Life = (2, 3.2f),
        Speed = (3, 11),
        Size = (0.6f, 1),
        Turn = (0, 360),
        Spin = (-400, 400),
        StartColor = new Gradient((0, _pink), (0.25f, _gold), (0.5f, _mint), (0.75f, _sky), (1, _violet)),
        Force = ((-1, 1), -7),
        ColorOverLife = Fading(0, 0.25f),
    };

    /// <summary>
    /// Shrinks to nothing at the end, and so needs no fading of its colour.
    /// </summary>
    private static ParticleEmitter Stars() => new()
    {
        Sprites = [Art("little-star")],
        Shape = new ConeShape { Opening = 50 },
        PlayOnEnable = false,
        Loops = false,
        Burst = 12,
        Life = (1.6f, 2.4f),
        Speed = (7, 10),
        Size = (0.7f, 1.2f),
        Turn = (-40, 40),
        Spin = (-90, 90),
        StartColor = (_gold, Color.Parse("#fff0a8")),
        Force = (0, -7),
        SizeOverLife = Curve.Through((0, 0.3f), (0.15f, 1.1f), (0.7f, 1), (1, 0)),
    };

    /// <summary>Twinkles along the outline of what is shown.</summary>
    private static ParticleEmitter Glitter(SpriteRenderer around) => new()
    {
        Sprites = [Art("twinkle")],
        Shape = new PictureShape { Renderer = around, IsHollow = true },
        IsAdditive = true,
        Rate = 14,
        Life = (0.6f, 1.1f),
        Size = (0.4f, 0.9f),
        Turn = (-20, 20),
        Spin = (-60, 60),
        StartColor = (_sky, Color.White),
        SizeOverLife = Twinkling,
    };

    /// <summary>The wand's trail: the more of them the longer its way, and some while it rests.</summary>
    private static ParticleEmitter Sparkles() => new()
    {
        Sprites = [Art("twinkle"), Art("spark"), Art("little-star")],
        Shape = new RoundShape { Size = (0.7f, 0.7f) },
        IsAdditive = true,
        MaxCount = 300,
        Rate = 12,
        RatePerUnit = 14,
        Life = (0.6f, 1.4f),
        Speed = (0.1f, 0.8f),
        Size = (0.4f, 1),
        Turn = (0, 360),
        Spin = (-120, 120),
        StartColor = new Gradient((0, Color.Parse("#e2762a")), (0.5f, Color.Parse("#c04a78")), (1, Color.Parse("#2b7fb0"))),
        Force = (0, -1.2f),
        SizeOverLife = Twinkling,
    };

    /// <summary>
    /// The SoapBubbles component goes on last, since it is handed both emitters. It is returned
    /// because the sky's taps need its Pop.
    /// </summary>
    private static SoapBubbles AddPotion(SceneObject root)
    {
        var potion = root.Add("Potion", at: (0.1f, -3.7f), new SpriteRenderer { Sprite = Art("potion") }, new BoxCollider());
        potion.Transform.Scale = (0.8f, 0.8f, 1);
        // With 1.6 a second and lives of 5 to 8 seconds, about ten bubbles float at a time. In its
        // last 2% a bubble swells to 1.15 and fades, so one that nobody taps seems to burst too.
        var bubbles = potion.Add("Bubbles", at: (0, 1.6f), new ParticleEmitter
        {
            Sprites = [Art("soap-bubble")],
            Shape = new ConeShape { Opening = 80, Width = 0.3f },
            Rate = 1.6f,
            Life = (5, 8),
            Speed = (0.6f, 1.8f),
            Size = (0.35f, 1.1f),
            Turn = (-15, 15),
            Velocity = new() { X = Curve.Through((0, 0), (0.25f, 0.4f), (0.5f, -0.4f), (0.75f, 0.4f), (1, 0)) },
            SizeOverLife = Curve.Through((0, 0), (0.08f, 0.9f), (0.12f, 1), (0.98f, 1), (1, 1.15f)),
            ColorOverLife = Fading(0, 0.02f),
        });
        // No rate is set here: the splash is handed to SoapBubbles.
        var splash = potion.Add("Splash", new ParticleEmitter
        {
            Sprites = [Art("drop")],
            Shape = new RoundShape { Size = (0.8f, 0.8f), IsHollow = true },
            Life = (0.3f, 0.6f),
            Speed = (1, 2.5f),
            Size = (0.15f, 0.4f),
            Force = (0, -6),
            SizeOverLife = Curve.Line((0, 1), (1, 0)),
        });
        OnTap(potion, _ => bubbles.Get<ParticleEmitter>()!.Emit(6));
        return bubbles.Add(new SoapBubbles
        {
            _bubbles = bubbles.Get<ParticleEmitter>()!,
            _splash = splash.Get<ParticleEmitter>()!,
            _pop = Sound("bubble"),
        });
    }

    private static Fireworks AddFireworks(SceneObject root)
    {
        // These numbers belong together: a speed of 9 against a force of 11.25 is used up after
        // 0.8 seconds, just the rocket's life, and by then it has risen 9 * 0.8 / 2 = 3.6. Launch
        // starts the rocket that much below the tap, so a change to one of them moves the burst
        // away from the finger. An opening of 0 keeps the flight straight.
        var rockets = root.Add("Rockets", new ParticleEmitter
        {
            Sprites = [Art("spark")],
            Shape = new ConeShape { Opening = 0 },
            IsAdditive = true,
            Life = 0.8f,
            Speed = 9,
            Size = 0.8f,
            Force = (0, -11.25f),
        });
        // Fireworks emits one of these per rocket and frame, so the trail gets denser with the
        // frame rate. The short life keeps it short.
        var tail = rockets.Add("Tail", new ParticleEmitter
        {
            Sprites = [Art("spark")],
            IsAdditive = true,
            Life = (0.3f, 0.6f),
            Speed = (0, 0.4f),
            Size = (0.15f, 0.35f),
            StartColor = Color.Parse("#e2762a"),
            Force = (0, -2),
            SizeOverLife = Curve.Line((0, 1), (1, 0)),
        });
        // Has no start colour, as Fireworks sets it from the rocket right before each burst. A
        // burst takes 90 sparks, so 1000 leave room for eleven at a time.
        var sparks = rockets.Add("Sparks", new ParticleEmitter
        {
            Sprites = [Art("spark"), Art("twinkle")],
            Shape = new RoundShape { Size = (0.6f, 0.6f, 0.6f) },
            MaxCount = 1000,
            Life = (0.9f, 1.8f),
            Speed = (2.5f, 4),
            Size = (0.4f, 0.8f),
            Force = (0, -1.5f),
            SizeOverLife = Curve.Through((0, 0.2f), (0.25f, 1), (0.6f, 0.8f), (1, 0)),
            ColorOverLife = Fading(0, 0.5f),
        });
        // The colours are taken in turn, the sixth rocket being gold again. The list must not be
        // empty, because its length is a divisor in Launch.
        return rockets.Add(new Fireworks
        {
            _rockets = rockets.Get<ParticleEmitter>()!,
            _tail = tail.Get<ParticleEmitter>()!,
            _sparks = sparks.Get<ParticleEmitter>()!,
            _colors = [_gold, _pink, _mint, _sky, _orange],
            _bang = Sound("sparkle"),
        });
    }

    private static Figure Evening(SceneObject root)
    {
        var meadow = root.Add(Figure("meadow/meadow"));
        // Tints the meadow for dusk. The moon is added only after this loop and so keeps its own
        // colours.
        foreach (var part in meadow.GetAllBelow<SpriteRenderer>())
            part.Color = Color.Parse("#6d72b6");
        var figure = meadow.Get<Figure>()!;
        figure.Part("butterfly").Active = figure.Part("sun").Active = false;
        // The sun is switched off but still there, and lends the moon its place.
        figure.Part("sky").Add(Moon.Make()).Transform.Position = figure.Part("sun").Transform.Position;
        return figure;
    }

    /// <summary>
    /// Can be used on a part with or without a collider: a box is added only where none is found,
    /// as a tap needs something to hit. The answer gets the place of the tap, which the callers
    /// here ignore.
    /// </summary>
    private static void OnTap(SceneObject thing, Action<Vector3> answer)
    {
        if (thing.Get<Collider>() == null)
            thing.Add(new BoxCollider());
        thing.Add(new Tapped())._at.Add(answer);
    }

    /// <summary>
    /// Swells, dips to 0.7 at half its life and swells again, which makes two glints; size 0 at
    /// both ends hides birth and death.
    /// </summary>
    private static Curve Twinkling => Curve.Through((0, 0), (0.3f, 1), (0.5f, 0.7f), (0.7f, 1), (1, 0));

    /// <summary>Comes in and goes out softly, each for this share of its life.</summary>
    private static Gradient Fading(float coming, float going) =>
        new() { Alphas = [(0, coming > 0 ? 0 : 1), (coming, 1), (1 - going, 1), (1, 0)] };
}
