using Playhouse.Gameplay;

namespace Playhouse.Games.AnimalMixing;

/// <summary>Sheep that leap through the picture from right to left, with the stars as which they twinkle away.</summary>
internal static class Flock
{
    private const int Count = 3;
    private const int Order = 40;

    private static readonly Vector3[] _overTheBed = [(7, 0), (4.6f, 2.6f), (2, 3.7f), (-1, 3.95f), (-4, 3.45f), (-6.4f, 1.9f), (-8, 0)];
    private static readonly Vector3[] _overTheMenu = [(10, 2.5f), (5, 3.75f), (0, 4.15f), (-5, 3.45f), (-10, 0.7f)];

    private static readonly Clip _leap = new("leap", 3,
        Clip.Lift(Clip.Middle, (0, -0.1f), (0.75f, 0.14f), (1.5f, -0.1f), (2.25f, 0.14f), (3, -0.1f)),
        Clip.Turn("leg-front*", (0, 38), (0.75f, -8), (1.5f, 38), (2.25f, -8), (3, 38)),
        Clip.Turn("leg-back*", (0, -38), (0.75f, 8), (1.5f, -38), (2.25f, 8), (3, -38)),
        Clip.Turn("ear-near", (0, 12), (0.75f, -10), (1.5f, 12), (2.25f, -10), (3, 12)),
        Clip.Turn("tail", (0, 14), (0.75f, -14), (1.5f, 14), (2.25f, -14), (3, 14)),
        Clip.Turn("head", (0, 3), (1.5f, -4), (3, 3)),
        Clip.Show("lids", (0, "open"), (1.9f, "half"), (2.05f, "closed"), (2.85f, "half")))
    { Loops = true };

    private static readonly Clip _somersault = new("somersault", 0.6f,
        Clip.Turn(Clip.Middle, (0, 0), (0.6f, 360)),
        Clip.Show("lids", (0, "closed")),
        Clip.Show("mouth", (0, "open")));

    private static readonly AnimatorMachine _sheep = AnimatorMachine.Reactions(new("Leap", _leap), new MachineState("Tumble", _somersault));

    /// <summary>
    /// Makes sheep that wait until they are shown. Each follows the last one after three seconds, also the first after the last.
    /// </summary>
    public static SceneObject MakeForBedtime() =>
        Make(new SheepsPool { paths = _overTheBed, timeTween = 3 * Count }, drawings: "night", scale: 1, degreesPerUnit: 2.6f);

    /// <summary>Small ones along the top, which set out by themselves. Its <see cref="SortingGroup"/> says what they lie over.</summary>
    public static SceneObject MakeForMenu() =>
        Make(new SheepsPool { isMenu = true, paths = _overTheMenu, timeTween = 11 }, drawings: "card", scale: 0.55f, degreesPerUnit: 1.4f);

    /// <param name="drawings">First word in the names of the drawings for sheep and star, such as "night".</param>
    /// <param name="scale">Size of these drawings, compared to those over the bed.</param>
    private static SceneObject Make(SheepsPool pool, string drawings, float scale, float degreesPerUnit)
    {
        var flock = new SceneObject("Flock", new SortingGroup { Order = Order }, pool);
        pool.sheepController = [.. Enumerable.Range(1, Count).Select(AddSheep)];
        flock.Add("Effects", new PoolObject
        {
            pools =
            [
                new(SheepController.Cloud, new Template("Stardust", () => Behind(Stardust(), scale)), Count),
                new(SheepController.Light, new Template("Star", () => Behind(Star($"{drawings}-star"), scale: 1)), Count),
            ],
        });
        return flock;

        SheepController AddSheep(int number)
        {
            var figure = Content.Figure($"{drawings}-sheep");
            var animator = figure.Add(new Animator(_sheep));
            figure.Add(new LeapTilt { _degreesPerUnit = degreesPerUnit });

            var controller = new SheepController { isMenu = pool.isMenu };
            controller._pressed.Add(() => animator.Set("Tumble"));
            var sheep = flock.Add($"Sheep{number}", at: pool.paths[0],
                new CircleCollider { Radius = 1.65f * scale, Enabled = false }, controller, figure);
            sheep.Transform.Scale = controller._smallerState;
            // Each has a voice of its own.
            sheep.AddSound("night-baa").Pitch = 0.8f + 0.13f * number;
            return controller;
        }
    }

    /// <summary>Little stars that come out around it one by one, and float up.</summary>
    private static SceneObject Stardust() => new("Stardust", new ParticleEmitter
    {
        Sprites = [Content.Art("little-star"), Content.Art("twinkle")],
        Shape = new RoundShape { Size = (2.8f, 1.9f) },
        Loops = false,
        DeactivatesWhenDone = true,
        Duration = 0.8f,
        Burst = 5,
        Rate = 18,
        Life = (0.9f, 1.4f),
        Size = (0.45f, 0.9f),
        Spin = (-60, 60),
        Velocity = ((-0.7f, -0.2f), (0.1f, 0.5f)),
        StartColor = (Bursts.Gold, Color.White),
        SizeOverLife = Curve.Through((0, 0), (0.2f, 1), (0.45f, 0.6f), (0.65f, 0.9f), (1, 0)),
    });

    /// <summary>A star that grows while the sheep shrinks, goes on along its leap, and twinkles away.</summary>
    private static SceneObject Star(string drawing) => new("Star", new ParticleEmitter
    {
        Sprites = [Content.Art(drawing)],
        Loops = false,
        DeactivatesWhenDone = true,
        Duration = 0.1f,
        Burst = 1,
        Life = 1.9f,
        Turn = -14,
        Spin = 16,
        Velocity = (-1.1f, 0.3f),
        Force = (0.55f, 0),
        SizeOverLife = Curve.Through((0, 0.1f), (0.24f, 1), (0.42f, 0.82f), (0.58f, 0.98f), (0.8f, 0.55f), (1, 0)),
    });

    /// <summary>Puts an effect behind the sheep, whose somersault must stay visible.</summary>
    private static SceneObject Behind(SceneObject effect, float scale)
    {
        effect.Get<ParticleEmitter>()!.Order = -1;
        effect.Transform.Scale = (scale, scale, 1);
        return effect;
    }
}
