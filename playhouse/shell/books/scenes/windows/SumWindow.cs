/*
 * Builds a gate with a sum and three answer buttons and fills the fields through which
 * BookParentGateNumbers writes the texts and places the answers. A tap passes the button's own
 * label to CheckAnswer, so an answer is known by its label and not by where it stands.
 */
namespace Playhouse.Shell;

/// <summary>A sum and three answers, which change their places.</summary>
internal static class SumWindow
{
    private const float Distance = 270;

    private static readonly Vector2 _size = (168, 178);

    /// <param name="windows">A canvas.</param>
    public static BookParentGateNumbers AddTo(SceneObject windows)
    {
        var gate = new BookParentGateNumbers { _maxValue = 36, _xPosition = [-Distance, 0, Distance] };
        var panel = gate.AddPanel(windows, "gate-title", (1160, 740));
        panel.AddText("gate-hint", LayoutRect.At(Alignment.Top, (0, -122), (920, 60))).Alignment = Alignment.Center;
        gate._questionText = panel.AddSum(LayoutRect.At(Alignment.Top, (0, -206), (600, 150)), textSize: 110);
        // One pair of colours serves the faces and sides of all three answers.
        var faces = panel.Add("Faces")
            .Add(new CustomButtonColorTemplate { normal = Color.Parse("#8fd3f4"), pressed = Color.Parse("#5fb4e0") });
        gate._answerTexts = [AddAnswer(panel, gate, 1, faces), AddAnswer(panel, gate, 2, faces), AddAnswer(panel, gate, 3, faces)];
        panel.AddCloseButton().Clicks(gate.Hide);
        return gate;
    }

    private static Label AddAnswer(SceneObject panel, BookParentGateNumbers gate, int index, CustomButtonColorTemplate faces)
    {
        // All three are made at x = 0, on top of each other; they come apart only by the gate's
        // _xPosition. Its steps of 270 leave 102 between buttons that are 168 wide.
        var (button, number, face, side) =
            panel.AddNumberButton($"Answer-{index}", LayoutRect.At(Alignment.Bottom, (0, 122), _size), textSize: 74);
        number.Color = Panels.Ink;
        button.Add(new CustomButtonColor
        {
            images = [new() { image = side, templateColor = faces }, new() { image = face, templateColor = faces }],
            clickSound = Content.Sound("button"),
            audioTarget = gate,
            onClick = new SceneEvent(() => gate.CheckAnswer(number)),
        });
        return number;
    }
}
