/*
 * Keeps a register of guests, each with its identifier if it has one, and passes requests on to
 * them one by one. CharacterSetter adds and removes guests, and CharacterDependencyContainer binds
 * the instance that GuestBroadcaster looks up. A request reaches the guests registered at that
 * moment; one who is added later doesn't catch up on it.
 */
using Playhouse.Gameplay;

namespace Playhouse.Games.Cooking;

/// <summary>Knows all guests of the café, and lets them react to what the child does.</summary>
public sealed class GlobalGameplayVisualization : Component
{
    private readonly Dictionary<CommonCharacterAnimator, IObjectIdentifier?> _characters = [];
    private CommonCharacterAnimator? _mainCharacter;

    public void Add(CommonCharacterAnimator characterAnimator)
    {
        // The identifier is looked up here and kept. Adding a guest twice changes nothing, while a
        // newly added main guest takes the place of an earlier one.
        if (_characters.TryAdd(characterAnimator, characterAnimator.Get<IObjectIdentifier>()) && characterAnimator.IsMainCharacter)
            _mainCharacter = characterAnimator;
    }

    /// <summary>
    /// Leaves _mainCharacter set, which is why IsMainCharactersBusy also looks into the register.
    /// </summary>
    public void Remove(CommonCharacterAnimator characterAnimator) => _characters.Remove(characterAnimator);

    /// <summary>Whether the main guest is busy. One that has left isn't waited for.</summary>
    public bool IsMainCharactersBusy() => _mainCharacter.Alive() is { } main && _characters.ContainsKey(main) && main.IsBusy();

    public void Failed(ITaskPurposeData data)
    {
        foreach (var character in _characters.Keys)
            character.PlaySad();
    }

    /// <summary>Pleases all but the one who took part.</summary>
    /// <param name="data">A <see cref="CollidedIdentifierPair"/>.</param>
    public void Done(ITaskPurposeData data)
    {
        var ids = data.GetData<CollidedIdentifierPair>();
        // A guest without an identifier can't be matched and so counts as a bystander. If the pair
        // holds 3 and 7, a guest with 7 is left out and one with 4 is asked, though chance may
        // still keep it still.
        foreach (var (character, identifier) in _characters)
            if (identifier == null || !IsCollidedWith(ids, identifier))
                character.PlayOnOtherHeroDrop();
    }

    public bool IsCollidedWith(CollidedIdentifierPair ids, IObjectIdentifier characterId) =>
        ids.CollidedObjectIdentifiers.Intersect(characterId.Identifiers).Any();

    public void DispatchLookAtAnimation()
    {
        foreach (var character in _characters.Keys)
            character.PlayLookAt();
    }

    public void DispatchHappyAnimation()
    {
        foreach (var character in _characters.Keys)
            character.PlayHappy();
    }

    public void DispatchCloseMouthAnimation()
    {
        foreach (var character in _characters.Keys)
            character.CloseMouth();
    }

    public void DisableOpenMouthAnimation(float duration)
    {
        foreach (var character in _characters.Keys)
            character.DisableOpenMouth(duration);
    }
}
