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
        gate._questionText = panel.Add("Question", LayoutRect.At(Alignment.Top, (0, -206), (600, 150)))
            .Add(new Label { FontSize = 110, Color = Panels.Ink });
        var faces = panel.Add("Faces")
            .Add(new CustomButtonColorTemplate { normal = Color.Parse("#8fd3f4"), pressed = Color.Parse("#5fb4e0") });
        gate._answerTexts = [AddAnswer(panel, gate, 1, faces), AddAnswer(panel, gate, 2, faces), AddAnswer(panel, gate, 3, faces)];
        panel.AddCloseButton().Clicks(gate.Hide);
        return gate;
    }

    private static Label AddAnswer(SceneObject panel, BookParentGateNumbers gate, int index, CustomButtonColorTemplate faces)
    {
        var drawing = Content.FigureData("button-tinted");
        var answer = panel.Add($"Answer-{index}", LayoutRect.At(Alignment.Bottom, (0, 122), _size), new PointerArea());
        var side = answer.Add("Side", LayoutRect.Fill(new Margins(0, 0, 10, 0))).Add(new Image { Sprite = drawing.Picture("base") });
        var face = answer.Add("Face", LayoutRect.Fill(new Margins(0, 0, 0, 10))).Add(new Image { Sprite = drawing.Picture("face") });
        answer.Add("Shine", LayoutRect.Fill(new Margins(0, 0, 0, 10)), new Image { Sprite = drawing.Picture("shine") });
        var number = answer.Add("Number", LayoutRect.Fill(new Margins(0, 0, 0, 10))).Add(new Label { FontSize = 74, Color = Panels.Ink });
        answer.Add(new CustomButtonColor
        {
            images = [new() { image = side, templateColor = faces }, new() { image = face, templateColor = faces }],
            clickSound = Content.Sound("button"),
            audioTarget = gate,
            onClick = new SceneEvent(() => gate.CheckAnswer(number)),
        });
        return number;
    }
}
