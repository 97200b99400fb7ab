/*
 * Gives the id that a library compares to find a sound group.
 */
namespace Playhouse.Gameplay;

public interface IGroupIdentifier
{
    string GetGroupId();
}
