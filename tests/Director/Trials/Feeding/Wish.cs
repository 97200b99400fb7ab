using Playhouse.Gameplay;
using Stage;

namespace Director.Trials.Feeding;

/// <summary>A thought of something to eat. Each new one pops up.</summary>
internal sealed class Wish : Component
{
    private const float Size = 0.65f;

    private static readonly Clip _beat = new("beat", 0.9f,
        Clip.Scale(Clip.Middle, (0, 1), (0.14f, 1.2f), (0.34f, 0.95f), (0.52f, 1.12f), (0.9f, 1)),
        Clip.Turn(Clip.Middle, (0, 0), (0.14f, 7), (0.34f, -6), (0.52f, 4), (0.9f, 0)))
    { ForFigures = true };

    public static Wish AddTo(SceneObject parent, Vector2 at, float scale)
    {
        var wish = parent.Add(Content.Figure("thought", scale), at).Add(new Wish());
        wish.SceneObject.Add(new PopInOnEnable());
        wish.SceneObject.Add(new ClipPlayer());
        wish.Hide();
        return wish;
    }

    public void Show(SceneObject thing)
    {
        Hide();
        var thought = Get<Figure>()!;
        thought.Clear("spot");
        thought.Part("spot").Add(Figure.Make(thing.GetBelow<Figure>(Search.All)!.Data!, Size));
        SceneObject.Active = true;
    }

    /// <summary>Reminds of what it shows.</summary>
    public void Beat() => Get<ClipPlayer>()!.Play(_beat);

    public void Hide() => SceneObject.Active = false;
}
