using Playhouse.Gameplay;

namespace Playhouse.Games.Cooking;

/// <summary>Passes whatever belongs into a blender, as long as that has room.</summary>
public sealed class BlenderTaskPurpose : TaskPurpose
{
    internal IdentifiersData _correctlyData = new();
    internal CounterCheckerData _counterCheckerData = null!;

    public override bool Passed(ITaskPurposeData data) =>
        _counterCheckerData.CheckCondition() && _correctlyData.Compare(data.GetData<IObjectIdentifier>().Identifiers);
}
