namespace Playhouse.Gameplay;

/// <summary>Scenery that answers.</summary>
public static class Backdrops
{
    /// <summary>A drawing that fills the picture, behind everything. Its parts can be made ticklish.</summary>
    public static Figure AddBackdrop(this SceneObject root, string drawing)
    {
        var backdrop = root.Add(Content.Figure(drawing));
        backdrop.Add(new SortingGroup { Order = Orders.Backdrop });
        return backdrop.Get<Figure>()!;
    }

    /// <summary>Where a point of such a drawing lies in the world.</summary>
    /// <param name="pixel">From the drawing's upper left corner.</param>
    public static Vector2 PointAt(Vector2 pixel) =>
        new Vector2(pixel.X - Screen.Width / 2, Screen.Height / 2 - pixel.Y) / Screen.PixelsPerUnit;

    /// <summary>Gives it <see cref="Tickles"/> that play a movement, and now and then its pastime.</summary>
    public static SceneObject Ticklish(this SceneObject thing, Clip movement, string sound, Clip? pastime = null) =>
        thing.Add(new Tickles { _movement = movement, _sound = Content.Sound(sound), _pastime = pastime }).SceneObject;

    /// <summary>Gives it <see cref="Tickles"/> that play these states of its animator in turn, each from the start.</summary>
    public static SceneObject Ticklish(this SceneObject thing, params ReadOnlySpan<(string State, string Sound)> answers) =>
        thing.AnswerInTurn(pastime: null, answers, state => thing.Get<Animator>()!.PlayFrom(state, 0, blend: 0.06f));

    /// <inheritdoc cref="Ticklish(SceneObject, ReadOnlySpan{ValueTuple{string, string}})"/>
    public static SceneObject Ticklish(this SceneObject thing, string state, string sound) => thing.Ticklish((state, sound));

    /// <summary>Gives it <see cref="Tickles"/> that answer by each of these in turn, and now and then play its pastime.</summary>
    public static SceneObject Ticklish(this SceneObject thing, Clip? pastime, params ReadOnlySpan<(Clip Movement, string Sound)> answers)
    {
        var player = thing.Get<ClipPlayer>() ?? thing.Add<ClipPlayer>();
        return thing.AnswerInTurn(pastime, answers, movement => player.Play(movement));
    }

    private static SceneObject AnswerInTurn<T>(
        this SceneObject thing, Clip? pastime, ReadOnlySpan<(T Movement, string Sound)> answers, Action<T> play)
    {
        var ready = new (T Movement, SoundClip Sound)[answers.Length];
        for (var i = 0; i < ready.Length; i++)
            ready[i] = (answers[i].Movement, Content.Sound(answers[i].Sound));
        var turn = 0;
        var tickles = thing.Add(new Tickles { _pastime = pastime });
        tickles._answer = () =>
        {
            var (movement, sound) = ready[turn++ % ready.Length];
            tickles.Voice.Clip = sound;
            tickles.Voice.Play();
            play(movement);
        };
        return thing;
    }
}
