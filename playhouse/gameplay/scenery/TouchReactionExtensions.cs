namespace Playhouse.Gameplay;

/// <summary>Lets things answer touches with movements and sounds.</summary>
public static class TouchReactionExtensions
{
    /// <summary>Gives it a <see cref="TouchReaction"/> that plays a movement, and now and then the idle one.</summary>
    public static SceneObject WithTouchReaction(this SceneObject thing, Clip movement, string sound, Clip? idle = null) =>
        thing.Add(new TouchReaction { _movement = movement, _sound = Content.Sound(sound), _idle = idle }).SceneObject;

    /// <summary>Gives it a <see cref="TouchReaction"/> that plays these states of its animator in turn, each from the start.</summary>
    public static SceneObject WithTouchReaction(this SceneObject thing, params ReadOnlySpan<(string State, string Sound)> reactions) =>
        thing.ReactInTurn(idle: null, reactions, state => thing.Get<Animator>()!.PlayFrom(state, 0, blend: 0.06f));

    /// <inheritdoc cref="WithTouchReaction(SceneObject, ReadOnlySpan{ValueTuple{string, string}})"/>
    public static SceneObject WithTouchReaction(this SceneObject thing, string state, string sound) =>
        thing.WithTouchReaction((state, sound));

    /// <summary>Gives it a <see cref="TouchReaction"/> that answers by each of these in turn, and at times moves by itself.</summary>
    public static SceneObject WithTouchReaction(this SceneObject thing, Clip? idle,
        params ReadOnlySpan<(Clip Movement, string Sound)> reactions)
    {
        var player = thing.Get<ClipPlayer>() ?? thing.Add<ClipPlayer>();
        return thing.ReactInTurn(idle, reactions, movement => player.Play(movement));
    }

    private static SceneObject ReactInTurn<T>(
        this SceneObject thing, Clip? idle, ReadOnlySpan<(T Movement, string Sound)> reactions, Action<T> play)
    {
        var ready = new (T Movement, SoundClip Sound)[reactions.Length];
        for (var i = 0; i < ready.Length; i++)
            ready[i] = (reactions[i].Movement, Content.Sound(reactions[i].Sound));
        var turn = 0;
        var touchReaction = thing.Add(new TouchReaction { _idle = idle });
        touchReaction._reaction = () =>
        {
            var (movement, sound) = ready[turn++ % ready.Length];
            touchReaction.Voice.Clip = sound;
            touchReaction.Voice.Play();
            play(movement);
        };
        return thing;
    }
}
