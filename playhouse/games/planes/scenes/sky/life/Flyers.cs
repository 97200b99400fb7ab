/*
 * Sends single characters past the plane in two height bands, each with a SideSpawner of its own.
 * Each character is a static Flyer with a looping flight clip and a greeting, which the Flyer's
 * animator plays in a layer above the flight. AddSpawner turns flyers into templates, and Make
 * builds a fresh object whenever a template is called: a spawned parent with the animated figure
 * inside it. The strings in the clips name parts of the drawing, so they have to match the art.
 */
using Playhouse.Gameplay;
using Playhouse.Games.Garage;
using Playhouse.Games.Vehicles;
using static Stage.Clip;

namespace Playhouse.Games.Planes;

/// <summary>The stork with the post, the whale that is an airship, the flying turtle, and high up the dog in its capsule.</summary>
internal static class Flyers
{
    /// <summary>Just behind the plane.</summary>
    private const float Depth = 1.5f;

    /// <summary>An offset in depth. Less is seen nearer to the camera, so they come close to the plane's height.</summary>
    private const float NearTheWay = -3;

    /// <summary>How far above the plane's way they fly, in units, as other things are on it.</summary>
    private const float Lane = 4.4f;


    /// <summary>
    /// Wings, legs and body all take five beats in 6, so the stork rises and sinks with its wings,
    /// while the bag swings on its own slower three. The greeting fits five flaps into 1.4, about
    /// four times as fast, and its turns of bag and body end at 0.
    /// </summary>
    private static readonly Flyer _stork = new("stork-post", "stork-clap", Scale: 0.85f)
    {
        Flight = new Clip("flies", 6,
            Turn("wing-near", ToAndFro(6, 5, 10, -48)),
            Turn("wing-far", ToAndFro(6, 5, 14, -40)),
            Turn("legs", ToAndFro(6, 5, -4, 5)),
            Turn("bag", ToAndFro(6, 3, -9, 9)),
            Lift(Middle, ToAndFro(6, 5, -0.08f, 0.1f)),
            Scale("eyes", Blinks.At(2, 4.7f)))
        { Loops = true, StaggersStart = true },
        Greets = new Clip("greets", 1.8f,
            Turn("wing-near", ToAndFro(1.4f, 5, 10, -70)),
            Turn("wing-far", ToAndFro(1.4f, 5, 14, -60)),
            Turn("bag", (0, 0), (0.2f, 40), (0.5f, -30), (0.8f, 24), (1.2f, -12), (1.8f, 0)),
            Lift("bag", (0, 0), (0.25f, 0.35f), (0.6f, 0)),
            Turn(Middle, (0, 0), (0.25f, 16), (0.6f, -10), (1, 6), (1.6f, 0)),
            Scale("eyes", Blinks.At(0.3f, 0.7f))),
    };

    /// <summary>
    /// The propeller seems to spin because its height runs between 1 and -1, through nothing at the
    /// middle. Flight has 40 such swings in 8, five per unit of time; the greeting has 24 in 2.4,
    /// twice as fast. The spout, mouse and body come back to their resting values before the
    /// greeting is over.
    /// </summary>
    private static readonly Flyer _whale = new("blimp-whale", "whale-ship-hum")
    {
        Flight = new Clip("flies", 8,
            Turn("tail", ToAndFro(8, 3, -10, 10)),
            Turn("fin", ToAndFro(8, 4, -12, 14)),
            Scale("propeller", ToAndFro(8, 40, (1, 1), (1, -1))),
            Scale("spout", ToAndFro(8, 4, 0.85f, 1.1f)),
            Lift(Middle, ToAndFro(8, 1, -0.15f, 0.15f)),
            Move("pupil", (0, 0, 0), (3, 0, 0), (3.3f, -0.03f, -0.02f), (5, -0.03f, -0.02f), (5.3f, 0, 0)),
            Scale("eyes", Blinks.At(1.5f, 5.2f)))
        { Loops = true, StaggersStart = true },
        Greets = new Clip("greets", 2.4f,
            Scale("spout", (0, 1), (0.25f, 0.6f), (0.6f, 2.1f), (1.1f, 1.9f), (1.6f, 0.9f), (2, 1)),
            Turn("tail", ToAndFro(2, 3, 0, 26)),
            Turn("fin", ToAndFro(2, 4, 0, 45)),
            Scale("propeller", ToAndFro(2.4f, 24, (1, 1), (1, -1))),
            Lift("mouse", (0, 0), (0.3f, 0.12f), (0.5f, 0), (0.7f, 0.12f), (0.9f, 0)),
            Turn(Middle, (0, 0), (0.5f, 9), (1.2f, -5), (2, 0))),
    };

    /// <summary>
    /// Here the propeller is squeezed in width, down to 0.12, so it looks like a rotor seen from
    /// the side. Arm and leg have the same four beats but opposite signs, so they paddle against
    /// each other. The greeting's somersault runs from 0.3 to 1.3 and then holds at -360, which
    /// looks the same as upright.
    /// </summary>
    private static readonly Flyer _turtle = new("flying-turtle", "turtle-hey", Scale: 0.9f)
    {
        Flight = new Clip("flies", 5,
            Scale("propeller", ToAndFro(5, 30, (1, 1), (0.12f, 1))),
            Turn("arm", ToAndFro(5, 4, -22, 24)),
            Turn("leg", ToAndFro(5, 4, 18, -16)),
            Turn("head", ToAndFro(5, 2, -3, 4)),
            Lift(Middle, ToAndFro(5, 2, -0.14f, 0.14f)),
            Scale("eyes", Blinks.At(1.2f, 3.9f)))
        { Loops = true, StaggersStart = true },
        Greets = new Clip("greets", 2,
            Scale("propeller", ToAndFro(2, 20, (1.2f, 1), (0.12f, 1))),
            Turn("head", (0, 0), (0.2f, 14), (0.6f, -6), (1, 10), (1.6f, 0)),
            Turn("arm", (0, 0), (0.2f, 70), (0.45f, 25), (0.7f, 70), (0.95f, 25), (1.2f, 70), (1.7f, 0)),
            Turn(Middle, (0, 0), (0.3f, 0), (1.3f, -360), (2, -360)),
            Scale("eyes", Blinks.At(0.2f, 1.5f))),
    };

