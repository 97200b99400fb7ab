namespace Playhouse.Core;

/// <summary>The pieces that windows for grown-ups are made of. They need the pack "shared".</summary>
public static class Panels
{
    public static Color Ink { get; } = Color.Parse("#5b4048");

    /// <summary>Pales the scene behind a panel, and takes its pointers.</summary>
    public static Image Veil() => new() { Color = Color.Parse("#d3ebf7").WithAlpha(0.6f) };

    /// <summary>Adds a panel a little below the middle, which leaves room for what sticks out at its top.</summary>
    public static SceneObject AddPanel(this SceneObject parent, string name, Vector2 size) =>
        parent.Add(name, LayoutRect.At(Alignment.Center, (0, -30), size), new Image { Sprite = Content.Art("panel") });

    public static SceneObject AddPanel(this SceneObject parent, string name, string titleTerm, Vector2 size)
    {
        var panel = parent.AddPanel(name, size);
        var plate = new Image { Sprite = Content.Art("panel-title") };
        panel.Add("Title", LayoutRect.At(Alignment.Top, (0, 60), (860, 150)), plate)
            .Add("Text", LayoutRect.Fill(new Margins(130, 130, 20, 46)),
                new Label { MaxFontSize = 50 }, new LocalizedLabel { Term = titleTerm });
        return panel;
    }

    /// <summary>Adds a text of several lines, as large as it fits.</summary>
    public static Label AddText(this SceneObject panel, string term, LayoutRect place) =>
        panel.Add("Text", place, new LocalizedLabel { Term = term })
            .Add(new Label { Font = "OpenSans-SemiBold", MaxFontSize = 34, Wraps = true, Alignment = Alignment.Left, Color = Ink });

    /// <summary>A green button, for the main action of a panel.</summary>
    public static Button AddMainButton(this SceneObject panel, string name, string term, LayoutRect place) =>
        AddWideButton(panel, name, term, place, "button-wide", new Label { Outline = 4, OutlineColor = Color.Parse("#5fa83c") });

    /// <summary>A quiet button of the color of sand.</summary>
    public static Button AddButton(this SceneObject panel, string name, string term, LayoutRect place) =>
        AddWideButton(panel, name, term, place, "button-wide-sand", new Label { Color = Ink });

    /// <param name="drawing">Such as "button-home".</param>
    public static Button AddRoundButton(this SceneObject parent, string name, string drawing, LayoutRect place) =>
        parent.Add(name, place, new FigureFrame { Figure = Content.Figure(drawing) }).Add(new Button());

    /// <summary>It calls for a finger when nobody has touched the window for a while.</summary>
    public static Button AddCloseButton(this SceneObject panel)
    {
        var button = panel.AddRoundButton("Close", "button-close", LayoutRect.At(Alignment.TopRight, (40, 40), (150, 150)));
        button.SceneObject.Add(new CallAfterRest());
        return button;
    }

    /// <summary>The sum that a gate asks, as soon as it has numbers.</summary>
    public static Label AddSum(this SceneObject panel, LayoutRect place, float textSize) =>
        panel.Add("Question", place).Add(new Label { FontSize = textSize, Color = Ink });

    /// <summary>Draws a round button that is still white, has no number yet, and answers no tap.</summary>
    /// <param name="place">Higher than wide by the button's side, which is seen below its face.</param>
    public static (SceneObject Button, Label Number, Image Face, Image Side) AddNumberButton(
        this SceneObject panel, string name, LayoutRect place, float textSize)
    {
        var drawing = Content.FigureData("button-tinted");
        var thickness = place.Size.Y - place.Size.X;
        var button = panel.Add(name, place);
        var side = button.Add("base", LayoutRect.Fill(new Margins(0, 0, thickness, 0))).Add(new Image { Sprite = drawing.Picture("base") });
        var face = button.Add("face", LayoutRect.Fill(new Margins(0, 0, 0, thickness))).Add(new Image { Sprite = drawing.Picture("face") });
        face.SceneObject.Add("Shine", LayoutRect.Fill(), new Image { Sprite = drawing.Picture("shine") });
        var number = face.SceneObject.Add("Number", LayoutRect.Fill())
            .Add(new Label { FontSize = textSize, Color = Color.Parse("#3b2a33") });
        return (button, number, face, side);
    }

    private static Button AddWideButton(SceneObject panel, string name, string term, LayoutRect place, string drawing, Label text)
    {
        text.MaxFontSize = place.Size.Y * 0.42f;
        var parts = Content.FigureData(drawing);
        var button = panel.Add(name, place);
        button.Add("base", LayoutRect.Fill(new Margins(0, 0, 9, 0)), new Image { Sprite = parts.Picture("base") });
        button.Add("face", LayoutRect.Fill(new Margins(0, 0, 0, 9)), new Image { Sprite = parts.Picture("face") })
            .Add("Text", LayoutRect.Fill(new Margins(36, 36, 16, 16)), text, new LocalizedLabel { Term = term });
        return button.Add(new Button());
    }
}
