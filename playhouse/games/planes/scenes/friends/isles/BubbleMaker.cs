/*
 * Builds the encounter in which a plane enters one end of a machine and comes out of the other in
 * a soap bubble. Make hangs the machine's picture, its isle, four marker points and one bubble
 * under a single root, then hands them to a BubbleMachine, which runs the passage. Two trigger
 * boxes at the mouths point back to that same BubbleMachine, so it can be reached from either
 * side. The picture and the bubble have separate animators, and both answer a touch with the state
 * named by Greeting.
 */
using Playhouse.Gameplay;
using static Playhouse.Games.Planes.SkyClipBuilder;
using static Stage.Clip;

namespace Playhouse.Games.Planes;

/// <summary>The machine that wraps planes in soap bubbles, on its isle.</summary>
internal static class BubbleMaker
{
    /// <summary>
    /// Names a state in both animator machines and is also passed to WithTouchReaction for the
    /// machine and for the bubble's skin, so these uses have to stay the same word.
    /// </summary>
    private const string Greeting = "Greets";

    /// <summary>From the middle of its tunnel down to its foot.</summary>
    private const float Foot = 1.8f;

    // From the middle: where a plane is felt, where it has vanished, and where it comes out.
    private const float Mouth = 2.7f;
    /// <summary>
    /// Must stay smaller than Mouth, and Mouth smaller than Beyond. A mouth's box is 0.8 wide, so
    /// it spans 2.3 to 3.1; a plane vanishes at 1.2, past the box, and comes out at 4.4, which is
    /// 1.3 clear of it.
    /// </summary>
    private const float Inside = 1.2f;
    private const float Beyond = 4.4f;

    /// <summary>
    /// The wheel's turns are whole ones (-360 in Rest and the greeting, -1080 in Pumps), so it ends
    /// in the pose it began in and doesn't jump when states change. Right and Left differ only in
    /// the sign of the lean.
    /// </summary>
    private static readonly AnimatorMachine _machine = AnimatorMachine.Reactions(
        new("Rest", Rest(5, Turn("wheel", Key.Linear(0, 0), Key.Linear(5, -360)), Stretch("bellows", ToAndFro(5, 5, 1, 0.86f)),
            Stretch("pipe-*", ToAndFro(5, 5, 1, 1.05f)), Lift("foam", ToAndFro(5, 4, 0, 0.05f)),
            Blinks(1.8f, "eye-*"), Blinks(4.2f, "eye-*"))),
        new MachineState("Right", Pumps(lean: -3)),
        new MachineState("Left", Pumps(lean: 3)),
        new MachineState(Greeting, new Clip("greets", 1.2f, Cheers(1.1f), Squeezes("bellows"), Turn("wheel", (0, 0), (1.2f, -360)),
            Stretch("pipe-*", ToAndFro(1.2f, 3, 1, 1.2f)))));

    /// <summary>
    /// Width and height move against each other, 1.03 by 0.97 and back, so the bubble seems to keep
    /// its volume while it wobbles.
    /// </summary>
    private static readonly AnimatorMachine _wobbles = AnimatorMachine.Reactions(
        new("Rest", new Clip("wobbles", 1.6f,
            Scale(Middle, ToAndFro(1.6f, 1, (1.03f, 0.97f), (0.97f, 1.03f))), Turn(Middle, ToAndFro(1.6f, 1, -4, 4)))
        {
            Loops = true,
        }),
        new MachineState(Greeting, new Clip("tickled", 0.8f, Squeezes())));

    public static Encounter Friend => new("meet-bubbles", Make) { RoomBelow = 4.1f };

