using Playhouse.Gameplay;

namespace Playhouse.Games.Vehicles;

/// <summary>Stars joined by fine lines. A touch shows the figure that they stand for.</summary>
internal static class Constellation
{
    /// <summary>Seconds in which its stars appear.</summary>
    public const float Seconds = 6;

    /// <summary>Seconds of a round of twinkling, as long as nobody touches it.</summary>
    public const float RestSeconds = 9;

    private const string Picture = "Picture";
    private const string AllStars = "star-*";

    private const string Drawn = "figure";

    private static readonly ConstellationLook _usual = new();

    /// <summary>The moves of all constellations with this look.</summary>
    public static AnimatorMachine MakeMachine(ConstellationLook look) => new()
    {
        Parameters = [Parameter.Bool("ShouldDisappear", true)],
        States =
        [
            new("Hidden", new Clip("hidden", 1, Clip.Switch(Picture, (0, false)), Clip.Fade(AllStars, (0, 0)), Clip.Fade(Drawn, (0, 0))))
            { Transitions = [new("Appears", "!ShouldDisappear") { Blend = 0 }] },
            new("Appears", new Clip("appears", Seconds,
                Clip.Switch(Picture, (0, true)),
                Clip.Fade(AllStars, (0, 0), (Seconds / 3, 0), (Seconds, 1)),
                Clip.Fade(Drawn, (0, 0), (Seconds / 3, look.Alpha))))
            { Transitions = [new("Disappears", "ShouldDisappear"), new("Twinkles")] },
            new("Twinkles", new Clip("twinkles", RestSeconds,
                [Clip.Fade(Drawn, (0, look.Alpha)), .. Stars(RestSeconds, 3, least: 0.7f), .. look.Rests]) { Loops = true })
            { Transitions = [new("Disappears", "ShouldDisappear")] },
            new("Shines", new Clip("shines", 5.5f,
                [
                    Clip.Fade(Drawn, (0, look.Alpha), (0.3f, 1), (4.3f, 1), (5.5f, look.Alpha)),
                    .. Stars(5.5f, 5, least: 1.6f),
                    .. look.Reactions,
                ])) { Transitions = [new("Disappears", "ShouldDisappear"), new("Twinkles")] },
            new("Disappears", new Clip("disappears", 2, Clip.Fade(AllStars, (0, 1), (2, 0)), Clip.Fade(Drawn, (0, look.Alpha), (2, 0))))
            { Transitions = [new("Hidden") { Blend = 0 }] },
        ],
    };

    /// <param name="name">The name of its drawing, without the "constellation-" before it.</param>
    /// <param name="stars">In the order in which the line goes through them.</param>
    /// <param name="sound">Answers a touch.</param>
    /// <param name="fade">Lets it appear and disappear.</param>
    public static SceneObject Make(
        string name, string stars, float scale, int order, string sound, ConstellationFade fade, ConstellationLook? look = null)
    {
        look ??= _usual;
        var animator = new Animator(look.Machine) { KeepsState = true };
        var constellation = new SceneObject(name, new SortingGroup { Order = order }, fade);
        var picture = constellation.Add(Content.Figure($"constellation-{name}", scale));
        picture.Name = Picture;
        var figure = picture.Get<Figure>()!;
        constellation.Add("Line", new LineRenderer
        {
            Points = [.. stars.Select(star => figure.Part($"star-{star}").Transform.LocalPosition * scale)],
            Width = look.LineWidth * scale,
            Order = -1,
        });
        picture.Add(new CornerTouchFilter());
        picture.Add(new TouchReaction
        {
            _reaction = () => animator.PlayFrom("Shines", 0, blend: 0.06f),
            _sound = Content.Sound(sound),
        });
        constellation.Add(animator);
        return constellation;
    }

    /// <summary>Every other star grows while the rest shrink.</summary>
    private static IEnumerable<ClipItem> Stars(float seconds, int rounds, float least) =>
        "abcdefghi".Select((star, i) => Clip.Scale($"star-{star}", i % 2 == 0
            ? Clip.ToAndFro(seconds, rounds, least, least + 0.5f)
            : Clip.ToAndFro(seconds, rounds, least + 0.5f, least)));
}
