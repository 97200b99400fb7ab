/*
 * Builds a pair of gates that carry the plane from one to the other, with a comet of stars for the
 * journey. One `Portal` ties them together: each gate's `PortalTrigger` points to it, and it holds
 * both triggers and their colliders. `Moves` gives both gates the same states, with the swirl
 * turning in opposite directions. "Hit" belongs to the gate that swallows the plane and "Out" to
 * the one that releases it, and their clips call the trigger back for the sounds.
 */
using Playhouse.Core;
using Playhouse.Gameplay;
using static Playhouse.Games.Planes.SkyClipBuilder;
using static Stage.Clip;

namespace Playhouse.Games.Planes;

/// <summary>A golden gate on the plane's way, and a violet one far above or below it, each with its keeper.</summary>
internal static class MagicGates
{
    private const string Greeting = "Greets";
    private const float Scale = 1.3f;

    /// <summary>The size of the area that catches the plane, in units of the drawing.</summary>
    private static readonly Vector2 _opening = (0.7f, 3);

    /// <summary>
    /// Whole turns only: each clip's swirl ends on a multiple of 360, the same picture as 0. At
    /// "Hit", -360 * 4 gives -1440 degrees, so "Rest" follows without a jump.
    /// </summary>
    private static readonly AnimatorMachine _golden = Moves(round: -360);
    private static readonly AnimatorMachine _violet = Moves(round: 360);

    public static Encounter Friend => new("meet-portal", Make) { Folder = "planes/surprises" };

    private static SceneObject Make()
    {
        var comet = Sparkle.Stars();
        comet.RatePerUnit = 4;
        comet.Rate = 20;
        comet.Size = (0.8f, 2);
        comet.Speed = (0.5f, 2.5f);
        comet.MaxCount = 250;
        comet.Order = SkyThing.Behind + 1;
        // Has to exist before the gates, which keep a reference to it. Its own four fields can
        // only be filled once they are made.
        var portal = new Portal { _comet = comet };
        portal.triggerA = MakeGate(portal, "magic-gate-a", _golden, "A");
        portal.triggerB = MakeGate(portal, "magic-gate-b", _violet, "B");
        portal.portalA = portal.triggerA.Get<Collider>()!;
        portal.portalB = portal.triggerB.Get<Collider>()!;
        return new SceneObject("Portal", portal.triggerA.SceneObject, portal.triggerB.SceneObject, new SceneObject("Comet", comet), portal);
    }

    private static PortalTrigger MakeGate(Portal portal, string drawing, AnimatorMachine machine, string tag)
    {
        var gate = Content.Figure(drawing, Scale);
        gate.Layer = Layers.SkyLife;
        gate.Add(new SortingGroup { Order = SkyThing.Behind });
        // The front of the frame is drawn before the plane and the rest behind it, so that the
        // plane seems to fly through the ring.
        gate.Get<Figure>()!.Part("front").Add(new SortingGroup { Order = SkyThing.Before, SortsAtRoot = true });
        // The gate's scale of 1.3 applies to this as well: 0.7 by 3 becomes about 0.9 by 3.9
        // units.
        gate.Add(new BoxCollider { Size = _opening, IsTrigger = true });
        gate.WatchPilot();
        var animator = gate.Add(new Animator(machine));
        var keeper = gate.Get<Figure>()!.Part("keeper");
        keeper.Add(new CornerTouchFilter());
        keeper.Add(new TouchReaction { _sound = Content.Sound("gate-keeper"), _reaction = () => animator.Set(Greeting) });
        // The order of the sounds counts, as the clips ask for them by index: 0 when the plane
        // goes in, 1 when it comes out.
        return gate.Add(new PortalTrigger
        {
            _portal = portal,
            portalTag = tag,
            animator = animator,
            _sounds = [Content.Sound("gate-in"), Content.Sound("gate-out")],
        });
    }

    /// <param name="round">Of the swirl, in degrees.</param>
    private static AnimatorMachine Moves(float round) => AnimatorMachine.Reactions(
        new("Rest", Rest(6, Bobs(6, 0.1f), Turn("swirl", Key.Linear(0, 0), Key.Linear(6, round)),
            Scale("swirl", ToAndFro(6, 3, 1, 1.05f)), Sways("keeper", 3, 3), Blinks(2.2f, "eye-*"), Blinks(4.9f, "eye-*"))),
        new MachineState("Hit", new Clip("swallows", 1.4f,
        [
            Call<PortalTrigger>(0, static gate => gate.PlaySound(0)),
            Turn("swirl", (0, 0), (1.1f, round * 4), (1.4f, round * 4)),
            Scale(Middle, (0, 1), (0.15f, 1.12f), (0.8f, 1.04f), (1, 0.88f), (1.2f, 1.05f), (1.4f, 1)),
            .. Hops(0.1f),
        ])),
        // The traveler is two seconds away.
        new MachineState("Out", new Clip("lets out", 3.4f,
        [
            Call<PortalTrigger>(2, static gate => gate.PlaySound(1)),
            Turn("swirl", (0, 0), (2, round * -4), (3.4f, round * -6)),
            Scale(Middle, [.. ToAndFro(1.8f, 6, 1, 1.04f), (2, 0.9f), (2.2f, 1.16f), (2.5f, 0.98f), (2.8f, 1)]),
            .. Hops(2.1f),
        ])),
        new MachineState(Greeting, new Clip("greets", 1.2f, Hops(0))));

    /// <summary>The keeper is beside itself with joy.</summary>
    private static ClipItem[] Hops(float at) =>
    [
        Lift("keeper", (at, 0), (at + 0.15f, 0.35f), (at + 0.32f, 0), (at + 0.46f, 0.25f), (at + 0.62f, 0)),
        Turn("keeper", (at, 0), (at + 0.15f, 10), (at + 0.4f, -10), (at + 0.7f, 6), (at + 1, 0)),
        Lift("hat", (at, 0), (at + 0.22f, 0.4f), (at + 0.5f, 0)),
        Show("mouth", (at, "open"), (at + 1, null)),
    ];
}
