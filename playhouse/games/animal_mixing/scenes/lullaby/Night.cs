using Playhouse.Gameplay;

namespace Playhouse.Games.AnimalMixing;

/// <summary>Builds the nursery's night: a darkness that tints room, bed and lamp once the lamp is out.</summary>
internal static class Night
{
    /// <summary>Sorting order over the room and its furniture, and below hints and sheep.</summary>
    public const int Order = 20;

    /// <summary>The tint of what the moon shines on most.</summary>
    public static readonly Color Moonshine = Color.Parse("#e4daf8");

    // Tints at night: the moon shines on the bed, and most on the sleeper.
    private static readonly Color _inShade = Color.Parse("#a5a2e6");
    private static readonly Color _onBed = Color.Parse("#b0aaee");

    private static readonly string[] _sleeperParts =
        ["head", "body", "arm-left", "arm-right", "leg-left", "leg-right", "tail", "toy", "blanket", "blanket-lower", "paws.holding"];
    private static readonly string[] _glowingToys = ["mobile", "wand"];
    private static readonly string[] _ownColors = ["evening", "night", "moon", "star-1", "star-2", "star-3"];

    private static Gradient ComesAndGoes => new() { Alphas = [(0, 0), (0.2f, 1), (0.7f, 1), (1, 0)] };

    /// <summary>Tints everything that room, bed and lamp show by now. Glows that are added later keep their light.</summary>
    /// <param name="sleeper">Where the Zs rise from the sleeper.</param>
    public static SceneObject Make(Figure room, Figure bed, LightsOff lamp, Vector2 sleeper)
    {
        var night = new SceneObject("Night", new SortingGroup { Order = Order });
        var corners = night.Add("Corners").Add(new SpriteRenderer
        {
            Sprite = Content.Art("night-corners"),
            Mode = SpriteMode.Frame,
            Size = (19.3f, 10.9f),
            Color = LullabySceneEffects.Bright,
        });
        var dreams = night.Add("Dreams");
        dreams.Add("Stars", at: (0, 3.2f), Stars());
        dreams.Add("Zs", at: sleeper, Zs());
        dreams.Active = false;

        night.Add(new Nightfall
        {
            _effects = night.Add(new LullabySceneEffects { blackOut = corners, rearParticles = dreams }),
            _evening = room.Part("evening").Get<Renderer>()!,
            _nightPictures = [.. Pictures(room.SceneObject).Where(picture => picture.SceneObject.Name == "night")],
            _moonlit = [.. Moonlit(room, bed, lamp)],
        });
        return night;
    }

    private static IEnumerable<(Renderer Picture, Color Tint)> Moonlit(Figure room, Figure bed, LightsOff lamp)
    {
        // A picture takes the first tint that is meant for it.
        (SceneObject Thing, Color Tint)[] tints =
        [
            (bed.Part("blanket-star"), Color.White),
            .. _sleeperParts.Select(part => (bed.Part(part), Moonshine)),
            (bed.SceneObject, _onBed),
            .. _glowingToys.Select(toy => (room.Part(toy), Moonshine)),
            (room.SceneObject, _inShade),
            (lamp.SceneObject, _inShade),
        ];
        return tints.SelectMany(lit => Pictures(lit.Thing).Select(picture => (picture, lit.Tint)))
            .ExceptBy(_ownColors.Select(room.Part).SelectMany(Pictures).Concat(lamp.Lights), lit => lit.picture);
    }

    private static IEnumerable<Renderer> Pictures(SceneObject thing) => thing.GetAllBelow<SpriteRenderer>(Search.All);

    private static ParticleEmitter Stars() => new()
    {
        Sprites = [Content.Art("little-star"), Content.Art("twinkle")],
        Shape = new BoxShape { Size = (19, 4) },
        Rate = 6,
        Life = (3, 5),
        Size = (0.35f, 0.75f),
        Spin = (-25, 25),
        Velocity = ((-0.1f, 0.1f), (0.05f, 0.2f)),
        StartColor = (Bursts.Gold, Color.Parse("#fff6e3")),
        SizeOverLife = Curve.Through((0, 0.3f), (0.5f, 1), (1, 0.3f)),
        ColorOverLife = ComesAndGoes,
    };

    private static ParticleEmitter Zs() => new()
    {
        Sprites = [Content.Art("night-zzz")],
        Rate = 0.9f,
        Life = 3,
        Turn = (-12, 12),
        Velocity = (0.4f, 0.55f),
        SizeOverLife = Curve.Line((0, 0.4f), (1, 1.15f)),
        ColorOverLife = ComesAndGoes,
    };
}
