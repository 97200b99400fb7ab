/*
 * Builds the teapot, the snail and the fish, each from a drawing, an animator machine, a particle
 * shower and two places. Make lays a pale promise of the picture, its soft shape and dotted
 * outline, beside the real drawing in one view and sets eight stars on the drawing's marked parts.
 * Each star reports to the view's TrickController, which holds the animator, the shower and the
 * notes. Once the picture is whole, the promise is revealed and Celebrate sends the view to fly
 * beside the plane.
 */
using Playhouse.Gameplay;
using Playhouse.Games.Garage;
using static Playhouse.Games.Planes.SkyClipBuilder;
using static Playhouse.Games.Planes.StarPictures;
using static Stage.Clip;

namespace Playhouse.Games.Planes;

/// <summary>Pictures of eight stars that are caught in any order, and do something funny once they are whole.</summary>
internal static class StarTricks
{
    /// <summary>
    /// Each drawing needs the parts "star-1" to "star-8", and PictureStar has eight notes, one for
    /// each star.
    /// </summary>
    private const int Stars = 8;
    private const float StarScale = 1.15f;

    /// <summary>It tips over and pours stardust on the pilot.</summary>
    public static SceneObject Teapot() => Make("star-teapot", _pours, Stardust(), from: (-5.4f, -1), beside: (2.8f, 2.2f));

    /// <summary>It peeks out of its house.</summary>
    public static SceneObject Snail() => Make("star-snail", _peeks, Twinkles(), from: (3.6f, 2.9f), beside: (-1.2f, 2.3f));

    /// <summary>It blows bubbles.</summary>
    public static SceneObject Fish() => Make("star-fish", _blows, Bubbles(), from: (3.4f, -0.1f), beside: (-2.9f, 2.3f));

    /// <summary>
    /// Timed with Stardust: the pot is tipped at 0.8 and still at 36 degrees at 3.2, while the dust
    /// comes from 0.75 to 3.35. Change one and the other has to follow, or dust falls from an
    /// upright pot.
    /// </summary>
    private static readonly AnimatorMachine _pours = Moves(
        Rest(4, Sways("pot", 4, 2), Blinks(1.4f)),
        new Clip("pours", Seconds,
            Turn("pot",
                (0, 0), (0.35f, -12), (0.8f, 34), (1.2f, 30), (1.6f, 37), (2, 30), (2.4f, 37), (2.8f, 30), (3.2f, 36), (3.7f, -8),
                (4.1f, 3), (4.4f, 0)),
            Lift("lid",
                (0.3f, 0), (0.6f, 0.5f), (0.9f, 0.1f), (1.2f, 0.3f), (1.5f, 0.05f), (1.9f, 0.3f), (2.3f, 0.05f), (2.7f, 0.3f), (3.2f, 0),
                (3.8f, 0.4f), (4.1f, 0)),
            Turn("lid", (0.3f, 0), (0.6f, 14), (1.2f, -10), (1.9f, 10), (2.7f, -8), (3.2f, 0)),
            Show("eyes", (0.7f, "glad"), (3.4f, null)),
            Cheers(4.2f),
            Sounds(0.7f, "teapot-pours"))
        { StaysAtEnd = true });

    /// <summary>
    /// The head stays drawn in at 0.55 until 1.35 while the pupils look to both sides, then springs
    /// out to 1.14 at 1.6. The hello at 1.4 falls into that move, and the stalks stir only after
    /// it.
    /// </summary>
    private static readonly AnimatorMachine _peeks = Moves(
        Rest(4, Sways("shell", 4, 1.5f)),
        new Clip("peeks", Seconds,
            // Only the eyes look out for a second.
            Scale("head", (0, 1), (0.2f, 1.08f), (0.4f, 0.55f), (1.35f, 0.55f), (1.6f, 1.14f), (1.85f, 1)),
            Turn("shell", (0, 0), (0.4f, 5), (0.6f, -4), (0.8f, 0), (1.35f, 0), (1.6f, 6), (2, 0), (4.1f, 0), (4.35f, 4), (4.6f, 0)),
            Turn("stalk-left", (1.6f, 0), (2, 14), (2.6f, -8), (3.1f, 12), (3.6f, 0)),
            Turn("stalk-right", (1.6f, 0), (2, -12), (2.6f, 10), (3.1f, -12), (3.6f, 0)),
            Move("pupil-*",
                (0.4f, 0, 0), (0.6f, -0.12f, 0), (0.85f, -0.12f, 0), (1, 0.12f, 0), (1.25f, 0.12f, 0), (1.6f, 0, 0), (2.1f, 0.09f, -0.12f),
                (2.8f, -0.12f, -0.1f), (3.5f, 0.1f, -0.12f), (4, 0, 0)),
            Cheers(4.2f),
            Sounds(0.2f, "snail-peeks"),
            Sounds(1.4f, "snail-hello"))
        { StaysAtEnd = true });

