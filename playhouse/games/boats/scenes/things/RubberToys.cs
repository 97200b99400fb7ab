/*
 * Builds two floating toys, a duck and a crocodile, from one recipe in Make: a drawn figure with
 * an animator, a body with a round collider, a drag and a sound. Control runs through two events:
 * a drag calls the toy's Squeak, and the toy's squeak event plays the squeak clip on the animator.
 * Spring takes a finished toy from here and sets it over its jet.
 */
using Playhouse.Gameplay;
using Playhouse.Games.Garage;
using static Stage.Clip;

namespace Playhouse.Games.Boats;

/// <summary>The rubber toys: they squeak at fingers and boats, and are too wet to come on board.</summary>
internal static class RubberToys
{
    private const float Mass = 0.5f;
    private const float Radius = 0.75f;

    /// <summary>The height of the collider's middle, seen from that of the drawing, so that the toy floats as it is drawn.</summary>
    private const float Middle = -0.24f;
    private const string Squeaks = "squeaks";

    /// <summary>
    /// The eyes shrink to a tenth of their height and open again between 1.7 and 1.86 seconds, so
    /// the duck blinks once in a round of 4 seconds.
    /// </summary>
    private static readonly Clip _duckFloats = new("floats", 4,
        Turn("head", ToAndFro(4, 1, -4, 5)),
        Turn("wing", ToAndFro(4, 2, -4, 4)),
        Scale("eyes", (1.7f, 1, 1), (1.78f, 1, 0.1f), (1.86f, 1, 1)))
    { Loops = true, StaggersStart = true };

    /// <summary>
    /// The hat is highest at 0.28 seconds, just when the body is stretched most. All parts are back
    /// at rest by 0.8, before the clip ends at 0.9.
    /// </summary>
    private static readonly Clip _duckSqueaks = new(Squeaks, 0.9f,
        Stretch("body", (0, 1), (0.1f, 0.78f), (0.28f, 1.12f), (0.45f, 0.92f), (0.6f, 1.05f), (0.8f, 1)),
        Turn("wing", ToAndFro(0.8f, 4, 0, 34)),
        Turn("head", (0, 0), (0.1f, 10), (0.3f, -10), (0.5f, 6), (0.8f, 0)),
        Lift("hat", (0, 0), (0.1f, 0), (0.28f, 0.3f), (0.5f, 0)),
        Show("mouth", (0, "open"), (0.75f, null)));

    private static readonly Clip _crocFloats = new("floats", 4,
        Turn("head", ToAndFro(4, 1, -4, 4)),
        Turn("tail", ToAndFro(4, 2, -6, 6)),
        Scale("eyes", (2.4f, 1, 1), (2.48f, 1, 0.1f), (2.56f, 1, 1)))
    { Loops = true, StaggersStart = true };

    private static readonly Clip _crocSqueaks = new(Squeaks, 0.9f,
        Scale("ring", (0, 1, 1), (0.1f, 1.12f, 0.8f), (0.28f, 0.94f, 1.1f), (0.45f, 1.05f, 0.95f), (0.8f, 1, 1)),
        Turn("head", (0, 0), (0.1f, -9), (0.25f, 10), (0.4f, -7), (0.55f, 7), (0.8f, 0)),
        Turn("tail", ToAndFro(0.8f, 4, -14, 14)),
        Show("mouth", (0, "open"), (0.75f, null)));

    public static SceneObject MakeDuck() => Make("rubber-duck", "duck-squeak", _duckFloats, _duckSqueaks);

    public static SceneObject MakeCrocodile() => Make("rubber-croc", "croc-squeak", _crocFloats, _crocSqueaks);

    private static SceneObject Make(string drawing, string sound, Clip floats, Clip squeaks)
    {
        var figure = Content.Figure(drawing);
        var reactions = AnimatorMachine.Reactions(new(floats.Name, floats), new MachineState(squeaks.Name, squeaks));
        var animator = figure.Add(new Animator(reactions));
        var (drag, toy) = (new RubberToyDrag(), new RubberToy());
        drag._onDrag.Add(toy.Squeak);
        // Both squeak clips bear the name Squeaks, so this one state name fits either toy.
        // Starting from 0 lets a new squeak cut off one that still plays.
        toy._onSqueak.Add(() => animator.PlayFrom(Squeaks, 0, blend: 0.06f));
        return new SceneObject(drawing, figure,
            new SortingGroup { Order = RubberToyDrag.FreeOrder },
            new CircleCollider { Radius = Radius, Offset = (0, Middle), Bounciness = 0.4f },
            new Body { Mass = Mass, AngularDrag = 3, Drag = 0.3f },
            drag, toy, new CornerTouchFilter(), new Sound { clip = Content.Sound(sound) },
            new ObjectView { disableChildren = true, disableCollider2D = true, disableRigidbody2D = true, width = -10 })
        {
            Layer = Layers.RubberToys,
        };
    }
}
