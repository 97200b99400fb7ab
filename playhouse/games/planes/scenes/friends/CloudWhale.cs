/*
 * Puts a whale below the plane's way, with a fountain whose trigger box reaches from the whale to
 * above that way. The parts work through shared objects: the fountain holds the lift, the lift
 * holds the spray, and the column of water runs between the same blowhole and crown that the
 * fountain uses. A touch and a lifted plane lead to the same greeting.
 */
using Playhouse.Gameplay;
using static Playhouse.Games.Planes.SkyClipBuilder;
using static Stage.Clip;

namespace Playhouse.Games.Planes;

/// <summary>A whale in a cloud, whose fountain lifts the plane.</summary>
internal static class CloudWhale
{
    private const string Greeting = "Greets";

    /// <summary>How far the whale's middle is below the plane's way, in units.</summary>
    private const float Depth = 3.2f;

    /// <summary>
    /// Height of the fountain's top above the plane's way. Together with Depth it sets the trigger
    /// box: its middle is at (4.5 - 3.2) / 2 = 0.65 and its height is 9.7, so it reaches from -4.2
    /// to 5.5.
    /// </summary>
    private const float Top = 4.5f;

    private static readonly AnimatorMachine _machine = AnimatorMachine.Reactions(
        new("Rest", Rest(6, Bobs(6, 0.08f), Sways("tail", 3, 9), Sways("fin", 3, 8, 0.3f),
            Move("duck", ToAndFro(6, 2, (-0.05f, 0), (0.08f, 0.05f))), Blinks(2.5f, "eye"), Blinks(5.1f, "eye"))),
        new MachineState(Greeting, new Clip("greets", 1.8f, Cheers(1.7f), Squeezes(Middle), Shakes("tail", 26), Shakes("fin", -30))));

    public static Encounter Friend => new("meet-whale", Make) { RoomBelow = Depth + 1.7f };

    private static SceneObject Make()
    {
        var root = new SceneObject("Whale");
        var whale = Content.Figure("sky-whale");
        whale.Add(new SortingGroup { Order = SkyThing.Behind });
        var animator = whale.Add(new Animator(_machine));
        whale.WatchPilot();
        whale.Add(new CornerTouchFilter());
        whale.WithTouchReaction(Greeting, "whale-hum");
        root.Add(whale, at: (0, -Depth));

        // Doesn't play by itself; the lift below gets it.
        var spray = new ParticleEmitter
        {
            Sprites = [Content.Art("whale-drop")],
            PlayOnEnable = false,
            Order = SkyThing.Before,
            Shape = new BoxShape { Size = (1.6f, 0.4f) },
            Rate = 40,
            Life = (0.5f, 0.9f),
            Size = (0.5f, 1.1f),
            Velocity = (0, (1, 5)),
            Force = (0, -12),
            SizeOverLife = Curve.Line((0, 1), (1, 0.5f)),
        };
        var lift = new WhalePlane { _particle = spray, _topFountain = root.Add("Top", at: (0, Top)).Transform };
        root.Add("Spray", spray);
        root.Add(lift);

        var fountain = new Fountain
        {
            _whale = lift,
            _blowhole = whale.Get<Figure>()!.Part("fountain").Transform,
            _crown = root.Add("Crown", new SpriteRenderer { Sprite = Content.Art("whale-crown"), Order = SkyThing.Before }).Transform,
            _sound = Content.Sound("whale-fountain"),
        };
        fountain._lifted.Add(() => animator.Set(Greeting));
        // From the whale's belly up to where the plane is let go.
        root.Add("Fountain", at: (0, (Top - Depth) / 2), fountain, new BoxCollider { Size = (1.8f, Top + Depth + 2), IsTrigger = true })
            .Layer = Layers.SkyLife;
        // One order behind the whale, so that the column seems to rise from its back.
        root.Add("Water", new Column { _foot = fountain._blowhole, _top = fountain._crown, _flow = 5 },
            new SpriteRenderer { Sprite = Content.Art("whale-water"), Mode = SpriteMode.Tiled, Order = SkyThing.Behind - 1 });
        return root;
    }
}