    /// <summary>
    /// The mouth blows from 0.2 to 4.2, which encloses the bubbles, given off from 0.4 to 4.
    /// </summary>
    private static readonly AnimatorMachine _blows = Moves(
        Rest(3, Sways("tail", 1.5f, 9), Sways("fin", 3, 10), Bobs(3, 0.12f), Blinks(1.2f, "eye")),
        new Clip("blows", Seconds,
            Turn("tail", ToAndFro(Seconds, 9, -18, 18)),
            Turn("fin", ToAndFro(Seconds, 7, -24, 20)),
            Turn("fish", (0, 0), (0.4f, 10), (1.2f, -4), (2, 9), (2.8f, -4), (3.6f, 8), (4.4f, 0)),
            Stretch("fish",
                (0, 1), (0.35f, 1.08f), (0.6f, 0.96f), (1.2f, 1.07f), (1.5f, 0.96f), (2, 1.07f), (2.4f, 0.96f), (3, 1.07f),
                (3.4f, 0.96f), (4.2f, 1)),
            Show("mouth", (0.2f, "blow"), (4.2f, null)),
            Scale("mouth*", ToAndFro(Seconds, 7, 0.8f, 1.25f)),
            Sounds(0.35f, "fish-bubbles"))
        { StaysAtEnd = true });

    /// <summary>
    /// The trick's state is named Complete, the same name that StarFigures sets on its animators.
    /// </summary>
    private static AnimatorMachine Moves(Clip rest, Clip trick) =>
        AnimatorMachine.Reactions(new("Rest", rest), new MachineState(Complete, trick));

    /// <summary>
    /// Here from is the place of the shower within the view, such as the spout, while beside is
    /// where the whole view flies, seen from the pilot's face.
    /// </summary>
    private static SceneObject Make(string drawing, AnimatorMachine machine, ParticleEmitter shower, Vector2 from, Vector2 beside)
    {
        var picture = Content.Figure(drawing);
        picture.Add(new Animator(machine));
        // A second renderer of the same shape as in the promise below, so that the fade can change
        // the glow's colour and leave the pale shape as it is.
        var glow = StarShape.Of(drawing);
        var ring = new LineRenderer { Width = 0.08f, Order = -1 };
        // StarShape.Dots builds a new renderer at each reading. It is kept here because the one
        // added to the promise must be the one that gets its points below.
        var dots = StarShape.Dots;
        var promise = new SceneObject("Promise");
        promise.Add("Shape", StarShape.Of(drawing));
        promise.Add("Glow", glow);
        promise.Add("Dots", dots);
        promise.Add("Ring", ring);
        var promised = new StarPicturePreview { _picture = picture.Get<Figure>()!, _promise = promise };
        var fade = new ConstelationFadeController
        {
            _spriteRenderers = [glow],
            _lineRenderers = [ring],
            _startColor = Color.Parse("#fff6d0").WithAlpha(0),
        };
        var trick = new TrickController
        {
            _constelationFadeController = fade,
            _shapeAnimator = picture.Get<Animator>(),
            _finalParticles = [shower],
            _notes = PictureStar.LoadNotes(),
        };
        var view = new SceneObject(drawing, fade, trick, promised, promise, picture);
        view.Add("Shower", at: from, shower);
        for (var i = 1; i <= Stars; i++)
            trick._stars.Add(AddStar(view, trick, at: promised._picture.Part($"star-{i}").Transform.LocalPosition));
        // The first star is appended again to close the outline, so eight stars give nine points.
        // The stars must have been added by now.
        dots.Points = ring.Points = [.. trick._stars.Append(trick._stars[0]).Select(static star => star.Transform.LocalPosition)];
        trick._isWhole.Add(promised.Reveal);
        // Celebrate looks for the PlaneEscort above the view only when it is called, so the view
        // can be built before it has a parent. Without an escort or a plane, only the sound and
        // the laugh remain.
        trick._isWhole.Add(() => Celebrate(view, beside));
        return view;
    }

