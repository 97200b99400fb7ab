using Playhouse.Gameplay;

namespace Playhouse.Games.Planes;

/// <summary>The hand shows at once that a jelly with a plane inside is ticklish, and goes as soon as a finger comes.</summary>
internal sealed class JellyHint : Component
{
    internal JellyMonsterTouchReaction _reaction = null!;
    internal HintHand _hand = null!;

    /// <summary>In pixels, from the jelly's middle to its side, where the hand hides no face.</summary>
    private static readonly Vector2 _side = (170, -60);

    private bool _isKnown;

    protected override void OnFrame()
    {
        _isKnown = _reaction.Enabled && (_isKnown || Touches.WentDown);
        var isNeeded = _reaction.Enabled && !_isKnown;
        if (isNeeded == _hand.IsGesturing)
            return;
        if (isNeeded)
            _hand.Tap(((HandTarget)_reaction.Transform).Shifted(_side));
        else
            _hand.Hide();
    }

    protected override void OnDisable() => _hand.Hide(seconds: 0);
}
