/*
 * Builds a moon whose moves are one state machine: hidden, rising, asleep, awake and setting. The
 * bool "appear" leads it up and down, while a touch jumps straight to "Wakes", which no transition
 * leads to. The clips find what they move by name, so the figure and its parts must be called as
 * the clips expect. The table of states is shared, but Make gives each moon an animator of its
 * own.
 */
using Playhouse.Gameplay;

namespace Playhouse.Games.Boats;

/// <summary>A moon that rises out of the sea and sleeps in the sky. A touch wakes it for a moment.</summary>
internal static class RisingMoon
{
    private const string Picture = "Picture";

    /// <summary>How far below its place in the sky it is hidden in the sea.</summary>
    private const float Depth = -7;

    /// <summary>
    /// Length of both clips and time of their last key, so the moon arrives just as the clip ends:
    /// 7 units in 6 seconds.
    /// </summary>
    private const float RiseSeconds = 6;

    /// <summary>
    /// Only "Wakes" pays no heed to "appear": if that turns false meanwhile, the moon goes back to
    /// "Sleeps" first and sets from there. "Hidden" and "Rises" meet at the same depth of -7, as do
    /// "Sets" and "Hidden", so those steps need no blend.
    /// </summary>
    private static readonly AnimatorMachine _machine = new()
    {
        Parameters = [Parameter.Bool("appear")],
        States =
        [
            new("Hidden", new Clip("hidden", 1, Clip.Switch(Picture, (0, false)), Clip.Lift(Picture, (0, Depth))))
            { Transitions = [new("Rises", "appear") { Blend = 0 }] },
            new("Rises", new Clip("rises", RiseSeconds, Clip.Switch(Picture, (0, true)), Clip.Lift(Picture, (0, Depth), (RiseSeconds, 0))))
            { Transitions = [new("Sets", "!appear"), new("Sleeps")] },
            new("Sleeps", new Clip("sleeps", 6,
                Clip.Turn("tip", Clip.ToAndFro(6, 2, -12, 14)),
                Clip.Scale("halo", Clip.ToAndFro(6, 2, 1, 1.08f)),
                Clip.Lift(Picture, Clip.ToAndFro(6, 1, 0, 0.12f))) { Loops = true })
            { Transitions = [new("Sets", "!appear")] },
            new("Wakes", new Clip("wakes", 2.6f,
                Clip.Show("eyes", (0, "open"), (2.2f, "closed")),
                Clip.Show("mouth", (0.1f, "open"), (1.3f, "smile")),
                Clip.Turn("tip", Clip.ToAndFro(2, 4, -25, 25)),
                Clip.Scale("halo", (0, 1), (0.3f, 1.2f), (2.6f, 1)),
                Clip.Turn(Picture, (0, 0), (0.25f, 9), (0.7f, -7), (1.2f, 5), (1.7f, -2), (2.2f, 0)))) { Transitions = [new("Sleeps")] },
            new("Sets", new Clip("sets", RiseSeconds, Clip.Lift(Picture, (0, 0), (RiseSeconds, Depth))))
            { Transitions = [new("Hidden") { Blend = 0 }, new("Rises", "appear")] },
        ],
    };

    public static SceneObject Make()
    {
        var animator = new Animator(_machine);
        var moon = new SceneObject("Moon", new SortingGroup { Order = SeaSortingOrders.Sun }, new MoonController());
        var picture = moon.Add("Place", new OpenSkyPosition()).Add(Content.Figure("sea-moon"));
        // The clips look for this name below the moon, which carries the animator.
        picture.Name = Picture;
        picture.Add(new CornerTouchFilter());
        picture.Add(new TouchReaction
        {
            _reaction = () => animator.PlayFrom("Wakes", 0, blend: 0.06f),
            _sound = Content.Sound("moon-yawn"),
        });
        moon.Add(animator);
        return moon;
    }
}
