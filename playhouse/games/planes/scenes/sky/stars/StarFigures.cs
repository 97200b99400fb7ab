/*
 * Builds one view with three star figures, whose ten stars are collected along a smoothed way. The
 * drawings hang directly below the view, but their stars hang below the object "Figures", so the
 * stars can be switched off while the finished drawing performs its trick. RandomEnableChildren
 * holds the groups of stars, and a StarPath for each figure reports when it is whole. Each time
 * the view is enabled, Begin hides the drawings and brings the stars back. All figures share one
 * sparkle emitter and one set of notes.
 */
using Playhouse.Gameplay;
using static Playhouse.Games.Planes.SkyClipBuilder;
using static Playhouse.Games.Planes.StarPictures;
using static Stage.Clip;

namespace Playhouse.Games.Planes;

/// <summary>
/// Figures of ten stars that are collected in their order, along a dotted way that the plane can fly. Each time another one comes.
/// </summary>
internal static class StarFigures
{
    /// <summary>
    /// Each drawing needs the parts "star-1" to "star-10". The pitches in AddStar are also laid out
    /// for ten.
    /// </summary>
    private const int Stars = 10;
    private const float StarScale = 0.82f;

    private static readonly Vector2 _beside = (0.4f, 2.4f);

    /// <summary>
    /// The drawing's name also finds its soft shape: "star-snake" leads to "shape-snake". A trick
    /// should end in the pose of rest; the hedgehog's turn ends at -720, two full rounds, and so
    /// upright.
    /// </summary>
    private static readonly (string Drawing, AnimatorMachine Moves)[] _all =
    [
        ("star-snake", Moves(
            Sounds(0.2f, "snake-rattles"),
            Turn(Middle, ToAndFro(Seconds, 5, -7, 7)),
            Turn("rattle", ToAndFro(Seconds, 18, -26, 26)),
            Turn("head", (0, 0), (0.4f, 18), (0.9f, -12), (1.5f, 16), (2.1f, -12), (2.7f, 16), (3.3f, -10), (4, 0)),
            Scale("tongue",
                (0, 0, 1), (0.5f, 0, 1), (0.6f, 1), (1, 1), (1.1f, 0, 1), (1.8f, 0, 1), (1.9f, 1.2f), (2.5f, 1.2f), (2.6f, 0, 1),
                (3.2f, 0, 1), (3.3f, 1), (4, 1)),
            Blinks(1.4f))),
        ("star-hedgehog", Moves(
            Sounds(0.35f, "hedgehog-rolls"),
            Turn(Middle, (0, 0), (0.4f, 12), (1.5f, -360), (1.8f, -350), (2.1f, -360), (2.6f, -348), (3.7f, -720), (4, -712), (4.3f, -720)),
            Lift(Middle, (0.3f, 0), (0.9f, 1.2f), (1.5f, 0), (1.7f, 0.2f), (1.9f, 0), (2.6f, 0), (3.1f, 1.2f), (3.7f, 0)),
            Scale(Middle, (0.3f, 1), (0.6f, 0.62f), (1.25f, 0.62f), (1.5f, 1), (2.6f, 1), (2.9f, 0.62f), (3.45f, 0.62f), (3.7f, 1)),
            Scale("spines", (0, 1), (0.3f, 1.08f), (0.5f, 1), (1.7f, 1.1f, 1.14f), (2, 1), (4, 1.1f, 1.14f), (4.3f, 1)),
            Scale("eyes",
                (0.3f, 1), (0.45f, 1.1f, 0.2f), (1.5f, 1.1f, 0.2f), (1.65f, 1), (2.6f, 1), (2.7f, 1.1f, 0.2f), (3.7f, 1.1f, 0.2f),
                (3.9f, 1)))),
        ("star-dachshund", Moves(
            Sounds(0.3f, "dachshund-trots"),
            Turn("leg-1", ToAndFro(Seconds, 11, -30, 30)),
            Turn("leg-2", ToAndFro(Seconds, 11, 30, -30)),
            Turn("leg-3", ToAndFro(Seconds, 11, 30, -30)),
            Turn("leg-4", ToAndFro(Seconds, 11, -30, 30)),
            Turn("tail", ToAndFro(Seconds, 14, -18, 22)),
            Turn("ear", ToAndFro(Seconds, 9, -22, 26)),
            Lift(Middle, ToAndFro(Seconds, 11, 0, 0.14f)),
            Turn("head", (0, 0), (0.5f, 8), (1.5f, -5), (2.5f, 9), (3.5f, -4), (4.4f, 0)),
            Cheers(4.4f))),
    ];

    /// <summary>
    /// The trick lasts Seconds, the same time for which the pictures' PlaneEscort is set, so keys
    /// beyond it would have no place.
    /// </summary>
    private static AnimatorMachine Moves(params ReadOnlySpan<ClipItem> trick) =>
        AnimatorMachine.Reactions(new("Rest", Rest(3, Blinks(1.2f))), new MachineState(Complete, new Clip("is-whole", Seconds, trick)));

