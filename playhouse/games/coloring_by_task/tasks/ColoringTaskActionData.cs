using Playhouse.Gameplay;

namespace Playhouse.Games.ColoringByTask;

/// <summary>Passes each zone that was tapped with its own paint.</summary>
internal sealed class ColoringTaskActionData : TaskPurpose
{
    public override bool Passed(ITaskPurposeData data) => data.GetData<ColoringPurposeData>().IsMatch();
}
