namespace Playhouse.Games.Boats;

/// <summary>Opens an island, closes it, and leads to the boathouse.</summary>
internal sealed record IslandButtons(Button Open, Button Close, Button Spray)
{
    private static readonly Vector2 _size = (170, 170);

    public static IslandButtons Add(SceneObject root)
    {
        var canvas = root.Add("Island's buttons", new Canvas());
        return new IslandButtons(
            Make(canvas, "button-visit", LayoutRect.At(Alignment.Top, (0, -40), _size)),
            Make(canvas, "button-sail-on", LayoutRect.At(Alignment.TopRight, (-40, -40), _size)),
            Make(canvas, "button-paint-boat", LayoutRect.At(Alignment.TopRight, (-40, -40), _size)));
    }

    private static Button Make(SceneObject canvas, string drawing, LayoutRect place)
    {
        var button = new Button();
        canvas.Add(drawing, place, new FigureFrame { Figure = Content.Figure(drawing) }, button).Active = false;
        return button;
    }
}
