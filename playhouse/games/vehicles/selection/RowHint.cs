using Playhouse.Gameplay;

namespace Playhouse.Games.Vehicles;

/// <summary>The hand swipes a row of vehicles, and then taps the one in the middle.</summary>
internal sealed class RowHint : Hints<ScrollView>
{
    internal HintHand _hand = null!;
    internal ScrollView _row = null!;

    private static readonly HandTarget _middle = HandTarget.AtPixel((960, 430));

    public RowHint() => _newcomerPause = 4;

    protected override ScrollView NextTarget() => _row;

    protected override void Show(ScrollView row) => _hand.BeginGesture(_middle.Shifted((300, 0)))
        .FadeIn().Down().Rest(0.15f).MoveTo(_middle.Shifted((-300, 0)), 0.6f).Up().FadeOut().Rest(0.5f)
        .MoveTo(_middle, 0).FadeIn().Tap().Rest(2.7f).FadeOut().Rest(0.6f)
        .Repeat();

    protected override void Hide() => _hand.Hide();
}
