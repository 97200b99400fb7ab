namespace Playhouse.Games.MagicSchool;

// The three shapes become the wand, and the panel counts it.
public partial class Drawing
{
    private const float FlightSeconds = 1;

    /// <summary>The first wand that was picked since the last one was earned.</summary>
    private MagicWandType? _magicWandType;

    private EarnedElement _earnedWand;

    /// <summary>Ignored while the wand that was picked before is being earned.</summary>
    public void SetupMagicWandAnimation(MagicWandType wandType) => _magicWandType ??= wandType;

    public string GetCurrentWandUniqueName() => new EarnedElement(GameType.MagicWand, _magicWandType.GetValueOrDefault()).UniqueName;

    /// <summary>Stores the wand.</summary>
    public void AddWandCountToData()
    {
        _earnedWand = new(GetCurrentWandUniqueName());
        _earnedWand.Store();
    }

    public void ShowScrollPanel()
    {
        _earnedWand.ShowInPanel();
        MoveWandToScroll.Raise();
        Delay(AddWandCount, 0.6f);
    }

    public void AddWandCount()
    {
        _earnedWand.Count();
        _wandCounted.Raise();
    }

    public void StopFinalEffects() => Delay(DelayedStopFinalEffects, 1);

    public void DelayedStopFinalEffects()
    {
        _onLinesCombineEffect?.Active = false;
        _onLinesDrawCompleteEffect?.Active = false;
        _wandPopUp.Show();
        EarnedElement.HidePanel();
    }

    private void CombineShapes()
    {
        ClearLines();
        _onLinesDrawCompleteEffect?.Active = true;
        Signals.Get<HideTutorialButtonSignal>().Dispatch();
        CompleteAllShapes.Raise();
        FlyOut(0);
    }

    /// <summary>They come one after another, and go back to the middle together.</summary>
    private void FlyOut(int shape)
    {
        var isLast = shape == PathCount - 1;
        _rndPaths[shape].Move(
            _showUpStartPosition.Position, _showUpPositions[shape].Position,
            scale: 0.7f, FlightSeconds, delayToMoveToCenter: PathCount - shape,
            onScaleComplete: isLast ? () => _onLinesCombineEffect?.Active = true : () => FlyOut(shape + 1),
            onComplete: isLast ? HideShapes : null);
    }

    private void HideShapes()
    {
        for (var shape = 0; shape < PathCount; shape++)
            _rndPaths[shape].Hide(1, shape == PathCount - 1 ? Award : null);
    }

    private void Award()
    {
        Delay(ShowScrollPanel, 5.5f);
        // Another pick may have changed what it shows.
        Signals.Get<SetupMagicWandFinalAnimationSignal>().Dispatch(_magicWandType.GetValueOrDefault());
        Signals.Get<StartMagicWandFinalAnimationSignal>().Dispatch();
        StartFinalAnimation.Raise();
        AddWandCountToData();
        _line = null;
        foreach (var line in _rndPaths)
            line.Drawer.DestroyTexture();
    }
}