    private static SceneObject Make()
    {
        var root = new SceneObject("Bubble machine");
        // The root's origin is the middle of the tunnel, so the isle goes down by Foot to meet the
        // machine's base. One order below Behind keeps it at the back of the machine's rear part
        // too.
        root.Add(Isle.Make(), at: (0, -Foot)).Get<SortingGroup>()!.Order = SkyThing.Behind - 1;
        var machine = root.Add(Content.Figure("bubble-machine"));
        machine.Add(new SortingGroup { Order = SkyThing.Before });
        // Lets the plane pass between the two halves. Without SortsAtRoot this part would be
        // sorted only inside the machine's own group, which stands at Before, and the whole
        // machine would cover the plane.
        machine.Get<Figure>()!.Part("back").Add(new SortingGroup { Order = SkyThing.Behind, SortsAtRoot = true });
        var animator = machine.Add(new Animator(_machine));
        machine.WatchPilot();
        machine.Add(new CornerTouchFilter());
        machine.WithTouchReaction(Greeting, "machine-pumps");

        var maker = new BubbleMachine
        {
            _animator = animator,
            _leftStart = root.Add("Left start", at: (-Inside, 0)).Transform,
            _rightStart = root.Add("Right start", at: (Inside, 0)).Transform,
            _leftFinish = root.Add("Left finish", at: (-Beyond, 0)).Transform,
            _rightFinish = root.Add("Right finish", at: (Beyond, 0)).Transform,
            _planeBubble = root.Add(MakeBubble()),
            _suction = Content.Sound("machine-sucks"),
        };
        // The triggers need the finished BubbleMachine and it needs them, so it is made first and
        // given both here, before it joins the root.
        maker._leftTrigger = AddTrigger(root, maker, -Mouth);
        maker._rightTrigger = AddTrigger(root, maker, Mouth);
        root.Add(maker);
        return root;
    }

    /// <summary>
    /// Ties the two together in both directions: the trigger gets the machine here, and the caller
    /// stores the returned trigger in it.
    /// </summary>
    private static BubbleMachineTrigger AddTrigger(SceneObject root, BubbleMachine machine, float place)
    {
        var trigger = new BubbleMachineTrigger { _bubbleMachine = machine };
        root.Add("Mouth", at: (place, 0), trigger, new BoxCollider { Size = (0.8f, 2.8f), IsTrigger = true }).Layer = Layers.SkyLife;
        return trigger;
    }

    /// <summary>
    /// The skin and the splash are separate children, so the picture can be handled without
    /// touching the emitter. Both stand one order above Before and so cover the machine's front.
    /// </summary>
    private static SceneObject MakeBubble()
    {
        // Waits for the controller, which holds it as _explosionParticles. Over 0.35 seconds a
        // splash grows from 1.7 to about 2.4 (1.7 × 1.4) while it fades out.
        var splash = new ParticleEmitter
        {
            Sprites = [Content.Art("bubble-splash")],
            PlayOnEnable = false,
            Order = SkyThing.Before + 1,
            Life = 0.35f,
            Size = 1.7f,
            SizeOverLife = Curve.Line((0, 1), (1, 1.4f)),
            ColorOverLife = new Gradient { Alphas = [(0, 1), (1, 0)] },
        };
        var skin = Content.Figure("plane-bubble");
        skin.Add(new SortingGroup { Order = SkyThing.Before + 1 });
        skin.Add(new Animator(_wobbles));
        skin.WithTouchReaction(Greeting, "soap-pop-a");
        return new("Plane's bubble", skin,
            new PlaneBubbleController
            {
                _bubbleInflationScale = 1.05f,
                _explosionParticles = splash,
                _bubbleInflationSound = Content.Sound("bubble-wraps"),
                _bubbleBurstSound = Content.Sound("plane-bubble-bursts"),
            },
            new SceneObject("Splash", splash));
    }

    /// <summary>The plane goes through it.</summary>
    /// <param name="lean">Against the way of the plane, in degrees.</param>
    private static Clip Pumps(float lean) => new("pumps", 1.4f,
        Call(0, static () => Content.Sound("planes/machine-pumps").PlayOnce()),
        Scale(Middle, (0, 1), (0.2f, 1.1f, 0.92f), (0.5f, 0.96f, 1.1f), (0.8f, 1.08f, 0.95f), (1, 0.95f, 1.03f), (1.4f, 1)),
        Turn(Middle, (0, 0), (0.3f, lean), (0.8f, -lean), (1.4f, 0)),
        Turn("wheel", (0, 0), (1.4f, -1080)),
        Stretch("bellows", ToAndFro(1.2f, 4, 1, 0.6f)),
        Stretch("pipe-*", ToAndFro(1.2f, 4, 1, 1.35f)),
        Lift("foam", ToAndFro(1.2f, 4, 0, 0.12f)),
        Cheers(1.3f));
}
