namespace Playhouse.Games.Cooking;

/// <summary>Makes a guest known as it comes, and forgotten as it leaves.</summary>
public class CharacterSetter : GuestBroadcaster
{
    public void AddCharacter(CommonCharacterAnimator character) => _characterSetter?.Add(character);

    public void RemoveCharacter(CommonCharacterAnimator character) => _characterSetter?.Remove(character);
}
