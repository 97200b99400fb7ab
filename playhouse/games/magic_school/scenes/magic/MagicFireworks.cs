using Playhouse.Gameplay;

namespace Playhouse.Games.MagicSchool;

/// <summary>Fireworks in shapes, by themselves and wherever the child taps.</summary>
internal static class MagicFireworks
{
    private static readonly (Vector2[] Shape, string Color, Vector2 Place)[] _fireworks =
    [
        (FireworkShapes.Heart, "#ff5f7e", (-7.2f, 2.6f)),
        (FireworkShapes.Star, "#ffc02e", (-2.8f, 3.2f)),
        (FireworkShapes.Flower, "#9d6cf0", (2.6f, 2.9f)),
        (FireworkShapes.Smile, "#ff9430", (7.4f, 2.7f)),
        (FireworkShapes.Heart, "#f06fd0", (4.9f, 0.4f)),
        (FireworkShapes.Star, "#35b5f0", (-5.2f, 0.2f)),
        (FireworkShapes.Flower, "#2fc79a", (-8, -0.8f)),
        (FireworkShapes.Smile, "#ffc02e", (8.2f, -0.6f)),
    ];

    public static SceneObject Make()
    {
        var fireworks = new SceneObject("Fireworks", new SortingGroup { Order = 104 });
        var inTurn = fireworks.Add("In turn").Add(new MenuFireworks
        {
            _effectEnabledNumber = 12,
            _minMaxStartDelay = (0.7f, 1.2f),
            _fireworkParticles = AddAll(fireworks),
        });
        var onTouch = fireworks.Add("On touch").Add(new MenuFireworkOnTouch { _fireworkParticles = AddAll(fireworks) });
        inTurn.FireWorksPlay.Add(() => MagicSounds.Play(MagicSounds.FireworkBloom, 0.7f));
        onTouch.StartFireWorks.Add(() => MagicSounds.Play(MagicSounds.FireworkBloom));
        return fireworks;
    }

    private static ParticleEmitter[] AddAll(SceneObject fireworks) =>
        [.. _fireworks.Select(firework => fireworks.Add(Firework(firework.Shape, Color.Parse(firework.Color)), at: firework.Place).Get<ParticleEmitter>()!)];

    private static SceneObject Firework(Vector2[] shape, Color color)
    {
        var sparks = Bursts.Firework(color, delay: 0);
        sparks.DeactivatesWhenDone = true;
        return new SceneObject("Firework", sparks, new SceneObject("Shape", new OpensIntoShape { _shape = shape }, Lights(color))) { Active = false };
    }

    private static ParticleEmitter Lights(Color color) => new()
    {
        Sprites = [Content.Art("shared/little-star"), Content.Art("shared/twinkle")],
        PlaysAtOnce = false,
        InWorld = false,
        MaxCount = 400,
        Life = (1.3f, 1.9f),
        Size = (0.6f, 0.8f),
        Turn = (0, 360),
        Spin = (-160, 160),
        Force = (0, -0.5f),
        StartColor = new Gradient((0.75f, color), (0.8f, Color.Lerp(color, Color.White, 0.75f))),
        SizeOverLife = Curve.Through((0, 0.7f), (0.3f, 1), (0.6f, 0.75f), (0.75f, 1), (1, 0)),
    };
}
