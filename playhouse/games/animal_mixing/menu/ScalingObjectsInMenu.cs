namespace Playhouse.Games.AnimalMixing;

/// <summary>The cards of a menu pop in one after the other. It can't be scrolled before the first one stands.</summary>
internal sealed class ScalingObjectsInMenu : BaseWobbletonAnimate
{
    /// <summary>The view that scrolls the cards; null in a menu whose cards all fit the picture.</summary>
    internal ScrollView? _scrollRect;

    public override void Init()
    {
        _scrollRect?.Enabled = false;
        ShowAnimatingObjects(() => _scrollRect?.Enabled = true);
    }
}
