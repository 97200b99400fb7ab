namespace Playhouse.Games.MagicSchool;

/// <summary>
/// Picks a wand. For a moment after any pick no other one counts. It sits on a screen that outlives the room, so nothing that ends with
/// a room may hold it locked.
/// </summary>
public sealed class WandButton : Component
{
    private const float LockedSeconds = 2;

    internal MagicWandType magicWandType;

    /// <summary>One for each shape.</summary>
    internal ColorSet[] lineColors = [];

    private bool _canSelectWand = true;

    protected override void OnEnable() => _canSelectWand = true;

    protected override void OnStart() => ListenUntilDestroyed(Signals.Get<ShowTutorialButtonSignal>(), DisableSelection);

    public void StartDrawing()
    {
        if (!_canSelectWand)
            return;
        Signals.Get<StartDrawingGameSignal>().Dispatch(lineColors);
        Signals.Get<SetupMagicWandFinalAnimationSignal>().Dispatch(magicWandType);
        Signals.Get<ShowTutorialButtonSignal>().Dispatch();
    }

    public void DisableSelection()
    {
        _canSelectWand = false;
        CancelDelays();
        Delay(() => _canSelectWand = true, LockedSeconds);
    }
}
