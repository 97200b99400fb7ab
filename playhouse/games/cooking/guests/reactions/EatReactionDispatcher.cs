/*
 * Hands the meal's identifiers to a guest's animator and raises _eatDispatched at once, without
 * waiting for the eating to end; an object without that animator raises nothing.
 */
using Playhouse.Gameplay;

namespace Playhouse.Games.Cooking;

/// <summary>Lets a guest eat this meal.</summary>
public sealed class EatReactionDispatcher : Component
{
    internal IObjectIdentifier _mealId = null!;
    internal readonly SceneEvent _eatDispatched = new();

    public void Feed(SceneObject character)
    {
        if (character.Get<CommonCharacterAnimator>() is { } animator)
            Feed(animator);
    }

    public void Feed(CommonCharacterAnimator animator)
    {
        animator.PlayEat(_mealId.Identifiers);
        _eatDispatched.Raise();
    }
}
