using Playhouse.Gameplay;

namespace Playhouse.Games.ColoringByTask;

/// <summary>Tells a task which zone was tapped, and whether the chosen paint belongs there.</summary>
internal sealed class ColoringPurposeData(int coloringObjectId, bool isMatch) : ITaskPurposeData
{
    public int ColoringObjectId { get; } = coloringObjectId;

    public bool IsMatch() => isMatch;

    public T GetData<T>() => (T)(object)this;
}
