using Playhouse.Gameplay;
using Playhouse.Games.Vehicles;

namespace Playhouse.Games.Boats;

/// <summary>Who lives in the harbor: moves a little all the time, and answers a finger.</summary>
internal static class HarborFriend
{
    private const float Size = 0.74f;

    /// <summary>How far the water before the pier is above the pier's own line.</summary>
    private const float SwimHeight = 0.8f;

    /// <summary>One that stands on the pier.</summary>
    /// <param name="voice">What the clips play.</param>
    /// <param name="answers">One of them for each touch.</param>
    public static SceneObject OnPier(string name, string drawing, Component voice, Clip rests, params Clip[] answers) =>
        Make(name, drawing, HarborSortingOrders.OnPier, voice, rests, answers);

    /// <summary>One that floats before the pier, up and down, and from side to side.</summary>
    /// <inheritdoc cref="OnPier"/>
    public static SceneObject InWater(string name, string drawing, Component voice, Clip rests, params Clip[] answers)
    {
        var friend = Make(name, drawing, HarborSortingOrders.Swimmers, voice, rests, answers);
        friend.Child(0).Transform.LocalPosition = (0, SwimHeight);
        friend.Add(new OnSelectionSceneAnimation
        {
            _moveOffset = (0.12f, 0.09f),
            _moveTime = 1.7f,
            _moveEaseType = Ease.InOutSine,
            _rotation = (0, 0, 3.5f),
            _rotationTime = 2.3f,
            _rotationEaseType = Ease.InOutSine,
        });
        return friend;
    }

    /// <summary>A voice with one sound.</summary>
    public static SingleSound Sound(string clip) => new()
    {
        playingSingleSound = new PlayingSingleSound { audioClip = Content.Sound(clip) },
    };

    /// <summary>A voice with several sounds.</summary>
    public static PlayingSingleSoundCategory Sounds(bool inTurn, params string[] clips) => new()
    {
        singleSoundCategory = new SingleSoundCategory { _sounds = [.. clips.Select(Content.Sound)], _useRandom = !inTurn },
    };

    /// <summary>The figure has a place of its own, which feels all of it and not its trunk alone.</summary>
    private static SceneObject Make(string name, string drawing, int order, Component voice, Clip rests, Clip[] answers)
    {
        var animator = new Animator(AnimatorMachine.Reactions(StateOf(rests), Array.ConvertAll(answers, StateOf)));
        var figure = Content.Figure(drawing, Size);
        figure.Add(animator);
        figure.Add(voice);
        return new SceneObject(name, figure, new SortingGroup { Order = order },
            new TouchReaction { _reaction = () => animator.PlayFrom(Chance.Pick(answers).Name, 0, blend: 0.06f) });
    }

    private static MachineState StateOf(Clip clip) => new(clip.Name, clip);
}
