using Playhouse.Gameplay;
using Playhouse.Games.Garage;
using Playhouse.Shell;

namespace Playhouse.Games.Cars;

/// <summary>The wheels to choose from. Any of them fits any car.</summary>
internal static class WheelTemplates
{
    private const string Path = $"{ConstantsCars.GameName}/Wheels/";
    private const float TyreRadius = 1.2f;

    /// <summary>A caterpillar's belt is as thick on large wheels as on small ones.</summary>
    private const float TyreShareOfBelt = 0.83f;

    /// <summary>The scale of a wheel on its platform, which is smaller than on the car.</summary>
    private const float SizeOnPlatform = 0.56f;

    /// <summary>The wheel that has a toy windmill in its middle.</summary>
    private const string WithPinwheel = "monster";

    /// <summary>Each with how much larger than usual it makes the car's wheel.</summary>
    private static readonly (string Name, float Extra)[] _wheels =
    [
        ("taxi", 0), ("rescue", 0), ("snail", -0.1f),
        ("flower", 0), ("cookie", 0), ("ball", 0.15f),
        ("wood", 0), ("monster", 0.2f), ("monster-star", 0.2f),
    ];

    /// <summary>Offered only where a car comes with them, so that the child can put them on again.</summary>
    private static readonly (string Name, float Extra)[] _wheelsOfOneCar = [("mixer", 0), ("sprocket", 0), ("pumpkin", 0), ("shell", 0)];

    public static IEnumerable<GameTemplate> AsTemplates =>
        from wheel in _wheels.Concat(_wheelsOfOneCar)
        select new GameTemplate(Path + wheel.Name, () => Make(wheel.Name, wheel.Extra)) { ArtFolders = ["cars/wheels"] };

    /// <summary>The keys of those that a world's garage offers, in the order in which they stand beside each other.</summary>
    public static IEnumerable<string> KeysFor(CarWorld world)
    {
        var own = _wheelsOfOneCar.Where(wheel => world.Cars.Any(car => car.Wheels == $"wheel-{wheel.Name}"));
        return own.Concat(_wheels).Take(_wheels.Length).Select(wheel => Path + wheel.Name);
    }

    private static SceneObject Make(string name, float extra)
    {
        var wheel = new SceneObject(name,
            new SpriteRenderer { Sprite = Content.Art($"cars/wheel-{name}") },
            new CircleCollider { Radius = TyreRadius, IsTrigger = true },
            new Sound { clip = Content.Sound("cars/wheel-on") },
            new TouchReaction { _sound = Content.Sound("pick-up") },
            new DraggableWheel
            {
                wheelKey = name,
                yOffset = 0.3f,
                wheelReference = Path + name,
                percentOfScale = extra,
                visualPercentOfScale = extra * TyreShareOfBelt,
                _scale = SizeOnPlatform,
                _yPos = TyreRadius * SizeOnPlatform,
            });
        wheel.Transform.Scale = new Vector3(SizeOnPlatform, SizeOnPlatform, SizeOnPlatform);
        if (name == WithPinwheel)
            wheel.Add("Pinwheel",
                new SpriteRenderer { Sprite = Content.Art("cars/hub-pinwheel") }, new SpinWheel { speedSpin = -90, clamp = 400 });
        if (name == "flower")
            WheelSpray.AddTo(wheel, "cars/blossom", Color.White);
        else if (name == "monster-star")
            WheelSpray.AddTo(wheel, "little-star", Bursts.Gold);
        return wheel;
    }
}
