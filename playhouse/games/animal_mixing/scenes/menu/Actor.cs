namespace Playhouse.Games.AnimalMixing;

/// <summary>A drawing at its place in a picture menu.</summary>
/// <param name="Loop">What it does by itself, for ever.</param>
internal sealed record Actor(string Drawing, float X, float Y, float Scale = 1, Clip? Loop = null)
{
    public Color Tint { get; init; } = Color.White;

    /// <summary>The object is named after the drawing and free for others to move; the figure is its child.</summary>
    public SceneObject Make()
    {
        var figure = Content.Figure(Drawing, Scale);
        figure.Name = "Figure";
        foreach (var part in figure.GetAllBelow<Renderer>(Search.All))
            part.Color = Tint;
        if (Loop != null)
            figure.Add(new Animator(new AnimatorMachine { States = [new("Loop", Loop)] }));
        return new SceneObject(Drawing, figure) { Transform = { LocalPosition = (X, Y) } };
    }
}
