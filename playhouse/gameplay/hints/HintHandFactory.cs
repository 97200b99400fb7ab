namespace Playhouse.Gameplay;

/// <summary>Builds the <see cref="HintHand"/>.</summary>
public static class HintHandFactory
{
    private const float Size = 1.25f;

    private static readonly AnimatorMachine _poses = new()
    {
        Parameters = [Parameter.Trigger("down"), Parameter.Trigger("up"), Parameter.Trigger("press")],
        States =
        [
            new("up", new Clip("up", 0.2f, Clip.Show("hand", (0, "up")))),
            new("down", new Clip("down", 0.2f, Clip.Show("hand", (0, "down")), Clip.Scale("hand*", (0, 0.88f)))),
            new("press", new Clip("press", 1,
                Clip.Show("hand", (0, "up"), (0.35f, "down"), (0.7f, "up")),
                Clip.Scale("hand*", (0, 1.05f), (0.4f, 0.86f), (0.6f, 0.86f), (1, 1.05f))) { Loops = true }),
        ],
        FromAny = [new("down", "down"), new("up", "up"), new("press", "press")],
    };

    /// <summary>Unseen until it is led.</summary>
    /// <param name="parent">Not below a canvas: the hand has one of its own.</param>
    /// <param name="angle">Degrees by which it is turned about its target, to stay in the picture near an edge.</param>
    public static HintHand AddHand(this SceneObject parent, float angle = 0)
    {
        var canvas = parent.Add("Hand", new Canvas { Order = SortingOrders.Hand });
        var copies = canvas.Add("Copies");
        var picture = canvas.Add(Content.Figure("hand", Size * Screen.PixelsPerUnit));
        picture.Transform.Angle = angle;
        var figure = picture.Get<Figure>()!;
        figure.Alpha = 0;
        return canvas.Add(new HintHand
        {
            fingerSprite = figure,
            fingerAnimator = picture.Add(new Animator(_poses) { KeepsState = true }),
            _copies = copies,
        });
    }
}
