using Playhouse.Gameplay;
using Playhouse.Games.Vehicles;

namespace Playhouse.Games.Boats;

/// <summary>Stars joined by fine lines. A touch shows the figure that they stand for.</summary>
internal static class Constellations
{
    private const float Size = 0.78f;
    private const string Picture = "Picture";
    private const string AllStars = "star-*";

    /// <summary>With the stars in the order in which the line goes through them.</summary>
    private static readonly (string Drawing, string Stars)[] _all = [("bear", "fedibcahgf"), ("fish", "abcdefga"), ("ship", "dghebacd")];

    private static readonly AnimatorMachine _machine = new()
    {
        Parameters = [Parameter.Bool("ShouldDisappear", true)],
        States =
        [
            new("Hidden", new Clip("hidden", 1, Clip.Switch(Picture, (0, false)), Clip.Fade(AllStars, (0, 0)), Clip.Fade("figure", (0, 0))))
            { Transitions = [new("Appears", "!ShouldDisappear") { Blend = 0 }] },
            new("Appears", new Clip("appears", SeaSky.Dusk,
                Clip.Switch(Picture, (0, true)),
                Clip.Fade(AllStars, (0, 0), (SeaSky.Dusk / 3, 0), (SeaSky.Dusk, 1)),
                Clip.Fade("figure", (0, 0))))
            { Transitions = [new("Disappears", "ShouldDisappear"), new("Twinkles")] },
            new("Twinkles", new Clip("twinkles", 9,
                [Clip.Fade("figure", (0, 0)), .. Stars(9, 3, least: 0.7f)]) { Loops = true })
            { Transitions = [new("Disappears", "ShouldDisappear")] },
            new("Shines", new Clip("shines", 5.5f,
                [Clip.Fade("figure", (0, 0), (0.3f, 1), (4.3f, 1), (5.5f, 0)), .. Stars(5.5f, 5, least: 1.6f)]))
            { Transitions = [new("Disappears", "ShouldDisappear"), new("Twinkles")] },
            new("Disappears", new Clip("disappears", 2, Clip.Fade(AllStars, (0, 1), (2, 0)), Clip.Fade("figure", (0, 0))))
            { Transitions = [new("Hidden") { Blend = 0 }] },
        ],
    };

    public static Template[] AsTemplates() => [.. _all.Select(static one => new Template(one.Drawing, () => Make(one.Drawing, one.Stars)))];

    /// <summary>Every other star grows while the rest shrink.</summary>
    private static IEnumerable<ClipItem> Stars(float seconds, int rounds, float least) =>
        "abcdefghi".Select((star, i) => Clip.Scale($"star-{star}", i % 2 == 0
            ? Clip.ToAndFro(seconds, rounds, least, least + 0.5f)
            : Clip.ToAndFro(seconds, rounds, least + 0.5f, least)));

    private static SceneObject Make(string drawing, string stars)
    {
        var animator = new Animator(_machine) { KeepsState = true };
        var constellation = new SceneObject(drawing, new SortingGroup { Order = SeaOrders.Stars }, new ConstellationFade());
        var picture = constellation.Add(Content.Figure($"constellation-{drawing}", Size));
        picture.Name = Picture;
        var figure = picture.Get<Figure>()!;
        constellation.Add("Line", new Line
        {
            Points = [.. stars.Select(star => figure.Part($"star-{star}").Transform.LocalPosition * Size)],
            Width = 0.035f,
            Order = -1,
        });
        picture.Add(new YieldsCorner());
        picture.Add(new Tickles
        {
            _answer = () => animator.PlayFrom("Shines", 0, blend: 0.06f),
            _sound = Content.Sound("star-chime"),
        });
        constellation.Add(animator);
        return constellation;
    }
}