    public static SceneObject Make()
    {
        var shapes = new RandomEnableChildren { _lastStarIndex = Stars };
        var ways = new SceneObject("Figures", shapes);
        var sparkles = Sparkles(40);
        var notes = PictureStar.LoadNotes();
        var view = new SceneObject("Star figures", new SceneObject("Last sparkles", sparkles));
        // The spread runs AddFigure for all figures at once, so view, ways, sparkles and notes
        // must be set before this line. The list can't be given when shapes is made, because the
        // groups are added to ways, which itself holds shapes.
        shapes._childObjects = [.. _all.Select(figure => AddFigure(figure.Drawing, figure.Moves))];
        view.Add(ways);
        var begin = new EnableEventDispatcher();
        begin._enabled.Add(() => Begin(view, shapes));
        view.Add(begin);
        return view;

        SceneObject AddFigure(string drawing, AnimatorMachine moves)
        {
            var picture = view.Add(Content.Figure(drawing));
            picture.Add(new Animator(moves));
            var places = picture.Get<Figure>()!;
            var path = AddWay(view, places);
            var stars = ways.Add(drawing, path);
            // Groups start switched off; which one is on is left to shapes.
            stars.Active = false;
            path._stars = [.. Enumerable.Range(1, Stars).Select(i => AddStar(stars, i, places, sparkles, notes))];
            // Switching off ways removes the stars of the whole figure but not its drawing, which
            // is a child of view. Begin has to switch ways on again. Without a FlightVoice in the
            // scene, the praise is left out.
            path._isWhole.Add(() =>
            {
                picture.Get<Animator>()!.Set(Complete);
                ways.Active = false;
                Celebrate(view, _beside);
                Scenes.Find<FlightVoice>()?.PraisePicture();
            });
            return stars;
        }
    }

    /// <summary>Begins anew, with another figure if the last one was left unfinished.</summary>
    private static void Begin(SceneObject view, RandomEnableChildren shapes)
    {
        // Only direct children are visited, and those without a Figure are passed over. This also
        // hides a drawing that was finished last time.
        foreach (var child in view.Transform.Children)
            child.Get<Figure>()?.Alpha = 0;
        shapes.SceneObject.Active = true;
        // At 0 the present figure stays; from 1 on, shapes moves to the next.
        if (shapes._lastCollctedStarIndex > 0)
            shapes.EnableNextShape();
    }

    /// <summary>
    /// The local positions of the drawing's parts are used unchanged for the dots and the stars, so
    /// the drawing and these objects must share the same origin below the view.
    /// </summary>
    private static StarPath AddWay(SceneObject view, Figure places)
    {
        var path = new StarPath
        {
            _picture = places,
            _wrong = Content.Sound("star-wrong"),
            _shape = StarShape.Of(places.SceneObject.Name),
            _dots = StarShape.Dots,
            _light = new LineRenderer { Width = 0.34f, Color = Color.Parse("#ffd45c").WithAlpha(0.7f), Order = -2 },
        };
        path._dots.Enabled = path._light.Enabled = path._shape.Enabled = false;
        // Parts count from 1 and the span from 0: "star-1" goes to points[0], "star-10" to
        // points[9].
        Span<Vector3> points = stackalloc Vector3[Stars];
        for (var i = 0; i < Stars; i++)
            points[i] = places.Part($"star-{i + 1}").Transform.LocalPosition;
        LineSmoother.SmoothLine(points, 0.2f, path._dots.Points);
        // They run towards the last star.
        var flow = new TextureMover { _movementData = new TextureMovementData { _direction = (-1, 0), _speed = 0.5f } };
        var begin = new EnableEventDispatcher();
        begin._enabled.Add(flow.Begin);
        view.Add("Shape", path._shape);
        view.Add("Dots", path._dots, flow, begin);
        view.Add("Light", path._light);
        return path;
    }

    private static StarIdentify AddStar(
        SceneObject figure, int index, Figure places, ParticleEmitter lastSparkles, SoundClip[] notes)
    {
        var star = new StarIdentify { _starIndex = index, _particles = lastSparkles };
        // With eight notes, stars 1 to 8 take notes[0] to notes[7], and stars 9 and 10 repeat the
        // last one. The pitch below raises those two by 3 and 5 semitones, so the tune keeps
        // climbing.
        var note = notes[Math.Min(index, notes.Length) - 1];
        var pitch = Semitones.ToPitch(index switch { 9 => 3, 10 => 5, _ => 0 });
        star._collected.Add(() =>
        {
            note.PlayOnce(pitch: pitch);
            lastSparkles.EmitAt(star.Transform.Position, 8);
        });
        // The collider, the touch and the layer belong to this outer object; the drawn star is its
        // child, so StarScale doesn't change the radius in which it is caught.
        figure.Add($"Star {index}", at: places.Part($"star-{index}").Transform.LocalPosition,
            star,
            new CircleCollider { Radius = 1, IsTrigger = true },
            new CornerTouchFilter(),
            new TouchReaction { _reaction = star.Touch },
            PictureStar.Draw(StarScale)).Layer = Layers.SkyLife;
        return star;
    }
}
