using Playhouse.Gameplay;

namespace Playhouse.Games.Planes;

/// <summary>The hand shows how something is built, and whenever that is finished, the way back to the plane.</summary>
internal abstract class BuildingHints<TPart> : Hints<Component> where TPart : Component
{
    internal HintHand _hand = null!;
    internal MiniGameController _zone = null!;

    /// <summary>The number of parts after which a child knows what to do.</summary>
    private const int PartsToLearn = 2;

    private int _built;

    /// <summary>Something is finished, and the way back wasn't shown since.</summary>
    private bool _isFinished;

    public BuildingHints() => _maxDuration = 8;

    protected sealed override bool KnowsStep => _built >= PartsToLearn;

    /// <summary>There is nothing left to build.</summary>
    protected virtual bool IsComplete => false;

    private Transform WayBack => _zone._buttonExitObject.Transform;

    /// <summary>Whoever comes back builds on.</summary>
    protected override void OnEnable() => _isFinished = false;

    protected sealed override Component? NextTarget() => _isFinished || IsComplete ? WayBack : NextPart();

    protected sealed override void Show(Component thing)
    {
        if (thing == WayBack)
            _hand.Tap(WayBack);
        else
            ShowPart((TPart)thing);
    }

    protected sealed override void Hide()
    {
        _hand.Hide();
        _isFinished = false;
    }

    /// <summary>Null while nothing can be built on.</summary>
    protected abstract TPart? NextPart();

    protected abstract void ShowPart(TPart part);

    /// <param name="isPlaced">Otherwise it was taken off again.</param>
    protected void ReportPart(bool isPlaced)
    {
        _isFinished = false;
        if (isPlaced)
            _built++;
        ReportSuccess();
    }

    protected void ReportFinished() => _isFinished = true;
}
