/*
 * Builds two full sets of shaped fireworks, one for a player that sets them off in turn and one
 * for a player that answers touches. Make calls AddAll once for each, so neither player takes a
 * firework from the other. Firework stacks plain sparks, a soft glow and turning lights in one
 * object, which lies inactive until it is used. Both players have an event that plays the same
 * sound.
 */
using Playhouse.Gameplay;

namespace Playhouse.Games.MagicSchool;

/// <summary>Fireworks in shapes, by themselves and wherever the child taps.</summary>
internal static class MagicFireworks
{
    /// <summary>
    /// A row gives one firework in each of the two sets, so adding a row adds two objects to the
    /// scene.
    /// </summary>
    private static readonly (Vector2[] Shape, string Color, Vector2 Place)[] _fireworks =
    [
        (FireworkShapes.Heart, "#ff5f7e", (-7.2f, 2.6f)),
        (FireworkShapes.Star, "#ffd23e", (-2.8f, 3.2f)),
        (FireworkShapes.Flower, "#ff8ad8", (2.6f, 2.9f)),
        (FireworkShapes.Smile, "#ff9430", (7.4f, 2.7f)),
        (FireworkShapes.Heart, "#ff5f7e", (4.9f, 0.4f)),
        (FireworkShapes.Star, "#5fd0ff", (-5.2f, 0.2f)),
        (FireworkShapes.Flower, "#5fe8b4", (-8, -0.8f)),
        (FireworkShapes.Smile, "#ffd23e", (8.2f, -0.6f)),
    ];

    public static SceneObject Make()
    {
        var fireworks = new SceneObject("Fireworks", new SortingGroup { Order = MagicFigures.InAir });
        var inTurn = fireworks.Add("In turn").Add(new MenuFireworks
        {
            _effectEnabledNumber = 12,
            _minMaxStartDelay = (0.85f, 1.15f),
            _fireworkParticles = AddAll(fireworks),
        });
        var onTouch = fireworks.Add("On touch").Add(new MenuFireworkOnTouch { _fireworkParticles = AddAll(fireworks) });
        // Those that go off by themselves are quieter, at 0.7, than those the child sets off at
        // full volume.
        inTurn.FireWorksPlay.Add(() => MagicSounds.Play(MagicSounds.FireworkBloom, 0.7f));
        onTouch.StartFireWorks.Add(() => MagicSounds.Play(MagicSounds.FireworkBloom));
        return fireworks;
    }

    /// <summary>
    /// The emitter handed on is the one with the sparks, which sits on the firework object itself.
    /// The spread runs the query at once, so the objects exist when the player gets its array.
    /// </summary>
    private static ParticleEmitter[] AddAll(SceneObject fireworks) => [.. _fireworks.Select(firework =>
        fireworks.Add(Firework(firework.Shape, Color.Parse(firework.Color)), at: firework.Place).Get<ParticleEmitter>()!)];

    /// <summary>
    /// It starts inactive, and the sparks switch it off again when they are done, which leaves it
    /// ready for another turn. Glow and lights get the same shape, so that they draw the same
    /// figure.
    /// </summary>
    private static SceneObject Firework(Vector2[] shape, Color color)
    {
        var sparks = Bursts.Firework(color, delay: 0);
        sparks.DeactivatesWhenDone = true;
        return new SceneObject("Firework", sparks,
            new SceneObject("Glow", new ShapeBurst { _shape = shape }, Glow(color)),
            new SceneObject("Lights", new ShapeBurst { _shape = shape, _tail = 1 }, Lights(color)))
        { Active = false };
    }

    /// <summary>
    /// Life and force are the same as those of the lights, so the halo lasts as long and sinks as
    /// fast as they do. Change them together.
    /// </summary>
    private static ParticleEmitter Glow(Color color) => new()
    {
        Sprites = [Content.Art("shared/spark")],
        IsAdditive = true,
        PlayOnEnable = false,
        InWorld = false,
        Life = (1.3f, 1.9f),
        Size = 1.5f,
        Force = (0, -0.5f),
        StartColor = color.WithAlpha(0.45f),
        SizeOverLife = Curve.Through((0, 0.6f), (0.3f, 1), (0.7f, 0.8f), (1, 0)),
    };

    /// <summary>
    /// Up to 0.75 the gradient is the plain color, and from 0.8 on it is seven tenths of the way to
    /// white. The size dips to 0.75 and comes back to 1 before it runs out, which makes the lights
    /// twinkle once.
    /// </summary>
    private static ParticleEmitter Lights(Color color) => new()
    {
        Sprites = [Content.Art("shared/little-star"), Content.Art("shared/twinkle")],
        PlayOnEnable = false,
        InWorld = false,
        MaxCount = 400,
        Life = (1.3f, 1.9f),
        Size = (0.85f, 1.05f),
        Turn = (0, 360),
        Spin = (-160, 160),
        Force = (0, -0.5f),
        StartColor = new Gradient((0.75f, color), (0.8f, Color.Lerp(color, Color.White, 0.7f))),
        SizeOverLife = Curve.Through((0, 0.7f), (0.3f, 1), (0.6f, 0.75f), (0.75f, 1), (1, 0)),
    };
}
