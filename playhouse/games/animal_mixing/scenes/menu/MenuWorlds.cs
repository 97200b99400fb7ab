using Playhouse.Gameplay;

namespace Playhouse.Games.AnimalMixing;

/// <summary>What lies around the cards of the picture menus. This file has what all three are made of.</summary>
internal static partial class MenuWorlds
{
    private const float Top = 5.4f;

    /// <summary>A swing that dies down, for a drawing that hangs or stands on its origin.</summary>
    private static readonly Clip _pushed = new("pushed", 1.6f,
        Clip.Turn("Figure", (0, 0), (0.2f, 16), (0.6f, -11), (1, 6), (1.3f, -2), (1.6f, 0)));

    private static void AddSky(SceneObject root, float bottom, params string[] colors) => root.Add("Sky",
        SkyGradient.Make(Top, bottom,
            new Gradient([.. colors.Select((color, i) => (ColorKey)(i / (colors.Length - 1f), Color.Parse(color)))])));

    /// <param name="sector">What each ninth of it holds, placed from the hub. Each stands upright as it passes the top.</param>
    private static void AddRing(SceneObject root, Vector2 hub, float speed, params Actor[] sector)
    {
        var ring = root.Add("Ring", hub, new RadialMoveCloud { speed = speed });
        for (var angle = 0f; angle < 360; angle += RadialMoveCloud.TargetRotateAngle)
        {
            var ninth = ring.Add(new SceneObject("Sector") { Transform = { Angle = angle } });
            foreach (var thing in sector)
                ninth.Add(thing.Make()).Transform.Angle = -MathF.Atan2(thing.X, thing.Y) * Calc.ToDegrees;
        }
    }

    private static void AddStill(SceneObject parent, params Actor[] things)
    {
        foreach (var thing in things)
            parent.Add(thing.Make());
    }

    /// <summary>Adds drawings that answer a touch.</summary>
    private static Transform[] AddToys(SceneObject parent, Clip answer, string sound, params Actor[] toys) =>
        [.. toys.Select(toy => parent.Add(toy.Make().WithTouchReaction(answer, sound)).Transform)];

    private static void Swing(SceneObject root, float degrees, Transform[] things)
    {
        foreach (var thing in things)
            thing.Angle = -degrees;
        root.Add("Swinging",
            new RotatingObjectsInMenu { movingTransforms = things, movingDuration = (1.5f, 2.4f), _rotateAngle = (0, 0, degrees) });
    }

    private static void Bob(SceneObject root, params Transform[] things) =>
        root.Add("Bobbing",
            new FlyingObjectsInMenu { movingTransforms = things, movingDuration = (1.6f, 2.6f), _offsetVector2 = (0.2f, 0.35f) });
}
