namespace Playhouse.Games.ColoringByTask;

/// <summary>Tells which paint the child has chosen.</summary>
internal sealed class ColoringGameplayPaintChannel : BaseChannel
{
    /// <summary>With the numbers of the paint.</summary>
    public sealed class SelectedPaintId : ASignal<int[]>;
}
