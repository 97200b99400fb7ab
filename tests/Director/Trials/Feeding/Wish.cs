using Playhouse.Gameplay;
using Stage;

namespace Director.Trials.Feeding;

/// <summary>A thought of something to eat. Each new one pops up.</summary>
internal sealed class Wish : Component
{
    private const float Size = 0.65f;

    public static Wish AddTo(SceneObject parent, Vector2 at, float scale)
    {
        var wish = parent.Add(Content.Figure("thought", scale), at).Add(new Wish());
        wish.SceneObject.Add(new PopsIn());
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

    public void Hide() => SceneObject.Active = false;
}
