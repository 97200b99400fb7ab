/*
 * Makes a find for the sand: a picture with two moods, a box that feels boats, and bubbles. While
 * a boat is in the box, the detector holds the bool of the animator, which goes from swaying to
 * stirring and back once the bool drops. A touch plays the same stirring. The clips and the
 * machine are static and serve all finds, while Make gives each one its own animator, emitter and
 * detector.
 */
using Playhouse.Gameplay;

namespace Playhouse.Games.Boats;

/// <summary>What lies and grows on the sand. It stirs while a boat passes above, and answers a finger.</summary>
internal static class SeaFinds
{
    /// <summary>
    /// The machine and the detector meet only through this name, so both have to use it.
    /// </summary>
    private const string Stirred = "isStirred";

    /// <summary>From the sand up to the boats, so that one above it is felt.</summary>
    private static readonly Vector2 _feels = (3, 5);

    /// <summary>
    /// The single keys for lid and cover hold them shut. They let the blend back from _stirs, which
    /// opens both, close them again.
    /// </summary>
    private static readonly Clip _sways = new("sways", 8,
        Clip.Turn("leaf*", Clip.ToAndFro(8, 3, -5, 5)),
        Clip.Turn("stem*", Clip.ToAndFro(8, 2, -4, 4)),
        Clip.Turn("tuft*", Clip.ToAndFro(8, 3, -4, 4)),
        Clip.Turn("lid", (0, 0)),
        Clip.Lift("cover", (0, 0)),
        Clip.Fade("glow", Clip.ToAndFro(8, 4, 0.2f, 0.5f)),
        Clip.Fade("sparkles", Clip.ToAndFro(8, 8, 0.3f, 1)),
        Clip.Move("pupil*", (0, 0, 0), (2, 0, 0), (2.3f, 0.06f, 0), (4, 0.06f, 0), (4.3f, -0.06f, 0.02f), (6, -0.06f, 0.02f), (6.3f, 0, 0)),
        Clip.Turn("arm*", Clip.ToAndFro(8, 2, -3, 3)))
    { Loops = true, Spreads = true };

    /// <summary>
    /// The same parts as at rest, but wilder: a leaf swings 12 to each side instead of 5, and in
    /// 0.8 seconds instead of about 2.7. The arms have opposite signs, so that they rise as mirror
    /// images.
    /// </summary>
    private static readonly Clip _stirs = new("stirs", 2.4f,
        Clip.Turn("leaf*", Clip.ToAndFro(2.4f, 3, -12, 12)),
        Clip.Turn("stem*", Clip.ToAndFro(2.4f, 3, -9, 9)),
        Clip.Turn("tuft*", Clip.ToAndFro(2.4f, 3, -9, 9)),
        Clip.Turn("lid", (0, 0), (0.4f, 24), (1.2f, 20), (2.4f, 24)),
        Clip.Lift("cover", (0, 0), (0.4f, 0.34f), (1.2f, 0.28f), (2.4f, 0.34f)),
        Clip.Fade("glow", (0, 0.5f), (0.4f, 1)),
        Clip.Scale("sparkles", Clip.ToAndFro(2.4f, 3, 1, 1.15f)),
        Clip.Move("pupil*", (0, 0, 0), (0.3f, 0, 0.07f)),
        Clip.Turn("arm-left", Clip.ToAndFro(2.4f, 4, -8, 30)),
        Clip.Turn("arm-right", Clip.ToAndFro(2.4f, 4, 8, -30)))
    { Loops = true };

    private static readonly AnimatorMachine _machine = new()
    {
        Parameters = [Parameter.Bool(Stirred)],
        States =
        [
            new("Rests", _sways) { Transitions = [new("Stirs", Stirred) { Blend = 0.3f }] },
            new("Stirs", _stirs) { Transitions = [new("Rests", "!" + Stirred) { After = 1, Blend = 0.6f }] },
        ],
    };

    /// <param name="size">Of the drawing's own.</param>
    public static SceneObject Make(string drawing, string sound, float size)
    {
        var picture = Content.Figure(drawing, size);
        picture.LitBySky().Add(new SortingGroup { Order = SeaOrders.Finds });
        var animator = picture.Add(new Animator(_machine) { KeepsState = true });
        // A touch names the state itself and leaves the bool alone, so without a boat above the
        // machine finds its own way back to Rests.
        picture.Ticklish("Stirs", sound).Add(new YieldsCorner());
        var bubbles = Bubbles();
        // The box stands on the sand, from 0 to 5 in height and 1.5 to each side. It doesn't
        // follow the size, which changes the drawing alone.
        return new SceneObject(drawing, picture, new SceneObject("Bubbles", bubbles),
            new BoxCollider { Size = _feels, Offset = (0, _feels.Y / 2), IsTrigger = true },
            new BoatCollisionDetector { _animator = animator, parameterName = Stirred, _particles = [bubbles] });
    }

    private static ParticleEmitter Bubbles() => new()
    {
        Sprites = [Content.Art("bubble-small")],
        Order = SeaOrders.Finds + 1,
        Shape = new BoxShape { Size = (1.6f, 0.4f) },
        Rate = 5,
        Life = (1.2f, 2),
        Size = (0.2f, 0.6f),
        Velocity = ((-0.2f, 0.2f), (0.7f, 1.3f)),
        ColorOverLife = new Gradient { Alphas = [(0, 0), (0.15f, 1), (0.8f, 0.9f), (1, 0)] },
    };
}
