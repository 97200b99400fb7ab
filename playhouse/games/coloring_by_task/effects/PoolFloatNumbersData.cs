/*
 * Holds the numbers from which RandomFloatNumbersDispatcher picks one per call.
 */
namespace Playhouse.Games.ColoringByTask;

internal sealed class PoolFloatNumbersData(params float[] numbers) : Asset
{
    public float[] FloatsArray { get; } = numbers;
}
