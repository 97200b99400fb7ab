using Playhouse.Gameplay;

namespace Playhouse.Games.ColoringByTask;

/// <summary>Compares the zone that was tapped with the paint that was chosen, and reports the answer to the task.</summary>
internal sealed class ColoringActionObserver : Component, IActionsObserver
{
    internal IFreeColoringZones _freeColoringZones = null!;

    /// <summary>Raised when a zone was tapped before any paint was chosen, which is no answer.</summary>
    internal readonly SceneEvent _paintMissing = new();

    private ITaskAction? _action;
    private int _coloringZoneId;
    private int[]? _paintButtonIdentifier;
    private bool _isMatch;

    protected override void OnEnable() => ListenUntilDisabled(SelectedPaint, PaintButtonPressed);

    private static ColoringGameplayPaintChannel.SelectedPaintId SelectedPaint =>
        Bus.GetChannel<ColoringGameplayPaintChannel>().GetSignal<ColoringGameplayPaintChannel.SelectedPaintId>();

    public void SetAction(ITaskAction action) => _action = action;

    public void PaintButtonPressed(int[] identifiers) => _paintButtonIdentifier = identifiers;

    /// <summary>Forgets the chosen paint when a new picture with other paints comes.</summary>
    public void ForgetPaint() => _paintButtonIdentifier = null;

    /// <param name="id">Id of the object that was tapped. A zone that is painted already matches no paint.</param>
    public void CollectIdentifierColoringZone(int id)
    {
        _coloringZoneId = id;
        _isMatch = _paintButtonIdentifier != null
            && _freeColoringZones.GetColoringZoneByInstanceId(id)?.ZoneIdentifier.Compare(_paintButtonIdentifier) == true;
    }

    public void CheckAction()
    {
        if (_paintButtonIdentifier == null)
            _paintMissing.Raise();
        else
            _action?.DoAction(new ColoringPurposeData(_coloringZoneId, _isMatch));
    }
}
