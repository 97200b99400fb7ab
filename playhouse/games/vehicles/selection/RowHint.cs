/*
 * Shows one of two hand gestures over the row, chosen by a flag that starts unset and is set for
 * good by the first move of the row that comes while the screen is touched.
 */
using Playhouse.Gameplay;

namespace Playhouse.Games.Vehicles;

/// <summary>The hand swipes a row of vehicles until the child does so too, and taps the one in the middle.</summary>
internal sealed class RowHint : Hints<ScrollView>
{
    internal HintHand _hand = null!;
    internal ScrollView _row = null!;

    private static readonly HandTarget _middle = HandTarget.AtPixel((960, 430));

    private bool _hasSwiped;

    public RowHint() => _newcomerPause = 4;

    protected override void OnStart() => _row.Moved.Add(_ => NoteSwipe());

    protected override ScrollView NextTarget() => _row;

    protected override void Show(ScrollView row)
    {
        // Before that swipe the hand drags from x = 1260 to x = 660, then taps at 960, over and
        // over.
        if (_hasSwiped)
            _hand.Tap(_middle);
        else
            _hand.BeginGesture(_middle.Shifted((300, 0)))
                .FadeIn().Down().Rest(0.15f).MoveTo(_middle.Shifted((-300, 0)), 0.6f).Up().FadeOut().Rest(0.5f)
                .MoveTo(_middle, 0).FadeIn().Tap().Rest(2.7f).FadeOut().Rest(0.6f)
                .Repeat();
    }

    protected override void Hide() => _hand.Hide();

    private void NoteSwipe()
    {
        // The row can also move untouched, as when it snaps to a vehicle, and that mustn't pass
        // for the child's swipe.
        if (_hasSwiped || Touches.Count == 0)
            return;
        _hasSwiped = true;
        ReportSuccess();
    }
}
