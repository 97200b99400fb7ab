using Playhouse.Gameplay;

namespace Playhouse.Games.Planes;

/// <summary>The hand shows how something is built, until the child has placed a few parts.</summary>
internal abstract class BuildingHints<T> : Hints<T> where T : Component
{
    internal HintHand _hand = null!;

    /// <summary>The number of parts after which a child knows what to do.</summary>
    private const int PartsToLearn = 2;

    private int _built;

    protected override bool CountsTouches => false;

    protected sealed override bool KnowsStep => _built >= PartsToLearn;

    protected sealed override void Hide() => _hand.Hide();

    /// <param name="isPlaced">Otherwise it was taken off again.</param>
    protected void ReportPart(bool isPlaced)
    {
        if (isPlaced)
            _built++;
        ReportSuccess();
    }
}
