using Playhouse.Gameplay;
using Playhouse.Games.MagicSchool;

namespace Playhouse.Games.Dressing;

/// <summary>One of the heroes, undressed, with all that it can do, and what others reach for of it.</summary>
internal sealed class Friend
{
    private Friend(HeroName name, float size, AnimatorMachine machine)
    {
        Body = FriendDrawing.Make(name, size);
        var figure = Body.Get<Figure>()!;
        Dressed = new DressedFigure(figure);
        Eyes = new FigureEyes(figure);
        HeroPaws.AddTo(figure);
        Body.Add(new Animator(machine));
    }

    /// <summary>The drawing with its <see cref="Animator"/>, about its middle.</summary>
    public SceneObject Body { get; }

    /// <summary>Where its clothes hang, and what they color and hide.</summary>
    public DressedFigure Dressed { get; }

    public FigureEyes Eyes { get; }

    /// <param name="size">The drawing's scale. At 1 a hero is about 6.4 units high.</param>
    public static Friend Make(HeroName name, float size)
    {
        var friend = new Friend(name, size, FriendStateMachine.Of(name));
        FriendVoice.AddTo(friend.Body, name);
        if (name == HeroName.Panda)
            PandaAnimations.AddBubble(friend.Body.Get<Figure>()!);
        return friend;
    }

    /// <summary>A silent copy that only strikes poses.</summary>
    /// <inheritdoc cref="Make"/>
    public static Friend ForPhoto(HeroName name, float size) => new(name, size, PhotoStateMachine.Machine);
}
