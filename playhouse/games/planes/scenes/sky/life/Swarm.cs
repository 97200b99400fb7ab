/*
 * Spawns a cloud with nine sparrows in it, which burst apart when it is hit. Two kinds of animator
 * work together: one on the swarm moves the cloud and each sparrow's holder, and one on each
 * sparrow moves its wings and eyes. BirdsCloudController is given the sparrows' animators, the
 * fluff and the sound, and its trigger names are also the names of the states here. The swarm's
 * clips find their targets by child name, so Make and the clips have to take names from the same
 * places.
 */
using Playhouse.Gameplay;
using Playhouse.Games.Garage;
using static Playhouse.Games.Planes.BirdsCloudController;
using static Stage.Clip;

namespace Playhouse.Games.Planes;

/// <summary>A cloud that is nothing but sparrows. They scatter when the plane flies through it.</summary>
internal static class Swarm
{
    /// <summary>An offset in depth. Less is seen nearer to the camera, so it comes at the plane's height.</summary>
    private const float InTheWay = -6;

    /// <summary>
    /// Both the child's name in Make and the target of the clips that stretch and shrink it.
    /// </summary>
    private const string Cloud = "Cloud";

    /// <summary>Where each sparrow is while they are together.</summary>
    private static readonly Vector2[] _places =
        [(-1.7f, 0.9f), (-0.9f, 1.5f), (0.2f, 1.6f), (1.3f, 1.2f), (1.9f, 0.1f), (1.2f, -1.1f), (0, -1.4f), (-1.4f, -1), (-2.1f, 0)];

    /// <summary>
    /// The sparrow's own two states: an idle flutter, and a faster one with wide eyes. The second
    /// is named after the controller's Shocked trigger, and it loops so that the wings keep beating
    /// all the way out of the picture.
    /// </summary>
    private static readonly AnimatorMachine _sparrow = AnimatorMachine.Reactions(
        new("Flutters", new Clip("flutters", 2.4f,
            Turn("wing-left", ToAndFro(2.4f, 9, -8, 38)),
            Turn("wing-right", ToAndFro(2.4f, 9, 8, -38)),
            Scale("eyes", Blinks.At(0.9f)))
        { Loops = true, StaggersStart = true }),
        new MachineState(Shocked, new Clip("shocked", 1.2f,
            Turn("wing-left", ToAndFro(1.2f, 8, -20, 60)),
            Turn("wing-right", ToAndFro(1.2f, 8, 20, -60)),
            Scale("eyes", (0, 1), (0.08f, 1.35f), (1.2f, 1.35f)))
        { Loops = true }));

    /// <summary>
    /// Has to stay below _places, because static fields are set in the order they are written and
    /// these clips read it. While together, sparrows take 2, 3 or 4 swings by 2 + i % 3, so
    /// neighbours are out of step. Moves are offsets from a sparrow's place. After HitLeft the
    /// first one, at (-1.7, 0.9), goes to (-1.07, 0.99) by 0.35 and to (-2.7, 14.4) by 3. The
    /// absolute value of Y sends the lower sparrows upwards too, by at least 9.
    /// </summary>
    private static readonly AnimatorMachine _swarm = AnimatorMachine.Reactions(
        new("Together", new Clip("together", 4,
        [
            Stretch(Cloud, ToAndFro(4, 3, 0.97f, 1.04f)),
            .. _places.Select(static (_, i) => Move(NameOf(i), ToAndFro(4, 2 + i % 3, (-0.12f, 0.1f), (0.12f, -0.1f)))),
        ])
        { Loops = true }),
        Scatter(HitLeft, wind: (16, 0)),
        Scatter(HitRight, wind: (-16, 0)),
        Scatter(HitDefault, wind: (0, 4)));

