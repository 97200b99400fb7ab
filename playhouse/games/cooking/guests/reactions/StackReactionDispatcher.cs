using Playhouse.Gameplay;

namespace Playhouse.Games.Cooking;

/// <summary>Lets a guest eat a pile. A high one is more than a meal.</summary>
public sealed class StackReactionDispatcher : Component
{
    internal IObjectIdentifier _mealId = null!;
    internal ConfigurableObjectsStack _objectStack = null!;

    /// <summary>Number of pieces from which a pile counts as high.</summary>
    internal int _minStack = 3;

    /// <summary>Serves something cold: a high pile makes the guest freeze.</summary>
    public void Freeze(SceneObject character) =>
        FeedByStack(character, static animator => animator.PlayFreeze(), static animator => animator.PlayDelicious());

    public void EatStack(SceneObject character) =>
        FeedByStack(character, static animator => animator.PlayDelicious(), animator => animator.PlayEat(_mealId.Identifiers));

    public void FeedByStack(SceneObject character, Action<CommonCharacterAnimator> byStack, Action<CommonCharacterAnimator> single)
    {
        if (character.Get<CommonCharacterAnimator>() is not { } animator)
            return;
        animator.OpenMouth();
        animator.PlayEat();
        (RequiredStackSizeReached() ? byStack : single)(animator);
    }

    public bool RequiredStackSizeReached() => _objectStack.GetObjectsStack().Count >= _minStack;
}
