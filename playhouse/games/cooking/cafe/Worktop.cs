/*
 * Builds a worktop from its drawing and plays one of two clips on it. AddTo attaches what it needs
 * and leaves the drawing inactive; Unfold activates it, tints its cloths and opens it, and Fold
 * closes it until a call near the end of the clip makes it inactive again.
 */
namespace Playhouse.Games.Cooking;

/// <summary>What a trolley unfolds into: first its middle, then both sides.</summary>
internal sealed class Worktop : Component
{
    /// <summary>Seconds for folding and unfolding.</summary>
    public const float Time = 0.5f;

    /// <summary>
    /// The sides start at 0.12 s, before the middle settles at 0.26 s; they overshoot to 1.03 at
    /// 0.38 s and rest at 1 by 0.5 s.
    /// </summary>
    private static readonly Clip _unfold = new("unfold", Time,
        Clip.Scale("middle", (0, 0.94f, 0.3f), (0.16f, 1, 1.06f), (0.26f, 1)),
        Clip.Scale("left", (0.12f, 0, 1), (0.38f, 1.03f, 1), (Time, 1)),
        Clip.Scale("right", (0.12f, 0, 1), (0.38f, 1.03f, 1), (Time, 1)))
    { SkipsBlend = true };

    /// <summary>
    /// Runs the other way round: the sides are shut by 0.3 s, and the drawing is hidden at 0.5 -
    /// 0.01 = 0.49 s, when the middle has all but vanished.
    /// </summary>
    private static readonly Clip _fold = new("fold", Time,
        Clip.Scale("left", (0, 1), (0.3f, 0, 1)),
        Clip.Scale("right", (0, 1), (0.3f, 0, 1)),
        Clip.Scale("middle", (0.24f, 1), (0.3f, 1, 1.04f), (Time, 0.94f, 0)),
        Clip.Call<Worktop>(Time - 0.01f, static worktop => worktop.SceneObject.Active = false))
    { SkipsBlend = true };

    private SpriteRenderer[] _cloths = [];

    public static Worktop AddTo(SceneObject root)
    {
        var drawing = root.Add(Content.Figure("worktop"));
        drawing.Add(new SortingGroup { Order = CafePlaces.WorktopOrder });
        drawing.Add(new ClipPlayer());
        drawing.Active = false;
        return drawing.Add(new Worktop());
    }

    /// <summary>
    /// Goes by name, so a part that is to be tinted must be called "cloth"; until this has run,
    /// Unfold has nothing to tint.
    /// </summary>
    protected override void OnWake() =>
        _cloths = [.. SceneObject.GetAllBelow<SpriteRenderer>().Where(static picture => picture.SceneObject.Name == "cloth")];

    public void Unfold(Color color)
    {
        SceneObject.Active = true;
        foreach (var cloth in _cloths)
            cloth.Color = color;
        Get<ClipPlayer>()!.Play(_unfold);
    }

    public void Fold() => Get<ClipPlayer>()!.Play(_fold);
}
