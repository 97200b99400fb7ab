/*
 * Builds the gates that ask for a sum. The two plain gates share AddPlainPanel and differ in
 * whether a close button is added; the two rating gates share RateGate, which adds stars and
 * analytics. All four go through AddSum, which makes the question and ten answer buttons, gives
 * them to the screen as its view and sets the ranges and colors. Tapping an answer calls
 * CheckAnswer on the gate.
 */
namespace Playhouse.Shell;

/// <summary>The sums that keep children out. No color tells the answer, and the first wrong tap closes a gate.</summary>
internal static class GateScreens
{
    private const int Columns = 5;
    private const float AnswerSize = 150;

    /// <summary>One for each answer; all light enough for dark numbers.</summary>
    private static readonly string[] _colors =
        ["#8fd3f4", "#8ccf5a", "#ffd34e", "#ff9d4d", "#ff9d92", "#ffd0db", "#a98be0", "#6fd3b5", "#e6bc8e", "#d3dbe6"];

    public static ScreenData[] All =>
    [
        new(ScreenIds.ParentGate, Gate),
        new(ScreenIds.ParentGateWithoutClose, GateWithoutClose),
        new(ScreenIds.RateGate, () => RateGate(new RateParentGateScreenQ7())),
        new(ScreenIds.StarRateGate, () => RateGate(new FromStarRateScreenQ7())),
    ];

    private static SceneObject Gate()
    {
        var gate = new ParentGateScreen();
        AddPlainPanel(gate).AddClose().Clicked.Add(gate.CloseParentGate);
        return gate.SceneObject;
    }

    private static SceneObject GateWithoutClose()
    {
        var gate = new ParentGateScreen();
        AddPlainPanel(gate);
        return gate.SceneObject;
    }

    private static SceneObject AddPlainPanel(ParentGateScreen gate)
    {
        var panel = gate.Frame("gate-title", (1160, 800));
        panel.AddText("gate-hint", LayoutRect.At(Alignment.Top, (0, -122), (920, 60))).Alignment = Alignment.Center;
        AddSum(panel, gate);
        return panel;
    }

    private static SceneObject RateGate(RateParentGateScreen gate)
    {
        var panel = gate.Frame("rate-title", (1160, 940));
        for (var i = -2; i <= 2; i++)
            AddStar(panel, i);
        panel.AddText("rate-text", LayoutRect.At(Alignment.Top, (0, -226), (940, 100))).Alignment = Alignment.Center;
        AddSum(panel, gate);
        // The analytics hide it, when they have noted that it was closed.
        panel.AddCloseButton().Clicks(gate.CloseParentGate);
        gate.SceneObject.Add(new RatePopupAnalytics());
        return gate.SceneObject;
    }

    /// <param name="place">Counted from the middle one, which is the largest.</param>
    private static void AddStar(SceneObject panel, int place)
    {
        // Sizes run 104, 116, 128, 116, 104. As the top edge is put at size - 228, the lower edge
        // of each star is at -228 and they stand on one line.
        var size = 128 - 12 * Math.Abs(place);
        var star = Content.Figure("star");
        // Speeds from 0.46 to 0.74 keep the stars out of step.
        star.Add(new Animator(AnimatorMachine.Reactions(new MachineState("swing") { Speed = 0.6f + 0.07f * place })));
        panel.Add("Rating star", LayoutRect.At(Alignment.Top, (place * 122, size - 228), (size, size)), new FigureFrame { Figure = star });
    }

    private static void AddSum(SceneObject panel, ParentGateScreen gate)
    {
        var question = panel.AddSum(LayoutRect.At(Alignment.Bottom, (0, 462), (600, 150)), textSize: 110);
        // One button is made for each color, so the length of _colors sets their number. Without
        // ToArray, the three queries below would each make the ten buttons anew.
        var answers = _colors.Select((_, index) => AddAnswer(panel, gate, index)).ToArray();
        gate._view = panel.Add(new ParentGateView
        {
            _questionText = question,
            _answerTexts = [.. answers.Select(a => a.Number)],
            _answerImages = [.. answers.Select(a => a.Face)],
            _answerSides = [.. answers.Select(a => a.Side)],
        });
        // Beyond what fingers can count, and what a child of six has learnt.
        gate._firstNumberMinValue = 14;
        gate._firstNumberMaxValue = 20;
        gate._secondNumberMinValue = 6;
        gate._secondNumberMaxValue = 10;
        gate._buttonsColorMode = ParentGateButtonsColorMode.RandomColorTint;
        gate._rightAnswerColor = Color.Parse(_colors[0]);
        gate._answerColors = [.. _colors[1..].Select(color => Color.Parse(color))];
    }

    private static (Label Number, Image Face, Image Side) AddAnswer(SceneObject panel, ParentGateScreen gate, int index)
    {
        var (row, column) = Math.DivRem(index, Columns);
        // Index 7 is row 1, column 2, and lands at (0, 126). The 2 is the middle of the five
        // columns and has to change with Columns; a step of 178 leaves 28 between buttons.
        var place = LayoutRect.At(Alignment.Bottom, ((column - 2) * 178, 296 - row * 170), (AnswerSize, AnswerSize + 9));
        var (button, number, face, side) = panel.AddNumberButton($"Answer-{index + 1}", place, textSize: 64);
        // Hands over the label, not a number, as none is known while the panel is built.
        button.Add(new Button()).Clicks(() => gate.CheckAnswer(number));
        return (number, face, side);
    }
}
