namespace Playhouse.Games.ColoringByTask;

/// <summary>Tells which paint the child has chosen.</summary>
internal sealed class ColoringGameplayPaintChannel : BaseChannel
{
    /// <summary>Raised with the numbers of the chosen paint.</summary>
    public sealed class SelectedPaintId : ASignal<int[]>;
}
