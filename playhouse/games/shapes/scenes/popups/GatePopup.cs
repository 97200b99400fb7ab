namespace Playhouse.Games.Shapes;

/// <summary>The sum before everything that is for grown-ups.</summary>
internal static class GatePopup
{
    private const float AnswerSize = 190;

    /// <summary>The answers' colors by their place, so that none tells the right one. All are light enough for dark numbers.</summary>
    private static readonly string[] _colors = ["#8fd3f4", "#ffd34e", "#ff9d92"];

    public static SceneObject Make()
    {
        // Sums from 18 to 26 lie in the middle of the answers, and need more than ten fingers.
        var gate = new ParentalGatePopup { _number1 = 17, _maxValue = 26, _maxAnswerValue = 27 };
        var panel = gate.Frame("gate-title", (1160, 800));
        panel.AddText("gate-hint", LayoutRect.At(Alignment.Top, (0, -122), (920, 70))).Alignment = Alignment.Center;
        gate._questionText = panel.AddSum(LayoutRect.At(Alignment.Top, (0, -222), (700, 160)), textSize: 120);
        gate._answer1Text = AddAnswer(panel, gate, 0);
        gate._answer2Text = AddAnswer(panel, gate, 1);
        gate._answer3Text = AddAnswer(panel, gate, 2);
        panel.AddClose(gate.Hide);
        return gate.SceneObject;
    }

    private static Label AddAnswer(SceneObject panel, ParentalGatePopup gate, int index)
    {
        var place = LayoutRect.At(Alignment.Bottom, ((index - 1) * 250, 130), (AnswerSize, AnswerSize + 9));
        var (button, number, face, side) = panel.AddNumberButton($"Answer-{index + 1}", place, textSize: 84);
        face.Color = side.Color = Color.Parse(_colors[index]);
        button.Add(new Button()).Calls(() => gate.CheckAnswer(number));
        return number;
    }
}
