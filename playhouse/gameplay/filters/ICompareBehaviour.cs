/*
 * Answers yes or no to the numbers that a caller passes.
 */
namespace Playhouse.Gameplay;

public interface ICompareBehaviour
{
    bool Compare(IEnumerable<int> identifiers);
}
