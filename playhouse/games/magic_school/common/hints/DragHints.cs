using Playhouse.Gameplay;

namespace Playhouse.Games.MagicSchool;

/// <summary>The hand in a room where things are carried from one place to another.</summary>
public abstract class DragHints : Component
{
    private const float StartDelay = 0.5f;

    internal HintHand _hand = null!;

    private Tween? _callFinger;

    protected override void OnDestroy() => _callFinger?.Kill();

    /// <summary>After a moment the hand comes, and carries something along this way again and again.</summary>
    public void ShowDragHint(HandTarget from, HandTarget to) => CallFinger(() => _hand.BeginGesture(from)
        .Down().FadeIn().Take().Rest(0.5f)
        .MoveTo(to, 0.5f)
        .Up().Drop().Rest(1.5f)
        .FadeOut().Repeat());

    /// <summary>After a moment the hand comes and taps.</summary>
    public void ShowClickHint(HandTarget button) => CallFinger(() => _hand.Tap(button));

    public void HideFinger()
    {
        _callFinger?.Kill();
        _hand.Hide();
    }

    /// <summary>Hides the hand, and cancels a hint that was still to come.</summary>
    public void HideHint()
    {
        HideFinger();
        StopCoroutines();
    }

    private void CallFinger(Action lead)
    {
        _callFinger?.Kill();
        _callFinger = Tweens.Call(StartDelay, lead).InRealTime();
    }
}
