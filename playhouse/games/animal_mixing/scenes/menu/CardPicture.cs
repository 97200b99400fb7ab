namespace Playhouse.Games.AnimalMixing;

/// <summary>A framed look into a game, made of its own drawings.</summary>
/// <param name="Frame">Its colour, as in the names of the frames' drawings.</param>
/// <param name="Focus">The point of the backdrop that lies in the middle.</param>
/// <param name="Actors">From back to front, in the backdrop's units.</param>
internal sealed record CardPicture(AnimalGame Game, string Frame, string Backdrop, Vector2 Focus, float Zoom, params Actor[] Actors)
{
    /// <summary>The picture's straight edges lie this far inside, under the frame.</summary>
    private const float Inset = 0.28f;

    /// <summary>What happens in it, again and again. Its parts are the actors, by their drawings' names, and those of the backdrop.</summary>
    public Clip Story { get; init; } = Movements.Still;

    /// <param name="size">With the frame, in units.</param>
    public SceneObject Make(Vector2 size)
    {
        var view = new SceneObject("View", Content.Figure(Backdrop));
        foreach (var actor in Actors)
            view.Add(actor.Make());
        foreach (var part in view.GetAllBelow<Renderer>(Search.All))
            part.Masking = Masking.Inside;
        view.Add(new Animator(new AnimatorMachine { States = [new("Story", Story)] }));
        (view.Transform.LocalPosition, view.Transform.Scale) = (-Focus * Zoom, (Zoom, Zoom, 1));

        var (x, y) = (size.X / 2 - Inset, size.Y / 2 - Inset);
        return new SceneObject($"Picture of {Game.Key}", new SortingGroup(),
            new SceneObject("Window", new PolygonRenderer { Points = [(-x, -y), (x, -y), (x, y), (-x, y)], Masking = Masking.Mask }),
            view,
            new SceneObject("Border", new SpriteRenderer { Sprite = Content.Art($"card-frame-{Frame}"), Mode = SpriteMode.Frame, Size = size }));
    }
}