    /// <summary>
    /// The controller gets the inner picture as its star, apart from the place that carries the
    /// collider. The sparkles are a child of the place too, so hiding the picture doesn't hide
    /// them.
    /// </summary>
    private static StarController AddStar(SceneObject view, TrickController trick, Vector3 at)
    {
        var picture = new SceneObject("Picture", PictureStar.Draw(StarScale));
        var sparkles = Sparkles(12);
        var star = new StarController { _trickController = trick, star = picture, particle = sparkles };
        var place = view.Add("Star", at,
            star,
            new CircleCollider { Radius = 1.3f, IsTrigger = true },
            new Sound(),
            new CornerTouchFilter(),
            new TouchReaction { _reaction = star.InteractionAnimation },
            picture);
        place.Layer = Layers.SkyLife;
        place.Add("Sparkles", sparkles);
        return star;
    }

    /// <summary>
    /// 46 a second for 2.6 seconds makes about 120 grains, below the 140 that Shower allows. A
    /// higher rate or longer life could reach that limit.
    /// </summary>
    private static ParticleEmitter Stardust()
    {
        var dust = Shower(from: 0.75f, seconds: 2.6f);
        dust.Rate = 46;
        dust.Shape = new RoundShape { Size = (0.5f, 0.3f) };
        dust.Life = (1.1f, 1.6f);
        dust.Size = (0.7f, 1.6f);
        dust.Speed = (0.2f, 1.2f);
        dust.Force = (0, -7);
        dust.Spin = (-160, 160);
        dust.StartColor = Bursts.RandomPartyColors;
        dust.SizeOverLife = new Curve((0, 0.6f), (0.3f, 1), (1, 0.3f));
        return dust;
    }

    /// <summary>
    /// They start at 1.9, after the head has come out. Size begins and ends at 0, so none pops in
    /// or out.
    /// </summary>
    private static ParticleEmitter Twinkles()
    {
        var twinkles = Shower(from: 1.9f, seconds: 2);
        twinkles.Rate = 7;
        twinkles.Shape = new RoundShape { Size = (3, 0.5f) };
        twinkles.Life = (1, 1.6f);
        twinkles.Size = (0.8f, 1.5f);
        twinkles.Force = (0, 2.4f);
        twinkles.SizeOverLife = new Curve((0, 0), (0.2f, 1), (0.8f, 1), (1, 0));
        return twinkles;
    }

    /// <summary>
    /// Replaces the sprites set by Shower. A bubble shrinks to nothing in the last 7 percent of its
    /// life, about 0.14 of 2 seconds, which looks like bursting.
    /// </summary>
    private static ParticleEmitter Bubbles()
    {
        var bubbles = Shower(from: 0.4f, seconds: 3.6f);
        bubbles.Sprites = [Content.Art("light-bubble")];
        bubbles.Rate = 9;
        bubbles.Shape = new RoundShape { Size = (0.2f, 0.2f) };
        bubbles.Life = (1.6f, 2.4f);
        bubbles.Size = (0.5f, 1.5f);
        bubbles.Speed = (0.2f, 1.4f);
        bubbles.Velocity = new MotionOverLife { X = 3 };
        bubbles.Force = (0, 1.6f);
        bubbles.SizeOverLife = new Curve((0, 0.2f), (0.25f, 1), (0.93f, 1.1f), (1, 0));
        return bubbles;
    }
}
