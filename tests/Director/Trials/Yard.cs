/*
 * Builds outdoor scenery for other scenes out of static methods that keep no state. Add lays down
 * the camera, sky and ground, and the others put single things on top at places the caller
 * chooses. Most add to the given root, but Cloud only returns its object, and the caller has to
 * add it.
 */
using Playhouse.Core;
using Playhouse.Gameplay;
using Stage;

namespace Director.Trials;

/// <summary>What scenes under the open sky are made of: a lawn before hills, washing lines, animals, plants and clouds.</summary>
internal static class Yard
{
    public static void Add(SceneObject root)
    {
        root.Add("Camera", new Camera());
        root.Add("Sky", SkyGradient.Make(5.4f, -3, new Gradient((0, Color.Parse("#7cc8f0")), (1, Color.Parse("#e6f6fd")))));
        // Listed from far to near, each with the height of its middle.
        foreach (var (name, y) in new[] { ("hills-far", -1), ("hills", -2.3f), ("ground", -4.4f) })
            root.Add(name, at: (0, y), new SpriteRenderer { Sprite = Content.Art(name) });
    }

    public static void AddRope(SceneObject root, float y) =>
        root.Add("Rope", new LineRenderer { Points = [(-9.8f, y), (9.8f, y)], Width = 0.07f, Color = Color.Parse("#9a6539") });

    /// <param name="foot">Where it stands.</param>
    public static void AddAnimal(SceneObject root, string name, Vector2 foot, float size)
    {
        // The shadow lies at the foot itself and grows with the animal: size 0.4 gives a scale of
        // 0.6.
        root.Add("Shadow", at: foot, new SpriteRenderer { Sprite = Content.Art("meadow/shadow") })
            .Transform.Scale = (size * 1.5f, size * 1.5f, 1);
        // The figure is raised in proportion to its size so that it still stands on the foot
        // point: by 1.3 at size 0.4.
        var animal = root.Add(Content.Figure(name, size), at: foot + new Vector2(0, 3.25f * size));
        var animator = animal.Add(new Animator(AnimatorMachine.Reactions("idle", "happy")));
        animal.Add(new TouchReaction { _sound = Content.Sound("meadow/giggle"), _reaction = () => animator.Set("happy") });
    }

    /// <summary>
    /// All plants of one call share the size; plants of different sizes take several calls.
    /// </summary>
    public static void AddPlants(SceneObject root, float size, params (string Name, float X, float Y)[] plants)
    {
        foreach (var (name, x, y) in plants)
            root.Add(Scenery.Bending(name, size), at: (x, y)).Add(new TouchReaction { _sound = Content.Sound("meadow/flower") });
    }

    /// <param name="variant">"a", "b" or "c".</param>
    public static SceneObject Cloud(string variant, float size, Vector3 at = default)
    {
        var cloud = Content.Figure("meadow/cloud", size);
        // The cloud has no parent yet, so this place counts from whatever it is added to later.
        cloud.Transform.LocalPosition = at;
        cloud.Get<Figure>()!.Show($"cloud.{variant}");
        cloud.Add(new TouchReaction { _sound = Content.Sound("pop") });
        return cloud;
    }
}
