using Playhouse.Gameplay;

namespace Playhouse.Games.MagicSchool;

/// <summary>The hand in a room where things are carried from one place to another.</summary>
public abstract class DragHints : Component
{
    private const float StartDelay = 0.5f;

    internal HintHand _hand = null!;

    /// <summary>Knows a child who needs the hand to stay.</summary>
    internal HandCaller? _caller;

    private Tween? _callFinger;

    private protected bool IsNeeded => _caller is { IsHelping: true };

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

    /// <summary>The child has touched something: the hand leaves it to a child who can do without.</summary>
    private protected void MakeWay()
    {
        if (IsNeeded)
            StopCoroutines();
        else
            HideHint();
    }

    private void CallFinger(Action lead)
    {
        _callFinger?.Kill();
        _callFinger = Tweens.Call(StartDelay, lead).InRealTime();
    }
}
