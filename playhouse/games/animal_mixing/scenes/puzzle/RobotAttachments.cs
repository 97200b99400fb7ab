/*
 * Fills the menu with things the robot can wear and connects each with the place where it is worn.
 * AddTo first puts containers on the robot's joints, then makes a slot for each entry of the table
 * through AddSlot, and at last adds what only headwear, wings or the balloon need. Each thing has
 * a small machine that moves it slowly at first and at full speed after the trigger Play. Pasting
 * one is reported to the robot's reactions, which get its sound.
 */
using static Stage.Clip;

namespace Playhouse.Games.AnimalMixing;

/// <summary>What the robot can wear, each in its slot.</summary>
internal static class RobotAttachments
{
    /// <summary>
    /// It swings for the whole second but swells only in the first half, up to 1.15, and then rests
    /// at 1.
    /// </summary>
    private static readonly Clip _flower = Loop(1,
        Turn("flower", (0, -15), (0.5f, 15), (1, -15)), Scale("flower", (0, 1), (0.25f, 1.15f), (0.5f, 1)));
    /// <summary>
    /// The two wings have opposite signs, so they beat as mirror images.
    /// </summary>
    private static readonly Clip _wings = Loop(0.5f,
        Turn("wing-left", (0, 12), (0.25f, -14), (0.5f, 12)), Turn("wing-right", (0, -12), (0.25f, 14), (0.5f, -12)));
    private static readonly Clip _balloon = Loop(1, Turn("balloon", (0, -6), (0.5f, 6), (1, -6)));
    /// <summary>
    /// The width goes from 1 through 0 to -1 and back, which makes a flat drawing look as if it
    /// went round.
    /// </summary>
    private static readonly Clip _propeller = Loop(0.4f, Scale("propeller", (0, 1, 1), (0.2f, -1, 1), (0.4f, 1, 1)));
    private static readonly Clip _medal = Loop(1,
        Turn("disc", (0, -14), (0.5f, 14), (1, -14)), Scale("sparkle", (0, 0.3f), (0.5f, 1.3f), (1, 0.3f)));
    private static readonly Clip _antenna = Loop(1,
        Turn("stalk", (0, -12), (0.5f, 12), (1, -12)), Scale("glow", (0, 0.85f), (0.5f, 1.2f), (1, 0.85f)));

    // From the top of the menu down: the three that are seen first can be worn together.
    private static readonly Attachment[] _all =
    [
        new("TopHat", "top-hat", "Crown", At: (-0.05f, 3.33f), Order: 9, SlotScale: 0.7f, HeldScale: 1, _flower, "boing"),
        new("Wings", "wings", "Back", At: (0, 0.33f), Order: 1, SlotScale: 0.28f, HeldScale: 0.6f, _wings, "robot-flutter"),
        new("Balloon", "balloon", "Claw", At: (4.48f, -0.36f), Order: 10, SlotScale: 0.48f, HeldScale: 0.8f, _balloon, "robot-squeak"),
        new("Cap", "cap", "Crown", At: (0, 3.3f), Order: 9, SlotScale: 0.7f, HeldScale: 1, _propeller, "robot-whirr"),
        new("Medal", "medal", "Chest", At: (0, -0.84f), Order: 7, SlotScale: 1.05f, HeldScale: 1.2f, _medal, "coin"),
        new("Antenna", "antenna", "Crown", At: (0, 3.77f), Order: 9, SlotScale: 0.77f, HeldScale: 1, _antenna, "sparkle"),
    ];

    /// <summary>
    /// Each mount hangs below a joint, so what is worn there follows that part of the robot. Every
    /// Mount in the table must have a name from this list.
    /// </summary>
    private static readonly (string Name, string Joint)[] _mounts =
        [("Crown", "head"), ("Back", "body"), ("Chest", "body"), ("Claw", "arm-right")];

    /// <summary>Radius that takes hold of an attachment, in units of the world. The rest of the slot scrolls the menu.</summary>
    private const float Reach = 1.2f;