    /// <summary>
    /// The ears twitch one at a time, the left from 2 to 2.5 and the right from 5 to 5.5, and
    /// mirrored parts take opposite signs. In the greeting the capsule makes one full turn by 1.7
    /// and holds it, while the dog's own hops and wags run on top of that.
    /// </summary>
    private static readonly Flyer _dog = new("satellite-dog", "space-dog")
    {
        Flight = new Clip("flies", 9,
            Turn(Middle, ToAndFro(9, 1, -14, 14)),
            Lift(Middle, ToAndFro(9, 2, -0.15f, 0.15f)),
            Turn("panel-left", ToAndFro(9, 2, -5, 5)),
            Turn("panel-right", ToAndFro(9, 2, 5, -5)),
            Turn("antenna", ToAndFro(9, 6, -8, 8)),
            Turn("ear-left", (0, 0), (2, 0), (2.2f, 18), (2.5f, 0)),
            Turn("ear-right", (0, 0), (5, 0), (5.2f, -18), (5.5f, 0)),
            Scale("eyes", Blinks.At(1.4f, 4.4f, 7.5f)))
        { Loops = true, StaggersStart = true },
        Greets = new Clip("greets", 2.2f,
            Lift("dog", (0, 0), (0.15f, 0.1f), (0.35f, 0), (0.5f, 0.1f), (0.7f, 0)),
            Turn("dog", ToAndFro(1.6f, 3, -9, 9)),
            Turn("ear-left", ToAndFro(1.6f, 4, 0, 40)),
            Turn("ear-right", ToAndFro(1.6f, 4, 0, -40)),
            Turn("antenna", ToAndFro(2, 8, -22, 22)),
            Turn(Middle, (0, 0), (1.7f, 360), (2.2f, 360))),
    };

    public static void AddTo(SceneObject root, SceneObject camera)
    {
        // The bands meet at a camera height of 52, so the dog takes over where the others stop.
        // Move both numbers together, or there will be a gap or an overlap.
        AddSpawner(root, camera, from: 5, to: 52, _stork, _whale, _turtle);
        AddSpawner(root, camera, from: 52, to: 110, _dog);
    }

    /// <summary>
    /// The query is lazy: each pass over it builds four new objects.
    /// </summary>
    public static IEnumerable<SceneObject> All => from flyer in (Flyer[])[_stork, _whale, _turtle, _dog] select Make(flyer);

    private static void AddSpawner(SceneObject root, SceneObject camera, float from, float to, params Flyer[] flyers)
    {
        var sky = root.Add("Flyers");
        // This shuffles in place, which is harmless because the calls in AddTo list their flyers
        // singly and so get a new array each time. It must come before the templates are made from
        // the array, since their order is taken from it.
        Chance.Shuffle(flyers);
        // The upper limit is the plane's ceiling plus the lane's 4.4, so a flyer can still keep
        // its distance above a plane that flies as high as it may.
        sky.Add(new SideSpawner
        {
            _camera = camera,
            _spawnContainer = sky,
            _awayDistance = 42,
            spawnInterval = 9,
            cameraYMin = from,
            cameraYMax = to,
            _minSpawnRadius = 12,
            _onBackground = true,
            _backgroundObjectMinSpeed = 0.6f,
            _backgroundObjectMaxSpeed = 1.4f,
            _spawnZPosition = Depth,
            _depthOffset = NearTheWay,
            _abovePlane = Lane,
            _shouldLimitYSpawnPosition = true,
            _minYSpawnPosition = 0.5f,
            _maxYSpawnPosition = PlaneBehaviour.Ceiling + Lane,
            _templates = [.. flyers.Select(static flyer => new Template(flyer.Drawing, () => Make(flyer)))],
        });
    }

    private static SceneObject Make(Flyer flyer)
    {
        // Make counts on MakeFigure having added a SortingGroup; without one, setting its order
        // would fail.
        var figure = flyer.MakeFigure();
        // Before the tiny clouds, and behind what the plane meets.
        figure.Get<SortingGroup>()!.Order = 1;
        figure.Add(new PlaneGreeter { _heroAnimationReaction = new HeroAnimationToObject(HeroAnimationType.Happy) });
        // Heard from afar, and the louder the nearer it comes.
        var call = figure.Add(new Sound { clips = [Content.Sound(flyer.Sound)], _volume = 0.3f, _maxDistance = 16 });
        // This plays the Sound component added just above, which has the same sound as the
        // greeting but at a volume of 0.3.
        figure.Add(new PlayIdleSound { _sound = call, _duration = 7 });
        // SideSpawnedObject sits on the parent and the animator on the figure inside, so the
        // flight clip's bobbing adds to the parent's movement instead of competing with it.
        return new SceneObject(flyer.Drawing, new SideSpawnedObject(), figure);
    }
}
