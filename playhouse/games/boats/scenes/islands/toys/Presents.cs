using Playhouse.Gameplay;
using static Stage.Clip;

namespace Playhouse.Games.Boats;

/// <summary>A present that a touch opens, and some time later another one.</summary>
internal static class Presents
{
    private const float Pause = 9;

    /// <summary>The present's lower edge, from the middle of its drawing: a new one grows from there.</summary>
    private static readonly Vector2 _foot = (0, -1.16f);

    private static readonly Clip _opens = new("opens", 0.5f,
        Turn("lid", (0, 0), (0.16f, 78), (0.3f, 54), (0.5f, 62)),
        Stretch(Whole, (0, 1.08f), (0.14f, 0.9f), (0.3f, 1.05f), (0.5f, 1)))
    { StaysAtEnd = true };

    private static readonly Clip _rustles = new("rustles", 1,
        Turn(Whole, (0, 0), (0.12f, 4), (0.28f, -4), (0.44f, 3), (0.6f, -2), (0.8f, 0)),
        Lift("lid", (0, 0), (0.16f, 0.09f), (0.3f, 0), (0.48f, 0.07f), (0.62f, 0)));

    /// <param name="drawing">With a "box", in which the toy is, and a "lid".</param>
    public static SceneObject Make(string drawing, Template[] toys)
    {
        var (first, second) = (MakeOne(drawing, toys), MakeOne(drawing, toys));
        second.Active = false;
        second.Add(new PopInOnEnable { _root = _foot });
        var next = new EnableObjectsWithtime { _objectToEnable = second, _secondsToWait = Pause };
        first.GetBelow<GiftBoxOpen>(Search.All)!._onGiftOpen.Add(next.EnableObject);
        return new SceneObject($"Presents {drawing}", first, second, next);
    }

    private static SceneObject MakeOne(string drawing, Template[] toys)
    {
        var present = IslandProp.Make(drawing, "box", "lid");
        var (moves, stars) = (new ClipPlayer(), Bursts.Stars());
        var opener = new GiftBoxOpen { _templates = toys, _particles = stars, _move_Ease = Ease.OutSine, _giftOrder = IslandProp.Inside };
        opener._onGiftOpen.Add(() => moves.Play(_opens));
        stars.Active = false;
        present.Add(stars);
        present.Get<Figure>()!.Part("box").Add(opener);
        present.Add(moves);
        present.Add(new TouchReaction { _sound = Content.Sound("present-opens"), _reaction = opener.OpenGiftBox, _idle = _rustles });
        return present;
    }
}
