/*
 * Builds an octopus that holds a diamond, offers it while a boat is near, and cheers when it is
 * dragged away. The animator is steered by a bool for the offer and by two triggers for giggling
 * and cheering. Whether the diamond is still held is asked of OctopusDiamond both when a boat
 * enters and when the diamond is dragged, so no second flag is kept here.
 */
using static Stage.Clip;

namespace Playhouse.Games.Boats;

/// <summary>An octopus who holds up a diamond for whoever wants it.</summary>
internal static class TreasureOctopus
{
    private const float Size = 0.72f;
    private const string IsOffering = "IsOffering";
    private const string Giggles = "Giggles";
    private const string Cheers = "Cheers";

    private static readonly Vector2 _place = (0, -3.9f);

    /// <summary>
    /// Shared by the clips "floats" and "offers". Both last 4 seconds, as these swings do, so the
    /// arms come round evenly in each loop; a clip of another length would cut them off. It must
    /// stand above _machine, whose initializer spreads it.
    /// </summary>
    private static readonly ClipItem[] _drift =
    [
        Turn("arm-a", ToAndFro(4, 2, -10, 8)),
        Turn("arm-b", ToAndFro(4, 2, 10, -8)),
        Turn("arm-c", ToAndFro(4, 2, -6, 6)),
    ];

    /// <summary>
    /// Giggles and Cheers interrupt any state and then lead to Floats, never straight to Offers. If
    /// IsOffering is still true after a giggle, the transition from Floats takes the octopus back
    /// to its offer.
    /// </summary>
    private static readonly AnimatorMachine _machine = new()
    {
        Parameters = [Parameter.Bool(IsOffering), Parameter.Trigger(Giggles), Parameter.Trigger(Cheers)],
        States =
        [
            new("Floats", new Clip("floats", 4,
            [
                .. _drift,
                Lift(Middle, ToAndFro(4, 1, -0.06f, 0.06f)),
                Turn("arm-hold-left", ToAndFro(4, 1, -3, 3)),
                Turn("arm-hold-right", ToAndFro(4, 1, 3, -3)),
                Show("lids", (2.6f, "closed"), (2.74f, null)),
            ]) { Loops = true, StaggersStart = true }) { Transitions = [new("Offers", IsOffering) { Blend = 0.3f }] },
            new("Offers", new Clip("offers", 4,
            [
                .. _drift,
                Lift(Middle, ToAndFro(4, 4, 0, 0.28f)),
                Lift("treasure", ToAndFro(4, 4, 0, 0.22f)),
                Turn("arm-hold-left", ToAndFro(4, 4, -4, 7)),
                Turn("arm-hold-right", ToAndFro(4, 4, 4, -7)),
                Show("mouth", (0, "open")),
            ]) { Loops = true }) { Transitions = [new("Floats", "!" + IsOffering) { Blend = 0.4f }] },
            new(Giggles, new Clip("giggles", 1.3f,
                Stretch(Middle, (0, 1), (0.1f, 0.86f), (0.28f, 1.1f), (0.5f, 0.95f), (0.7f, 1.03f), (1, 1)),
                Turn("head", ToAndFro(1.2f, 4, -7, 7)),
                Turn("arm-a", ToAndFro(1.2f, 4, -22, 16)),
                Turn("arm-b", ToAndFro(1.2f, 4, 22, -16)),
                Turn("arm-hold-left", ToAndFro(1.2f, 4, 0, 10)),
                Turn("arm-hold-right", ToAndFro(1.2f, 4, 0, -10)),
                Show("lids", (0, "happy"), (1.2f, null)),
                Show("mouth", (0, "open"), (1.2f, null)))) { Transitions = [new("Floats")] },
            new(Cheers, new Clip("cheers", 2.2f,
                Lift(Middle, ToAndFro(2, 4, 0, 0.3f)),
                Turn("arm-hold-left", ToAndFro(2, 5, 10, 34)),
                Turn("arm-hold-right", ToAndFro(2, 5, -10, -34)),
                Turn("arm-a", ToAndFro(2, 4, -20, 12)),
                Turn("arm-b", ToAndFro(2, 4, 20, -12)),
                Show("lids", (0, "happy"), (2, null)),
                Show("mouth", (0, "open"), (2, null)))) { Transitions = [new("Floats")] },
        ],
        FromAny = [new(Cheers, Cheers), new(Giggles, Giggles)],
    };

    public static Template AsTemplate() => new("Octopus", Make);

    private static SceneObject Make()
    {
        var octopus = DeepAnimal.Place("Octopus");
        var figure = Content.Figure("octopus", Size);
        var animator = DeepAnimal.AddTo(octopus, _place, figure, _machine, "octopus-giggle", static octopus => octopus.Set(Giggles));
        var joy = octopus.Add(new SoundSource { Clip = Content.Sound("octopus-tada") });
        // The diamond is put on the part "treasure", which the offering clip lifts, so it rises
        // with the arms for as long as it hangs there.
        var diamond = HeldThing.Put("octopus-diamond", figure, "treasure");
        var owned = diamond.Add(new OctopusDiamond());
        diamond.Get<ObjectDrag>()!._onDrag.Add(() =>
        {
            // A diamond that is no longer held can still be dragged, and then there is nothing to
            // let go of or to cheer about.
            if (!owned.IsHeld)
                return;
            // It moves from the figure to the parent of the octopus, and so no longer follows the
            // clips. Its body stops being kinematic, which leaves its movement to the physics.
            owned.SetParent(octopus.Transform.Parent!);
            owned.SetRigidBody2DIsKinematic(false);
            owned.Deactivate();
            animator.Set(Cheers);
            joy.Play();
        });
        var sensor = DeepAnimal.AddSensor(octopus, width: 6);
        var call = octopus.Add("Call", new SoundSource { Clip = Content.Sound("octopus-plop"), Volume = 0.7f }).Get<SoundSource>()!;
        sensor._onBoatEnter.Add(() =>
        {
            // Once the diamond is gone, a boat still hears the plop, but the bool stays false and
            // no offer is made.
            animator.Set(IsOffering, owned.IsHeld);
            call.Play();
        });
        // IsOffering is a bool and not a trigger, so it holds until it is cleared here; without
        // this the octopus would go on offering after the boat has left.
        sensor._onBoatExit.Add(() => animator.Set(IsOffering, false));
        return octopus;
    }
}
