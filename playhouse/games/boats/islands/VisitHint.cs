using Playhouse.Gameplay;

namespace Playhouse.Games.Boats;

/// <summary>Shows a child who rests at an island which button opens it: once at each that hasn't been open yet.</summary>
internal sealed class VisitHint : Hints<OnObjectClick>
{
    internal HintHand _hand = null!;
    internal SailHint _sailing = null!;
    internal VisitButton _button = null!;

    /// <summary>Units a second: a faster boat would sail past.</summary>
    private const float Resting = 1;

    private readonly List<OnObjectClick> _known = [];
    private OnObjectClick? _shown;

    // Before the invitation to sail on.
    protected override void OnWake() => _newcomerPause = 3;

    protected override void OnStart() => Island.onOpenAction += NoteOpened;

    protected override void OnDestroy() => Island.onOpenAction -= NoteOpened;

    protected override OnObjectClick? NextToTouch()
    {
        if (!_sailing.LetsOthersHelp || !Island.IsSeaSeen || Finish.isFinish)
            return null;
        if (_button.Island is not { } island || _known.Contains(island))
            return null;
        // The boat may still rock a little.
        if (island == _shown)
            return island;
        // Another hint has it.
        if (_hand.IsLeading || BoatDrag.instance is not { isTouchable: true } boat)
            return null;
        return MathF.Abs(boat.rigid.Velocity.X) < Resting ? island : null;
    }

    protected override void Show(OnObjectClick island)
    {
        _shown = island;
        _hand.Tap(_button._button.Transform);
    }

    protected override void Hide()
    {
        _hand.Hide();
        _known.Add(_shown!);
        _shown = null;
    }

    private void NoteOpened() => _known.Add(Island.opened!.Get<OnObjectClick>()!);
}