    public static void AddTo(SceneObject root, SceneObject camera)
    {
        var sky = root.Add("Swarms");
        // The camera may be anywhere from 6 to 50, but the swarm itself is kept between 3 and 50.
        sky.Add(new SideSpawner
        {
            _camera = camera,
            _spawnContainer = sky,
            _awayDistance = 42,
            spawnInterval = 16,
            cameraYMin = 6,
            cameraYMax = 50,
            _depthOffset = InTheWay,
            _onBackground = true,
            _backgroundObjectMinSpeed = 0.2f,
            _backgroundObjectMaxSpeed = 0.5f,
            _shouldLimitYSpawnPosition = true,
            _minYSpawnPosition = 3,
            _maxYSpawnPosition = 50,
            _templates = [new Template("Swarm", Make)],
        });
    }

    internal static SceneObject Make()
    {
        // The controller gets this array while it is still empty, and the loop below fills it, one
        // animator for each place.
        var sparrows = new Animator[_places.Length];
        var controller = new BirdsCloudController
        {
            particle = Fluff(),
            _birdsAnimator = sparrows,
            _sound = new Sound { clips = [Content.Sound("cloud-puff"), Content.Sound("sparrows-off")] },
        };
        // The swarm's animator must sit on this root, since its clips address the children by
        // name. The controller's sound is listed as a component as well, so that it belongs to the
        // scene.
        var swarm = new SceneObject("Swarm",
            new SortingGroup(), new CircleCollider { Radius = 1.5f, IsTrigger = true }, new Animator(_swarm),
            new SideSpawnedObject(), controller._sound, controller, new CornerTouchFilter(),
            new TouchReaction { _sound = Content.Sound("sparrows-off") })
        { Layer = Layers.SkyLife };
        swarm.Add(Cloud, new SpriteRenderer { Sprite = Content.Art("swarm-cloud") });
        foreach (var (i, place) in _places.Index())
        {
            // Two objects for each sparrow: the outer one has the name and place and is moved by
            // the swarm's clips, the inner figure has its own animator. This lets a sparrow flap
            // while it is carried away.
            var sparrow = swarm.Add(NameOf(i), at: place).Add(MakeSparrow());
            sparrows[i] = sparrow.Get<Animator>()!;
        }
        swarm.Add("Fluff", controller.particle);
        // Of so many feathers.
        swarm.Add(new PlayHeroAnimation { triggerName = PilotStateMachine.Sneeze });
        return swarm;
    }

    /// <summary>It flutters where it is.</summary>
    internal static SceneObject MakeSparrow()
    {
        var sparrow = Content.Figure("sparrow", 0.75f);
        sparrow.Add(new Animator(_sparrow));
        return sparrow;
    }

    /// <summary>
    /// The number is the index in _places. Clips and children both get their names here, so a
    /// change of format keeps them matched.
    /// </summary>
    private static string NameOf(int sparrow) => $"Sparrow {sparrow}";

    /// <summary>All fly out of the picture, each its own way.</summary>
    private static MachineState Scatter(string trigger, Vector2 wind) => new(trigger, new Clip(trigger, 3,
    [
        Scale(Cloud, (0, 1), (0.1f, 1.15f), (0.4f, 0.5f), (0.45f, 0)),
        .. _places.Select((place, i) => Move(NameOf(i),
            (0, 0, 0),
            (0.35f, place.X * 1.1f + wind.X * 0.05f, place.Y * 1.1f + wind.Y * 0.05f),
            (3, place.X * 11 + wind.X, MathF.Abs(place.Y) * 6 + 9 + wind.Y))),
    ])
    { StaysAtEnd = true });

    /// <summary>
    /// Does not play by itself when enabled. Once started it gives a single burst of 16 puffs,
    /// which fade out as they spin.
    /// </summary>
    private static ParticleEmitter Fluff() => new()
    {
        Sprites = [Content.Art("trail-puff")],
        PlayOnEnable = false,
        Loops = false,
        Duration = 0.1f,
        Burst = 16,
        Shape = new RoundShape { Size = (3, 2) },
        Speed = (0.5f, 2),
        Life = (0.8f, 1.5f),
        Size = (0.3f, 0.8f),
        Spin = (-90, 90),
        ColorOverLife = new Gradient { Alphas = [(0, 0.9f), (0.5f, 0.7f), (1, 0)] },
    };
}
