namespace Playhouse.Games.Cars;

/// <summary>What is in a pool, and how it looks in the road's light.</summary>
/// <param name="Light">The light in which its drops are seen.</param>
internal sealed record PoolFill(Color Light)
{
    public bool IsMud { get; init; }

    public required Sprite Drop { get; init; }

    /// <summary>The picture of the foam that is thrown up with the drops.</summary>
    public required Sprite Foam { get; init; }
    public required SoundClip Splash { get; init; }

    /// <summary>The color of the surface behind the car.</summary>
    public required Color Far { get; init; }

    /// <summary>The color through which the wheels are seen at the surface.</summary>
    public required Color Near { get; init; }

    /// <summary>The color through which the wheels are seen at the bottom.</summary>
    public required Color Deep { get; init; }

    /// <summary>The color along the waves.</summary>
    public required Color Crest { get; init; }

    /// <summary>The color of the wet earth around the pool.</summary>
    public required Color Bank { get; init; }

    public static PoolFill Water(RoadStyle style) => Water(LightOf(style));

    public static PoolFill Mud(RoadStyle style) => Mud(LightOf(style));

    /// <summary>The light on a pool: at night brighter than on the ground, so that every splash is seen.</summary>
    private static Color LightOf(RoadStyle style) => Color.Lerp(Color.White, style.Light, 0.5f);

    private static PoolFill Water(Color light) => new(light)
    {
        Drop = Content.Art("cars/water-drop"),
        Foam = Content.Art("puff"),
        Splash = Content.Sound("cars/water-splash-a"),
        Far = Color.Parse("#8fdcf2") * light,
        Near = (Color.Parse("#5cc3e8") * light).WithAlpha(0.45f),
        Deep = (Color.Parse("#2b8fc4") * light).WithAlpha(0.75f),
        Crest = Color.Parse("#eafaff") * light,
        Bank = Color.Parse("#b59d74") * light,
    };

    private static PoolFill Mud(Color light) => new(light)
    {
        IsMud = true,
        Drop = Content.Art("cars/mud-drop"),
        Foam = Content.Art("cars/mud-blot"),
        Splash = Content.Sound("cars/mud-splat-a"),
        Far = Color.Parse("#bd8a5c") * light,
        Near = (Color.Parse("#a9744a") * light).WithAlpha(0.65f),
        Deep = (Color.Parse("#86552f") * light).WithAlpha(0.9f),
        Crest = Color.Parse("#dcb184") * light,
        Bank = Color.Parse("#a98d66") * light,
    };
}