    public static AttachmentsController AddTo(SceneObject canvas, RobotFigure robot)
    {
        // The mounts must exist before the slots are made, as AddSlot looks them up by name and
        // takes their container.
        foreach (var (name, joint) in _mounts)
            robot.Part(joint).Add(name, new ContainerAttachments());

        var knob = robot.Part("knob");
        var store = canvas.Add("Attachments", new ShowDefaultItems { showableObjects = [knob] });
        foreach (var attachment in _all)
        {
            var drag = AddSlot(store, attachment, robot);
            // Only things on the crown take the place of the knob on the head, so the rest leave
            // it alone.
            if (attachment.Mount != "Crown")
                continue;
            drag.isChangeObject = true;
            drag.SceneObject.Add(new ChangeShowObjects { hidableObjects = [knob] });
        }

        // The path is made of names from the table: the slot is the name with Slot behind it, and
        // the thing inside has the plain name. Renaming Wings or Balloon there breaks these
        // lookups.
        var wings = store.Child("WingsSlot/Wings")!;
        wings.Get<DragAttachments>()!.useSpecialAnimation = true;
        wings.Add(new EnableSpecialAnimation { nameBool = RobotAnimations.Flies, targetAnimator = robot.Limbs });

        var balloon = store.Child("BalloonSlot/Balloon")!;
        balloon.GetBelow<Figure>(Search.All)!.Part("string").Add(new BalloonString { _attachment = balloon.Get<DragAttachments>()! });
        return store.Add(new AttachmentsController { isShowDefaultObjects = true });
    }

    private static DragAttachments AddSlot(SceneObject store, Attachment attachment, RobotFigure robot)
    {
        var slot = store.Add($"{attachment.Name}Slot", LayoutRect.At(Alignment.Center, size: Vector2.One * DragAttachments.SlotSize));
        // The slot starts switched off, and stays unseen until something else turns it on.
        slot.Active = false;
        var background = slot.Add("Background", new SpriteRenderer { Sprite = Content.Art("robot-slot") }).Transform;
        background.Scale = (100, 100, 1);

        var picture = Content.Figure($"robot-{attachment.Drawing}");
        var mount = robot.Part(attachment.Mount);
        // The picture is shrunk by SlotScale in the menu, so other sizes are divided by it. The
        // top hat grows by 1 / 0.7 = 1.43 when held, and the reach of the wings is 1.2 / 0.28 =
        // 4.29 before shrinking, which is 1.2 in the world again. At is turned into the mount's
        // own coordinates once, here, so the robot must stand still in its basic pose when this
        // runs.
        var drag = slot.AddDraggable(attachment.Name, at: (0, 4),
            new DragAttachments
            {
                scaleInChoose = 10 * attachment.SlotScale,
                magnificationFactor = attachment.HeldScale / attachment.SlotScale,
                animators = [picture.Add(new Animator(MakeMachine(attachment.Movement)))],
                containerAttachments = mount.Get<ContainerAttachments>()!,
                positionOnPaste = mount.Transform.ToLocal(attachment.At),
                background = background,
            },
            picture, Reach / attachment.SlotScale, attachment.Order);
        drag.Pasted.Add(() => robot.Reactions.ReportAttachment(attachment.Sound));
        drag.Missed.Add(() => Content.Sound("slide-back").PlayOnce());
        return drag;
    }

    private static Clip Loop(float seconds, params ReadOnlySpan<ClipItem> items) => new("move", seconds, items) { Loops = true };

    /// <summary>
    /// Both states play the same clip, and waiting runs at a quarter of the speed: a turn of the
    /// propeller takes 1.6 seconds in place of 0.4. Show has no transition, so the trigger changes
    /// the speed for good unless other code plays wait again.
    /// </summary>
    private static AnimatorMachine MakeMachine(Clip movement) => new()
    {
        Parameters = [Parameter.Trigger("Play")],
        States = [new("wait", movement) { Speed = 0.25f, Transitions = [new("show", "Play")] }, new("show", movement)],
    };

    /// <param name="At">Place in the world while the robot stands still.</param>
    private sealed record Attachment(
        string Name, string Drawing, string Mount, Vector2 At, int Order, float SlotScale, float HeldScale, Clip Movement, string Sound);
}
