using Playhouse.Gameplay;
using Stage;

namespace Director.Trials;

/// <summary>
/// The raccoon looks out of its tree. Its eyes follow the butterfly or a finger; it bends like a stalk when it is dragged
/// to a side, and waves when it is tapped.
/// </summary>
internal sealed class FigureTrial : Trial
{
    private static readonly Clip _bend = new("bend", 1,
        Clip.Turn("body", (0, 11), (0.5f, 0), (1, -11)),
        Clip.Turn("head", (0, 22), (0.5f, 0), (1, -22)),
        Clip.Turn("arm*", (0, 14), (0.5f, 0), (1, -14)),
        Clip.Turn("ear*", (0, -14), (0.5f, 0), (1, 14)))
    { ForFigures = true };

    private static readonly Clip _wave = new("wave", 0.7f,
        Clip.Turn("arm-right", (0, 62), (0.35f, 98), (0.7f, 62)),
        Clip.Scale("arm-right", (0, 1.25f)),
        Clip.Show("mouth", (0, "open")))
    { Loops = true };

    private static readonly AnimatorMachine _machine = new()
    {
        Parameters = [Parameter.Float("Bend", 0.5f)],
        States = ["idle"],
        Above =
        [
            new("Bend", new MachineState("bend", _bend) { TimeParameter = "Bend" }),
            new("Wave", new MachineState("wave", _wave)) { Weight = 0 },
        ],
    };

    protected internal override void Build(SceneObject root)
    {
        root.Add("Camera", new Camera());
        var meadow = root.Add(Figure("meadow/meadow")).Get<Figure>()!;
        var tree = root.Add(Figure("treehouse")).Get<Figure>()!;
        var butterfly = root.Add(meadow.Part("butterfly"));
        butterfly.Add(new ClipPlayer { First = Movements.Fly });
        butterfly.Add(new Flutter());
        foreach (var thing in (SceneObject[])[meadow.Part("house"), meadow.Part("tree"), meadow.Part("cloud-a"), tree.Part("box"),
            tree.Part("crown"), butterfly])
            thing.Add(new TouchReaction { _sound = Sound("pop") });

        var raccoon = Figure("raccoon", scale: 1.15f);
        raccoon.Name = "Raccoon";
        raccoon.Add(new Animator(_machine));
        raccoon.Add(new CircleCollider { Radius = 1.9f, Offset = (0, 1.1f) });
        raccoon.Add(new BendingPlant());
        raccoon.Add(new WaveOnTap());
        raccoon.Add(new PointerEyeTracker { _butterfly = butterfly.Transform });
        tree.Put("guest", raccoon);

        // What doesn't fit into the window stays behind the trunk.
        var room = tree.Part("room").Get<SpriteRenderer>()!;
        room.SceneObject.Add("Hole", new SpriteRenderer { Sprite = room.Sprite, Masking = Masking.Mask });
        raccoon.SetMaskingBelow(Masking.Inside);

        var title = root.Add("Title", at: (0, 4.55f), new Label
        {
            Text = "Who looks out?",
            FontSize = 92,
            Outline = 10,
            OutlineColor = Color.Parse("#3f7f28"),
        });
        title.Add(new WavingLetters());
    }
}
