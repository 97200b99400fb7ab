/*
 * Builds a gate with a question, an answer line and ten digit keys, and hands both labels to a
 * ParentGate, which gets their texts later. Each key does no more than pass its digit to the
 * gate's BtnDigitClick.
 */
using System.Globalization;

namespace Playhouse.Shell;

/// <summary>Three digits in words, what was typed of them, and ten buttons.</summary>
internal static class GateWindow
{
    private const int Columns = 5;

    private static readonly Color _key = Color.Parse("#8fd3f4");

    /// <param name="windows">A canvas.</param>
    public static ParentGate AddTo(SceneObject windows)
    {
        var gate = new ParentGate();
        var panel = gate.AddPanel(windows, "gate-title", (1160, 880));
        panel.AddText("books-gate-hint", LayoutRect.At(Alignment.Top, (0, -122), (920, 60))).Alignment = Alignment.Center;
        gate.lblQuestion = panel.Add("Question", LayoutRect.At(Alignment.Top, (0, -196), (920, 100)))
            .Add(new Label { MaxFontSize = 72, Color = Panels.Ink });
        gate.lblAnswer = panel.Add("Answer", LayoutRect.At(Alignment.Top, (0, -306), (360, 120)),
            new Image { Sprite = Content.Art("tray") })
            .Add("Text", LayoutRect.Fill(new Margins(30, 30, 10, 10))).Add(new Label { MaxFontSize = 76, Color = Panels.Ink });
        // Places 0 to 8 get the digits 1 to 9, and place 9 gets (9 + 1) % 10 = 0, so zero comes
        // last.
        for (var place = 0; place < 10; place++)
            AddKey(panel, gate, place, digit: (place + 1) % 10);
        panel.AddCloseButton().Clicks(gate.Hide);
        return gate;
    }

    private static void AddKey(SceneObject panel, ParentGate gate, int place, int digit)
    {
        // Place 7, the digit 8, is in row 1 and column 2: x is (2 - 2) * 178 = 0, and y is 270 -
        // 165 = 105.
        var (row, column) = Math.DivRem(place, Columns);
        var (button, number, face, side) = panel.AddNumberButton($"Digit-{digit}",
            LayoutRect.At(Alignment.Bottom, ((column - (Columns - 1) / 2f) * 178, 270 - row * 165), (150, 159)), textSize: 64);
        number.Text = digit.ToString(CultureInfo.InvariantCulture);
        face.Color = side.Color = _key;
        // The digit is a parameter, so each key's action keeps its own; the loop's counter would
        // have changed by the time of a tap.
        button.Add(new Button()).Clicks(() => gate.BtnDigitClick(digit));
    }
}
