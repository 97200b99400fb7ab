namespace Playhouse.Games.Shapes;

/// <summary>A shape with its color and its faces, that is only looked at.</summary>
internal static class ShapeFigure
{
    public static SceneObject Make(string form, string color, float scale = 1)
    {
        var figure = Content.Figure($"shapes/piece-{form}", scale: scale);
        figure.Get<Figure>()!.Part("paint").Get<SpriteRenderer>()!.Color = ShapeTables.Colors[color]!.Color;
        figure.Add(new Animator(PieceFaceAnimations.MachineOf(form)));
        return figure;
    }
}
