/*
 * Builds the sleeping stars and the choir that leads them. Make creates one star for each place in
 * the first layout and gives the choir the stars, the layouts and the tunes. Each star pairs an
 * animated picture with a bell and a trigger collider, and all of them share one description of
 * the animation states. The choir is a component on the root object, so a caller gets from it to
 * the whole group through SceneObject.
 */
using Playhouse.Gameplay;
using static Stage.Clip;

namespace Playhouse.Games.Boats;

/// <summary>Five stars that sleep over the trampoline.</summary>
internal static class TrampolineStars
{
    /// <summary>
    /// These names are used both for the states and as targets of the transitions, so the two must
    /// stay equal.
    /// </summary>
    private const string Asleep = "Asleep";
    private const string Awake = "Awake";

    /// <summary>
    /// From the middle of the island's water line: a rainbow, a crown, stairs, a tower, a house. One is always high over the cloth, where
    /// a jumper who is pulled straight down hits it. None touches the tent's flag.
    /// </summary>
    private static readonly Vector2[][] _places =
    [
        [(-3.3f, 6.5f), (-2.1f, 8), (0, 9), (2.1f, 8), (3.3f, 6.5f)],
        [(-3, 8.6f), (-2, 6.8f), (0, 9), (2, 6.8f), (3, 8.6f)],
        [(-3.2f, 6.5f), (-1.9f, 7.1f), (0, 7.7f), (1.9f, 8.4f), (3, 9.2f)],
        [(-2.2f, 6.1f), (2.2f, 6.9f), (-2.2f, 7.9f), (2.2f, 8.8f), (0, 9.3f)],
        [(-2, 6), (-2.9f, 7.8f), (0, 9.2f), (2.9f, 7.8f), (2, 6)],
    ];

    /// <summary>A note for each star, in semitones above C.</summary>
    private static readonly int[][] _tunes =
    [
        [0, 4, 7, 9, 12], [12, 7, 9, 4, 0], [0, 0, 7, 7, 12], [7, 4, 5, 2, 0], [0, 5, 4, 9, 12], [4, 7, 4, 7, 12], [0, 2, 4, 7, 12],
    ];

    /// <summary>
    /// IsAwake moves a star between Asleep and Awake, and the Rings trigger interrupts either of
    /// them. Rings leads to Awake without a condition, so a star that rings while IsAwake is false
    /// passes through Awake and then blends back to Asleep. The ring's full turn is done at 0.6
    /// seconds and holds at 360, which looks like 0, and its size ends at 1.1, inside Awake's range
    /// of 1.08 to 1.14.
    /// </summary>
    private static readonly AnimatorMachine _machine = new()
    {
        Parameters = [Parameter.Bool("IsAwake"), Parameter.Trigger("Rings")],
        FromAny = [new("Rings", "Rings") { Blend = 0.04f }],
        States =
        [
            new(Asleep, new Clip("asleep", 3.4f,
                Turn(Middle, ToAndFro(3.4f, 1, -7, 7)),
                Scale(Middle, ToAndFro(3.4f, 1, (1, 1), (1.04f, 1.05f))),
                Fade("glow", (0, 0)),
                Show("body", (0, "asleep")),
                Show("face", (0, "asleep"))) { Loops = true, StaggersStart = true })
            { Transitions = [new(Awake, "IsAwake")] },
            new(Awake, new Clip("awake", 1.2f,
                Turn(Middle, ToAndFro(1.2f, 1, -9, 9)),
                Scale(Middle, ToAndFro(1.2f, 2, (1.08f, 1.08f), (1.14f, 1.14f))),
                Scale("glow", ToAndFro(1.2f, 2, 1, 1.15f)),
                Show("face", (0, "awake"))) { Loops = true })
            { Transitions = [new(Asleep, "!IsAwake") { Blend = 0.5f }] },
            new("Rings", new Clip("rings", 0.8f,
                Turn(Middle, (0, 0), (0.6f, 360), (0.8f, 360)),
                Scale(Middle, (0, 0.7f), (0.14f, 1.4f), (0.5f, 1.15f), (0.8f, 1.1f)),
                Scale("glow", (0, 1), (0.14f, 1.5f), (0.8f, 1)),
                Show("face", (0, "awake")))) { Transitions = [new(Awake)] },
        ],
    };

    /// <summary>
    /// The number of stars comes from the first layout alone. A further layout or tune needs the
    /// same count, now five, so that each star has a place and a note.
    /// </summary>
    public static StarChoir Make()
    {
        JumpStar[] stars = [.. _places[0].Select(static _ => MakeStar())];
        var choir = new StarChoir { _stars = stars, _places = _places, _tunes = _tunes };
        var root = new SceneObject("Stars", choir);
        foreach (var star in stars)
            root.Add(star.SceneObject);
        return choir;
    }

    /// <summary>
    /// The animator is on the picture, while bell, collider and JumpStar are on the object around
    /// it, so the clips turn and scale the drawing but leave the 0.65 radius as it is.
    /// </summary>
    private static JumpStar MakeStar()
    {
        var picture = Content.Figure("trampoline-star");
        var star = new JumpStar
        {
            _animator = picture.Add(new Animator(_machine)),
            _bell = new SoundSource { Clip = Content.Sound("trampoline-star") },
        };
        // The new object needs no variable, because the returned star leads to it through
        // SceneObject.
        _ = new SceneObject("Star", picture, star._bell, new CircleCollider { Radius = 0.65f, IsTrigger = true }, star);
        return star;
    }
}
