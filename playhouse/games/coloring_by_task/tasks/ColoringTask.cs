using Playhouse.Gameplay;

namespace Playhouse.Games.ColoringByTask;

/// <summary>Asks for a picture to be painted.</summary>
internal sealed class ColoringTask : BaseTaskData
{
    /// <param name="zones">Counts them. All tasks of a queue can share it: whoever brings the picture tells it their number.</param>
    public ColoringTask(ColoringGameplayData picture, RepeatableSequencedPurposeOrderModifier zones)
        : base(picture, new ColoringTaskActionData()) => taskActionPurposeCollection._purposeOrderModifier = zones;
}
