namespace Playhouse.Games.ColoringByTask;

/// <summary>Tells a scene which paint is chosen.</summary>
internal sealed class SelectPaintButtonListener : Component
{
    /// <summary>Raised with the numbers of the chosen paint.</summary>
    internal readonly SceneEvent<int[]> _editorEvent = new();

    private static ColoringGameplayPaintChannel.SelectedPaintId Selected =>
        Bus.GetChannel<ColoringGameplayPaintChannel>().GetSignal<ColoringGameplayPaintChannel.SelectedPaintId>();

    protected override void OnEnable() => ListenUntilDisabled(Selected, PaintButtonPressed);

    public void PaintButtonPressed(int[] identifiers) => _editorEvent.Raise(identifiers);
}
